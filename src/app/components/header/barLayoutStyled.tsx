import { Text, View } from 'react-native';
import { type AppTheme, hues, styled, useLargeText } from '~/app/core/theme';
import { Touchable } from '../touchable';

/** Pieces of the bars with a left, a centre and a right slot. */

interface BarLook {
  disableShadow?: boolean;
  shadow?: boolean;
}

const bar = ({ newHeader }: AppTheme, { disableShadow }: BarLook) => ({
  zIndex: 50,
  backgroundColor: newHeader.backgroundColor,
  boxShadow: disableShadow ? undefined : `0px 2px 4px ${hues.shadow.bar}`,
});

export const MainContainer = styled(View)<BarLook>((theme, props) => bar(theme, props));
export const MainContainerSearch = styled(View)<BarLook>((theme, props) => bar(theme, props));

export const Content = styled(View)({ flexDirection: 'row', alignItems: 'center', minHeight: 56 });

export const LeftButtonWrapper = styled(View)({
  flexDirection: 'row',
  minWidth: 56,
  paddingLeft: 4,
  zIndex: 1,
});
export const LeftButtonWrapperSearch = styled(View)({ flexDirection: 'row' });

export const CenterWrapper = styled(View)<{ centerLogo?: boolean; hideBackButton?: boolean }>(
  ({ spacing }, { centerLogo, hideBackButton }) => ({
    flex: 1,
    alignItems: centerLogo ? 'center' : 'stretch',
    paddingLeft: hideBackButton ? spacing.gutter : 0,
  }),
);

export const RightButtonWrapper = styled(View)({
  flexDirection: 'row',
  justifyContent: 'flex-end',
  minWidth: 56,
  paddingRight: 4,
  zIndex: 1,
});
export const RightButtonWrapperSearch = styled(View)({ flexDirection: 'row' });

/** Large texts take more lines. */
const Lines = (props: React.ComponentProps<typeof Text>) => (
  <Text numberOfLines={useLargeText() ? 4 : 2} {...props} />
);

export const TitleText = styled(Lines)(({ newHeader, fontFamily, fontSize }) => ({
  color: newHeader.fontColor,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.medium,
  textAlign: 'center',
}));

export const ClearButton = styled(Touchable)({
  minHeight: 44,
  justifyContent: 'center',
  paddingHorizontal: 12,
});

export const RightText = styled(Lines)(({ newHeader, fontFamily, fontSize }) => ({
  color: newHeader.iconColor,
  fontFamily: fontFamily.primary.medium,
  fontSize: fontSize.small,
}));
