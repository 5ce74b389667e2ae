import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { hues, styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
const shadow = { boxShadow: `0px 7px 4px ${hues.shadow.search}` };

export const HeaderContainer = styled(View)<{ showShadowIOS?: boolean }>(
  ({ newHeader }, { showShadowIOS }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 16,
    zIndex: 50,
    backgroundColor: newHeader.backgroundColor,
    ...(showShadowIOS && shadow),
  }),
);

export const LogoContainer = styled(View)<{ isCentralized?: boolean }>((_theme, { isCentralized }) => ({
  flex: 1,
  alignItems: isCentralized ? 'center' : 'flex-start',
}));

export const NavbarLogoStyled = styled(AssetImage)({ height: 32, marginVertical: 8 });

export const ButtonRight = styled(View)({ position: 'absolute', right: 8 });

/** Holds the search; `fullScreen` lays it over the page, `flat` lets the bar around it cast the shadow. */
export const SubHeaderContainer = styled(View)<{
  fullScreen?: boolean;
  flat?: boolean;
}>((theme, { fullScreen, flat }) => ({
  width: '100%',
  ...(!flat && shadow),
  ...(fullScreen && { ...fill, zIndex: 60, backgroundColor: theme.color.white }),
}));

export const LoadingView = styled(View)({ ...fill, alignItems: 'center', justifyContent: 'center' });

export const FlexView = styled(View)({ flex: 1 });

export const MainStyledView = styled(View)<{ paddingTop?: number }>((_theme, { paddingTop }) => ({
  flex: 1,
  paddingTop,
}));

export const Content = styled(View)(({ header }) => ({
  flexDirection: 'row',
  width: '100%',
  minHeight: 50,
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 24,
  paddingHorizontal: 16,
  backgroundColor: header.backgroundColor,
}));

export const ContentCenterWithBackButton = styled(View)({ height: 44, marginLeft: 15 });

export const TitleText = styled(Text)<{ color?: string; fontFamily?: string }>(
  (theme, { color, fontFamily }) => ({
    fontSize: 18,
    lineHeight: 24,
    color: color ?? BRAND_TOKENS.colorContentWhite,
    fontFamily: fontFamily ?? theme.fontFamily.primary.regular,
  }),
);
