import type { TextStyle } from 'react-native';
import type { AppTheme } from '~/app/core/theme';
import { createText, primaryFont, textSize } from './createText';
import { type TextSize, TextSizes, type TextType, textColor } from './roles';

const body = (theme: AppTheme): TextStyle => ({
  ...primaryFont(theme, 'regular'),
  ...textSize(theme.fontSize.small),
});
const muted = (theme: AppTheme): TextStyle => ({
  ...primaryFont(theme, 'regular'),
  ...textSize(theme.fontSize.xSmall),
  color: theme.color.grayDark,
});

export const Body = createText(body);
export const Body2 = createText(theme => ({ ...body(theme), ...textSize(theme.fontSize.medium) }));
export const BodyBold = createText(theme => ({ ...body(theme), ...primaryFont(theme, 'bold') }));
export const BodySecondary = createText(muted);
export const BodyCancellation = createText(theme => ({ ...body(theme), color: theme.color.grayDark }));
export const DescriptionCheckoutSuccess = createText(theme => ({ ...body(theme), textAlign: 'center' }));
export const NextBuy = createText(theme => ({ ...body(theme), ...primaryFont(theme, 'medium') }));
export const ModalSubtitle = createText<{ customTextSize?: number }>((theme, { customTextSize }) => ({
  ...body(theme),
  ...textSize(customTextSize ?? theme.fontSize.small),
  textAlign: 'center',
}));

/** Bold words, alone or inside another text, whose size and colour they keep. */
export const Bold = createText<{ fontSize?: TextSize }>((theme, { fontSize }) => ({
  ...primaryFont(theme, 'bold'),
  ...(fontSize && textSize(TextSizes({ theme })[fontSize])),
  color: undefined,
}));

export const InfoText = createText<{ weight?: 'medium'; contact?: boolean }>(
  (theme, { weight, contact }) => ({
    ...body(theme),
    ...primaryFont(theme, weight ?? 'regular'),
    color: contact ? theme.color.store.buttonText : theme.color.store.darkGray,
  }),
);

export const HStoreDetails = createText<{
  customFontSize?: (theme: AppTheme) => number;
  textTransform?: TextStyle['textTransform'];
}>((theme, { customFontSize, textTransform }) => ({
  ...primaryFont(theme, 'bold'),
  ...textSize(customFontSize?.(theme) ?? theme.fontSize.medium),
  textTransform,
}));

interface LinkLook {
  decoration?: 'none' | 'underline';
  alert?: boolean;
  white?: boolean;
  noBold?: boolean;
  size?: TextSize;
  /** The look of the seasonal campaign, on its dark ground. */
  blackfriday?: boolean;
  disabled?: boolean;
}

function linkColor(theme: AppTheme, { alert, white, blackfriday, disabled }: LinkLook): string {
  if (disabled) return theme.color.disabled;
  if (alert) return theme.color.alert;
  return white || blackfriday ? theme.color.white : textColor({ theme, type: 'link' });
}

export const Link = createText<LinkLook>((theme, props) => ({
  ...primaryFont(theme, props.noBold ? 'regular' : 'bold'),
  ...textSize(TextSizes({ theme })[props.size ?? 'small']),
  color: linkColor(theme, props),
  textDecorationLine: props.decoration === 'none' ? 'none' : 'underline',
}));

export const InputLabel = createText<{ hasError?: boolean }>((theme, { hasError }) => ({
  ...muted(theme),
  ...(hasError && { color: theme.color.alert }),
}));
/** The look of a field's value, for inputs and for texts beside them. */
export const inputValueCss = (theme: AppTheme): TextStyle => ({
  ...primaryFont(theme, 'regular'),
  fontSize: theme.fontSize.medium,
  color: theme.color.grayXDark,
});
export const InputValue = createText(inputValueCss);
export const InputCaption = createText(muted);
export const InputCaptionError = createText(theme => ({ ...muted(theme), color: theme.color.alert }));

export const DT = createText(body);
export const DD = createText(theme => ({ ...body(theme), ...primaryFont(theme, 'medium') }));

export const OffersTitle = createText<{ xLarge?: boolean }>((theme, { xLarge }) => ({
  ...primaryFont(theme, 'bold'),
  ...textSize(xLarge ? theme.fontSize.xLarge : theme.fontSize.xMedium),
}));
export const CouponTitle = createText<{ modal?: boolean }>((theme, { modal }) => ({
  ...primaryFont(theme, 'bold'),
  ...textSize(modal ? theme.fontSize.large : theme.fontSize.medium),
}));
export const CouponBody = createText<{ modal?: boolean }>((theme, { modal }) => ({
  ...body(theme),
  ...textSize(modal ? theme.fontSize.medium : theme.fontSize.small),
}));
export const Subscription = createText(theme => ({
  ...body(theme),
  ...primaryFont(theme, 'medium'),
  color: theme.color.subscription,
}));

export const FreightLabel = createText<{ strong?: boolean; maxWidth?: TextStyle['maxWidth'] }>(
  (theme, { strong, maxWidth }) => ({
    ...body(theme),
    ...primaryFont(theme, strong ? 'bold' : 'regular'),
    maxWidth,
  }),
);
export const FreightValue = createText(theme => ({ ...body(theme), ...primaryFont(theme, 'bold') }));

export type { TextType };
