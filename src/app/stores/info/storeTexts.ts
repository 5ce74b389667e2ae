import { createText, primaryFont, textSize } from '~/app/components/typography/createText';

export const SmallText = createText(theme => ({
  ...primaryFont(theme, 'regular'),
  ...textSize(theme.fontSize.xSmall),
  color: theme.color.store.darkGray,
}));

export const NameText = createText(theme => ({
  ...primaryFont(theme, 'bold'),
  ...textSize(theme.fontSize.medium),
  color: theme.color.store.black,
}));

/** In the colour of an open or a closed store */
export const StatusText = createText<{ isOpen: boolean; isLarge?: boolean; isBold?: boolean }>(
  (theme, { isOpen, isLarge, isBold }) => ({
    ...primaryFont(theme, isBold ? 'bold' : 'medium'),
    ...textSize(isLarge ? theme.fontSize.medium : theme.fontSize.small),
    color: isOpen ? theme.color.store.open : theme.color.store.close,
  }),
);
