import { Button, type ButtonStyleType } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BrandTheme } from '../brand-theme';
import { VSeparator } from '../layout';
import { Body, H3 } from '../typography';

interface AlertButton {
  text?: string;
  onTap?: () => void;
}

interface AlertContentProps {
  title?: string;
  description?: string;
  children?: ReactNode;
  /** The buttons, in this order: one that changes nothing, one that goes on, one that destroys. */
  neutral?: AlertButton;
  submit?: AlertButton;
  alert?: AlertButton;
  /** Shows on the buttons that do something. */
  loading?: boolean;
}

/** What a modal card asks or tells. */
export function AlertContent({ title, description, children, loading, ...buttons }: AlertContentProps) {
  const { cancel, confirm, remove } = Localized.strings.general;
  const button = (styleType: ButtonStyleType, label: string, { text, onTap }: AlertButton) => (
    <Place>
      <Button
        fullWidth
        styleType={styleType}
        label={text ?? label}
        loading={loading && styleType === 'primary'}
        onPress={() => onTap?.()}
      />
    </Place>
  );
  return (
    <Column>
      {title && (
        <>
          <VSeparator />
          <H3>{title}</H3>
          <VSeparator />
        </>
      )}
      {description && (
        <>
          <Body>{description}</Body>
          <VSeparator />
        </>
      )}
      {children && (
        <>
          {children}
          <VSeparator />
        </>
      )}
      <BrandTheme>
        <Buttons>
          {buttons.neutral && button('secondary', cancel, buttons.neutral)}
          {buttons.submit && button('primary', confirm, buttons.submit)}
          {buttons.alert && button('primary', remove, buttons.alert)}
        </Buttons>
      </BrandTheme>
    </Column>
  );
}

const Column = styled(View)({ alignSelf: 'stretch' });
const Buttons = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 16 });
const Place = styled(View)({ flex: 1 });
