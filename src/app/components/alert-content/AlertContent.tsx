/*
 * Lays out the content of modal cards: a message on top, buttons below. The three exported
 * variants share `Message` and differ in their buttons, which stand in a row, in a column, or are
 * a single one. A button is drawn only if its object is given, and takes a general label when that
 * object has no text. Nothing is kept in state here, so loading and closing are up to the caller.
 */
import { Button, type ButtonStyleType } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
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

interface MessageProps {
  title?: string;
  /** Stands under the title. */
  subtitle?: ReactNode;
  description?: string;
  children?: ReactNode;
}

/**
 * Each block brings its own separators, so a part that is left out leaves no gap. The subtitle
 * belongs to the title's block and is drawn only with a title.
 */
const Message = ({ title, subtitle, description, children }: MessageProps) => (
  <>
    {title && (
      <>
        <VSeparator />
        <H3>{title}</H3>
        {subtitle}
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
  </>
);

/** What a modal card asks or tells. */
export function AlertContent({ loading, neutral, submit, alert, ...message }: AlertContentProps) {
  const { cancel, confirm, remove } = Localized.strings.general;
  // `label` stands in only when `text` is null or undefined. The spinner is tied to the primary
  // style, so the neutral button never shows it, while `submit` and `alert` both do if they appear
  // together.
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
      <Message {...message} />
      <BrandTheme>
        <Buttons>
          {neutral && button('secondary', cancel, neutral)}
          {submit && button('primary', confirm, submit)}
          {alert && button('primary', remove, alert)}
        </Buttons>
      </BrandTheme>
    </Column>
  );
}

/** The same with its buttons one below the other. */
export function AlertContent2({ loading, neutral, submit, alert, ...message }: AlertContentProps) {
  // Here the order is turned round: the neutral button comes last, as a ghost, and again without
  // the loading state.
  const { cancel, confirm, remove } = Localized.strings.general;
  return (
    <Column>
      <Message {...message} />
      <BrandTheme>
        <View style={{ gap: 8 }}>
          {submit && (
            <Button fullWidth label={submit.text ?? confirm} loading={loading} onPress={submit.onTap} />
          )}
          {alert && <Button fullWidth label={alert.text ?? remove} loading={loading} onPress={alert.onTap} />}
          {neutral && (
            <Button fullWidth styleType="ghost" label={neutral.text ?? cancel} onPress={neutral.onTap} />
          )}
        </View>
      </BrandTheme>
    </Column>
  );
}

interface AlertContentSubscriptionProps extends Omit<MessageProps, 'subtitle'> {
  /** What the subscription says of itself, under the title. */
  descriptionSubscrible?: string;
  /** The button's label. */
  name: string;
  onTapSite: () => void;
}

/** Tells of a subscription, and leads to where more is said about it. */
export function AlertContentSubscription(props: AlertContentSubscriptionProps) {
  // The three fields are taken out first, so that `message` holds just what `Message` accepts.
  const { descriptionSubscrible, name, onTapSite, ...message } = props;
  const { color } = useTheme();
  const subtitle = <H3 style={{ color: color.contextual.subscription500 }}>{descriptionSubscrible}</H3>;
  return (
    <Column>
      <Message {...message} subtitle={subtitle} />
      <BrandTheme>
        <Button fullWidth styleType="secondary" label={name} onPress={onTapSite} />
      </BrandTheme>
    </Column>
  );
}

const Column = styled(View)({ alignSelf: 'stretch' });
const Buttons = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 16 });
/**
 * Equal shares of the row: two buttons take half each, less the gap, and a single one fills it.
 */
const Place = styled(View)({ flex: 1 });
