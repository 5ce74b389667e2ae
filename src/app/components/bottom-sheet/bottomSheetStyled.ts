import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Animated, Platform, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type AppTheme, hues, styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { TouchableOpacityIcon } from '../touchable';
import { styledText } from '../typography';

/** Default greatest height of a sheet. */
export const MaxBottomSheetWrapperStyledHeight = 500;

export const BottomSheetOverlayStyled = styled(View)(({ color }) => ({
  flex: 1,
  justifyContent: 'flex-end',
  zIndex: 100,
  backgroundColor: color.overlay,
}));

interface SheetLook {
  fullScreen?: boolean;
  maxHeight: number;
}

export const BottomSheetWrapperStyled = styled(Animated.createAnimatedComponent(SafeAreaView))<SheetLook>(
  ({ color, border }, { fullScreen, maxHeight }) => ({
    width: '100%',
    flexShrink: 1,
    height: fullScreen ? '100%' : undefined,
    minHeight: 145,
    maxHeight,
    borderTopLeftRadius: fullScreen ? 0 : border.radiusLarge,
    borderTopRightRadius: fullScreen ? 0 : border.radiusLarge,
    backgroundColor: color.white,
  }),
);

/** A browser would select the title under the finger, and take the drag away for it. */
export const DragArea = styled(View)({
  alignItems: 'center',
  ...Platform.select({ web: { userSelect: 'none' } as ViewStyle }),
});

export const BottomSheetDragIndicatorStyled = styled(View)(({ color }) => ({
  width: '7%',
  height: 4,
  borderRadius: 10,
  backgroundColor: color.gray,
}));

export const CloseContent = styled(View)({ width: '100%', alignItems: 'flex-end' });
export const CloseButtonStyled = styled(TouchableOpacityIcon)({ marginTop: 8, marginRight: 16 });
export const CloseIconStyled = styled(AssetImage)(({ redesignTheme }) => ({
  width: 24,
  height: 24,
  tintColor: redesignTheme.color.content.shade900,
}));

export const BottomSheetSubtitleStyled = styledText('small', 'regular', ({ color }) => ({
  textAlign: 'center',
  color: color.secondary,
}));

/** Blocks for the bodies of sheets. */

type FontSize = 'xxSmall' | 'xSmall' | 'small' | 'medium' | 'xMedium' | 'xxMedium' | 'large';

const sized = ({ fontSize }: AppTheme, name: FontSize | undefined, other: number) =>
  name ? fontSize[name] : other;

export const TextContainer = styled(View)<{ selfAlign?: boolean; mgVertical?: boolean }>(
  (_theme, { selfAlign, mgVertical }) => ({
    width: '95%',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: selfAlign ? 'center' : 'auto',
    marginVertical: mgVertical ? 0 : 16,
    paddingHorizontal: 14,
  }),
);

export const StyledText = styled(Text)<{ fontSize?: FontSize }>((theme, { fontSize }) => ({
  textAlign: 'center',
  fontFamily: theme.fontFamily.OpenSans.regular,
  fontSize: sized(theme, fontSize, 14),
  lineHeight: 19.6,
  letterSpacing: 0.05,
}));

/** The sides of a box as "5px 0px 16px" names them: top, right, bottom, left; a missing one equals its opposite. */
function boxSides(text = '0px') {
  const [top = 0, right = top, bottom = top, left = right] = text
    .split(/\s+/)
    .map(side => Number.parseFloat(side) || 0);
  return { top, right, bottom, left };
}

export const ButtonContainer = styled(View)<{ hasMargin?: string; hasPadding?: string }>(
  (_theme, { hasMargin, hasPadding }) => {
    const margin = boxSides(hasMargin);
    const padding = boxSides(hasPadding);
    return {
      marginTop: margin.top,
      marginRight: margin.right,
      marginBottom: margin.bottom,
      marginLeft: margin.left,
      paddingTop: padding.top,
      paddingRight: padding.right,
      paddingBottom: padding.bottom,
      paddingLeft: padding.left,
    };
  },
);

export const WarnContainer = styled(View)({
  marginBottom: 16,
  paddingVertical: 16,
  paddingLeft: 19,
  paddingRight: 16,
  borderRadius: 8,
  backgroundColor: hues.quiet,
});

export const BoldTitleStyled = styled(Text)<{ fontSize?: FontSize } & Pick<TextStyle, 'textAlign'>>(
  (theme, { fontSize }) => ({
    marginVertical: 16,
    color: BRAND_TOKENS.colorContent900,
    fontFamily: theme.fontFamily.Inter.bold,
    fontSize: sized(theme, fontSize, 16),
  }),
);
