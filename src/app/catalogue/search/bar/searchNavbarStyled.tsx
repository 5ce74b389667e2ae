import { Platform, TextInput, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface HeaderLook {
  isFloating?: boolean;
  isFocused?: boolean;
  isPdpSearchInput?: boolean;
}

/** The bar across the screen. On the product page it stands between the header's buttons. */
export const HeaderContainerStyled = styled(View)<HeaderLook>(({ newHeader, spacing }, look) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  paddingVertical: 6,
  paddingHorizontal: look.isPdpSearchInput ? 0 : look.isFloating ? spacing.gutter : spacing.xSmall,
  backgroundColor: newHeader.backgroundColor,
  zIndex: look.isFocused ? 60 : undefined,
}));

export const SearchNavbarStyled = styled(View)<{ isFocused: boolean }>((theme, { isFocused }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 44,
  borderRadius: 22,
  borderWidth: theme.searchBar.width,
  borderColor: isFocused ? theme.color.primary : theme.color.grayLight,
  backgroundColor: theme.searchBar.color,
}));

/** In a browser: the box shows the focus already, and a long hint ends with an ellipsis, as on phones. */
const browserLook = Platform.select({ web: { outlineStyle: 'none' as 'solid', textOverflow: 'ellipsis' } });

export const SearchNavbarField = styled(TextInput)<{ hasIcon: boolean }>((theme, { hasIcon }) => ({
  ...browserLook,
  flex: 1,
  minWidth: 0,
  minHeight: 42,
  paddingVertical: 0,
  paddingLeft: hasIcon ? 0 : theme.spacing.medium,
  paddingRight: theme.spacing.small,
  color: theme.searchBar.textColor,
  fontFamily: theme.fontFamily.primary.regular,
  fontSize: theme.fontSize.small,
}));

export const SearchNavbarTouchableStyled = styled(Touchable)<{ isNarrow?: boolean }>(
  (_theme, { isNarrow }) => ({
    width: isNarrow ? 40 : 44,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
  }),
);

export const SearchNavbarIconStyled = styled(AssetImage)(theme => ({
  width: 20,
  height: 20,
  tintColor: theme.color.grayDark,
}));

export const SearchNavbarCancelTouchableStyled = styled(Touchable)(theme => ({
  minHeight: 44,
  justifyContent: 'center',
  paddingLeft: theme.spacing.regular,
}));

export const CancelTextStyled = styledText('small', 'medium', ({ newHeader }) => ({
  color: newHeader.iconColor,
}));
