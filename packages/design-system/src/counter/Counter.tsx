import { Animated, type GestureResponderEvent, type PressableProps, View } from 'react-native';
import { InternalUseButton } from '../button/InternalUseButton';
import { Refresh } from '../button/Refresh';
import { Announced } from '../shared/Announced';
import { useLevel } from '../shared/motion';
import { useDrivenValue } from '../shared/useDrivenValue';
import type { PressEvents } from '../shared/usePressLevel';
import { AnimatedBasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

const SIZES = {
  medium: { height: 48, button: 'small' },
  small: { height: 40, button: 'extra-small' },
} as const;

type StepButtonProps = PressEvents &
  Pick<PressableProps, 'accessibilityLabel' | 'testID'> & { disabled?: boolean };
type StepEvent = (value: number, event: GestureResponderEvent) => void;

export interface CounterProps {
  value?: number;
  initialValue?: number;
  onChangeValue?: StepEvent;
  onIncrease?: StepEvent;
  onDecrease?: StepEvent;
  disabled?: boolean;
  loading?: boolean;
  size?: keyof typeof SIZES;
  decreaseButtonProps?: StepButtonProps | null;
  increaseButtonProps?: StepButtonProps | null;
  valueAccessibilityLabel?: string;
  valueTestID?: string;
}

export function Counter({
  value,
  initialValue = 0,
  onChangeValue,
  onIncrease,
  onDecrease,
  disabled = false,
  loading = false,
  size = 'medium',
  decreaseButtonProps,
  increaseButtonProps,
  valueAccessibilityLabel,
  valueTestID,
}: CounterProps) {
  const theme = useTokens();
  const [shown, setShown] = useDrivenValue(value, initialValue);
  const level = useLevel(disabled ? 0.48 : 1, 1);
  const between = (off: string, on: string) =>
    level.interpolate({ inputRange: [0, 1], outputRange: [off, on] });

  const stepButton = (by: 1 | -1, onStep?: StepEvent, given?: StepButtonProps | null) => (
    <InternalUseButton
      {...given}
      accessibilityLabel={
        given?.accessibilityLabel ?? (by > 0 ? 'Aumentar quantidade' : 'Diminuir quantidade')
      }
      styleType="icon-only"
      size={SIZES[size].button}
      iconName={by > 0 ? 'zqicon-plus' : 'zqicon-minus'}
      disabled={given?.disabled || disabled || loading || (by < 0 && shown === 0)}
      onPress={event => {
        const next = shown + by;
        setShown(next);
        onChangeValue?.(next, event);
        onStep?.(next, event);
        given?.onPress?.(event);
      }}
    />
  );

  return (
    <Bar
      style={{
        minHeight: SIZES[size].height,
        opacity: level,
        borderColor: between(theme.colorContent400, theme.colorContent500),
      }}
    >
      <Holder style={{ left: -theme.borderWidthHairline }}>
        {stepButton(-1, onDecrease, decreaseButtonProps)}
      </Holder>
      {loading && !disabled ? (
        <Refresh color={theme.colorBrand500} />
      ) : (
        <Announced isChange>
          <Value
            accessibilityLabel={valueAccessibilityLabel}
            testID={valueTestID}
            disabled={disabled}
            style={{ color: between(theme.colorContent400, theme.colorContent900) }}
          >
            {shown}
          </Value>
        </Announced>
      )}
      <Holder style={{ right: -theme.borderWidthHairline }}>
        {stepButton(1, onIncrease, increaseButtonProps)}
      </Holder>
    </Bar>
  );
}

const Bar = styled(Animated.View)(theme => ({
  width: '100%',
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  backgroundColor: 'white',
  borderWidth: theme.borderWidthHairline,
  borderRadius: theme.borderRadiusRounded,
}));

const Holder = styled(View)(theme => ({
  paddingHorizontal: theme.spacingInlineNano,
  marginVertical: -theme.borderWidthHairline,
  paddingVertical: theme.spacingStackNano,
}));

const Value = styled(AnimatedBasicText)(theme => ({
  textAlign: 'center',
  fontSize: theme.fontSizeMicro,
  fontWeight: theme.fontWeightBold,
}));
