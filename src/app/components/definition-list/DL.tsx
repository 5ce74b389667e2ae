import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Children, cloneElement, isValidElement, memo, type ReactNode } from 'react';
import { type TextProps, View, type ViewProps } from 'react-native';
import { styled } from '~/app/core/theme';
import { DD, DT } from '../typography';

interface Stackable {
  stacked?: boolean;
}

export const DLStyled = styled(View)<Stackable>(({ spacing }, { stacked }) => ({
  alignSelf: 'stretch',
  flexDirection: stacked ? 'column' : 'row',
  alignItems: stacked ? 'flex-start' : 'center',
  marginBottom: spacing.small,
}));

export const DTStyled = styled(DT)<Stackable & { title?: string }>(
  ({ color, spacing }, { stacked, title }) => ({
    flexShrink: 1,
    minWidth: 0,
    marginRight: stacked ? 0 : spacing.small,
    color: title === 'Cupom' ? BRAND_TOKENS.colorFeedbackPositive500 : color.black,
  }),
);

export const DDStyled = styled(DD)<Stackable>((_theme, { stacked }) =>
  stacked ? { textAlign: 'left' } : { flexGrow: 1, flexShrink: 1, minWidth: 0, textAlign: 'right' },
);

interface DLProps extends ViewProps, Stackable {
  children?: ReactNode;
}

/** A term with its description, side by side or one above the other, each on one line. */
function DefinitionRow({ stacked = false, children, ...row }: DLProps) {
  const shared = { stacked, ellipsizeMode: 'tail', numberOfLines: 1 } as const;
  return (
    <DLStyled {...row} stacked={stacked}>
      {Children.map(children, child =>
        isValidElement<TextProps & Stackable>(child) ? cloneElement(child, shared) : child,
      )}
    </DLStyled>
  );
}

export const DL = Object.assign(memo(DefinitionRow), { DT: DTStyled, DD: DDStyled });
