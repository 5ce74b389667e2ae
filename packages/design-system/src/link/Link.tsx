import { Animated, Pressable, type PressableProps, View } from 'react-native';
import { AnimatedIcon } from '../icon/Icon';
import { blend } from '../shared/motion';
import { type PressEvents, usePressLevel } from '../shared/usePressLevel';
import { AnimatedBasicText, getFontWeightOrFontStyle } from '../theme/BasicText';
import { convertRGBToRGBA } from '../theme/colors';
import type { Theme } from '../theme/getTheme';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

const HEIGHTS = { small: 32, medium: 40 };

type LinkSize = keyof typeof HEIGHTS;
type LinkVariant = 'brand' | 'black' | 'white';

export interface LinkProps
  extends PressEvents,
    Pick<PressableProps, 'accessibilityLabel' | 'accessibilityHint' | 'testID'> {
  text: string;
  size?: LinkSize;
  variant?: LinkVariant;
  disabled?: boolean;
}

const colorOf = (theme: Theme, variant: LinkVariant) =>
  ({ brand: theme.colorBrand500, black: theme.colorContent900, white: theme.colorContentWhite })[variant];

export function Link({
  text,
  size = 'medium',
  variant = 'brand',
  disabled = false,
  onPress,
  onPressIn,
  onPressOut,
  accessibilityLabel = text,
  ...pressable
}: LinkProps) {
  const theme = useTokens();
  const { level, ...pressEvents } = usePressLevel(disabled, { onPressIn, onPressOut });
  const color = colorOf(theme, variant);

  return (
    <Line style={{ minHeight: HEIGHTS[size] }}>
      <PressableContainer
        {...pressable}
        {...pressEvents}
        role="link"
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        hitSlop={(44 - HEIGHTS[size]) / 2}
        onPress={onPress}
      >
        <Container
          style={{
            minHeight: HEIGHTS[size],
            opacity: blend(level, [0.48, 1, 1]),
            backgroundColor: blend(level, [
              'transparent',
              'transparent',
              convertRGBToRGBA(color, theme.opacityLevelWeakest),
            ]),
          }}
        >
          <LinkText size={size} style={{ color }} numberOfLines={1} ellipsizeMode="tail">
            {text}
          </LinkText>
          <IconContainer>
            <AnimatedIcon symbol="zqicon-chevron-right" size="small" color={color} />
          </IconContainer>
        </Container>
      </PressableContainer>
    </Line>
  );
}

/** The text stands in line with what is above it; only the room around it, which shows when pressed, stands out. */
const Line = styled(View)(theme => ({
  flexShrink: 1,
  alignItems: 'flex-start',
  marginLeft: -theme.spacingInlineMicro,
}));

const PressableContainer = styled(Pressable)(theme => ({
  maxWidth: '100%',
  borderRadius: theme.borderRadiusRounded,
}));

const Container = styled(Animated.View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: theme.borderRadiusRounded,
  paddingLeft: theme.spacingInlineMicro,
}));

const LinkText = styled(AnimatedBasicText)<{ size: LinkSize }>((theme, { size }) => ({
  flexShrink: 1,
  textAlign: 'center',
  paddingVertical: size === 'small' ? theme.spacingStackMicro : 10,
  fontSize: size === 'small' ? theme.fontSizeNano : theme.fontSizeMicro,
  ...getFontWeightOrFontStyle({
    fontWeight: size === 'small' ? theme.globalFontWeightMedium : theme.globalFontWeightBold,
  }),
}));

const IconContainer = styled(View)(theme => ({
  paddingHorizontal: theme.spacingInlineNano,
  paddingVertical: theme.spacingStackMicro,
}));
