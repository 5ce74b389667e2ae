import { Animated, Pressable, type PressableProps, View } from 'react-native';
import { AnimatedIcon } from '../icon/Icon';
import { blend } from '../shared/motion';
import { type PressEvents, usePressLevel } from '../shared/usePressLevel';
import { AnimatedBasicText, getFontWeightOrFontStyle } from '../theme/BasicText';
import { FitContentContainer } from '../theme/FitContentContainer';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';
import {
  type ButtonStyleType,
  getContainerBG,
  getContainerBorderColor,
  getInnerContentColor,
  getRefreshColor,
  inStates,
} from './buttonColors';
import { NotificationSymbol, type NotificationSymbolProps } from './NotificationSymbol';
import { Refresh } from './Refresh';

const SIZES = {
  'extra-small': { edge: 32, padding: 8, font: 'fontSizeNano', hitSlop: 6 },
  small: { edge: 40, padding: 12, font: 'fontSizeMicro', hitSlop: 2 },
  medium: { edge: 48, padding: 16, font: 'fontSizeTiny', hitSlop: 0 },
} as const;

export interface InternalUseButtonProps
  extends PressEvents,
    Partial<Pick<NotificationSymbolProps, 'kind' | 'quantity'>>,
    Pick<PressableProps, 'testID' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityHint'> {
  styleType?: ButtonStyleType;
  size?: keyof typeof SIZES;
  disabled?: boolean;
  loading?: boolean;
  fullWidth?: boolean;
  /** Paints the fill. Without it the button leaves the ground to the control that holds it. */
  withBackground?: boolean;
  /** Before the label, or after it as the sign of a next step. */
  icon?: 'leading-icon' | 'step';
  label?: string;
  iconName?: string;
  doubleIcon?: { leadingIcon: string; step: string };
}

export function InternalUseButton({
  styleType = 'primary',
  size = 'medium',
  disabled = false,
  loading = false,
  fullWidth = false,
  withBackground = false,
  icon = 'leading-icon',
  label,
  iconName,
  doubleIcon,
  kind = 'notification',
  quantity = 0,
  onPress,
  onPressIn,
  onPressOut,
  accessibilityLabel = label,
  ...pressable
}: InternalUseButtonProps) {
  const theme = useTokens();
  const { level, ...pressEvents } = usePressLevel(disabled, { onPressIn, onPressOut });
  const { edge, padding, font, hitSlop } = SIZES[size];

  const fill = inStates(getContainerBG, theme, styleType);
  const border = inStates(getContainerBorderColor, theme, styleType);
  const content = inStates(getInnerContentColor, theme, styleType);
  const color = blend(level, loading ? ['transparent', 'transparent', 'transparent'] : content);
  // Where the colours don't tell a disabled button from an enabled one, its opacity does.
  const opacityDisabled = fill[0] === fill[1] && content[0] === content[1] ? 0.48 : 1;

  const isNotification = styleType === 'notification' || styleType === 'notification-with-quantity';
  const shownLabel = styleType.endsWith('icon-only') || isNotification ? undefined : label;
  const leading = doubleIcon ? doubleIcon.leadingIcon : icon === 'leading-icon' ? iconName : undefined;
  const step = doubleIcon ? doubleIcon.step : icon === 'step' ? iconName : undefined;

  return (
    <FitContentContainer fullWidth={fullWidth} style={{ flexShrink: 1, minHeight: edge }}>
      <Box
        accessibilityRole="button"
        {...pressable}
        {...pressEvents}
        accessibilityLabel={accessibilityLabel}
        aria-busy={loading}
        disabled={disabled || loading}
        hitSlop={hitSlop}
        onPress={onPress}
        style={{
          minHeight: edge,
          minWidth: edge,
          paddingHorizontal: shownLabel ? padding : 0,
          backgroundColor: withBackground ? blend(level, fill) : undefined,
          borderColor: blend(level, border),
          opacity: blend(level, [opacityDisabled, 1, 1]),
        }}
      >
        {isNotification ? (
          <NotificationSymbol
            kind={kind}
            quantity={loading ? 0 : quantity}
            withNumber={styleType === 'notification-with-quantity'}
            color={color}
            level={level}
          />
        ) : (
          leading && <AnimatedIcon symbol={leading} size="medium" color={color} />
        )}
        {shownLabel && (
          <Label style={{ color, fontSize: theme[font] }} aria-hidden>
            {shownLabel}
          </Label>
        )}
        {step && <AnimatedIcon symbol={step} size="medium" color={color} />}
        {loading && (
          <Spinner>
            <Refresh color={getRefreshColor(theme)[styleType]} />
          </Spinner>
        )}
      </Box>
    </FitContentContainer>
  );
}

const Box = styled(Animated.createAnimatedComponent(Pressable))(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.spacingInlineMicro,
  paddingVertical: theme.spacingStackNano,
  borderWidth: theme.borderWidthHairline,
  borderRadius: theme.borderRadiusRounded,
}));

const Label = styled(AnimatedBasicText)(theme => ({
  ...getFontWeightOrFontStyle({ fontWeight: theme.globalFontWeightBold }),
  flexShrink: 1,
  textAlign: 'center',
}));

const Spinner = styled(View)({
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
});
