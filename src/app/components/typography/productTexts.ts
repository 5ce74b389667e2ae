import type { TextStyle } from 'react-native';
import type { AppTheme } from '~/app/core/theme';
import { createText, primaryFont, textSize } from './createText';
import { themeColor } from './roles';

type FontSize = 'xSmall' | 'small' | 'medium' | 'xMedium';

const line =
  (size: FontSize, weight: 'regular' | 'medium' | 'bold', color: (theme: AppTheme) => string) =>
  (theme: AppTheme, { noGutter }: { noGutter?: boolean }): TextStyle => ({
    ...primaryFont(theme, weight),
    ...textSize(theme.fontSize[size]),
    color: color(theme),
    marginBottom: noGutter ? 0 : theme.spacing.xSmall,
  });

const dark = ({ color }: AppTheme) => color.grayXDark;
const muted = ({ color }: AppTheme) => color.grayDark;

export const NameProduct = createText(line('xMedium', 'bold', dark));
export const BrandName = createText(line('xSmall', 'regular', muted));
export const BrandNameHeader = createText(line('small', 'medium', muted));
export const ManufacturerNameHeader = createText(line('small', 'regular', muted));
export const QuantityDescription = createText(line('xSmall', 'regular', muted));
export const CategoryName = createText(line('small', 'medium', dark));

interface PriceLook {
  sizeFont?: 'small' | 'medium';
  largerFont?: boolean;
  lineThrough?: boolean;
  isDiscount?: boolean;
  colorPrice?: string;
}

function priceSize({ fontSize }: AppTheme, { sizeFont, largerFont }: PriceLook): number {
  if (largerFont) return fontSize.large;
  return sizeFont ? fontSize[sizeFont] : fontSize.xMedium;
}

export const Price = createText<PriceLook>((theme, props) => ({
  ...primaryFont(theme, props.lineThrough ? 'regular' : 'bold'),
  ...textSize(priceSize(theme, props)),
  color: props.colorPrice
    ? themeColor(theme, props.colorPrice)
    : props.isDiscount || props.lineThrough
      ? theme.color.grayDark
      : theme.color.grayXDark,
  textDecorationLine: props.lineThrough ? 'line-through' : 'none',
}));

export const PriceOld = createText(theme => ({
  ...primaryFont(theme, 'regular'),
  ...textSize(theme.fontSize.xSmall),
  color: theme.color.grayDark,
  textDecorationLine: 'line-through',
}));

export const Prefix = createText<{ color?: string }>((theme, { color }) => ({
  ...primaryFont(theme, 'regular'),
  ...textSize(theme.fontSize.small),
  color: color ? themeColor(theme, color) : theme.color.grayDark,
}));
