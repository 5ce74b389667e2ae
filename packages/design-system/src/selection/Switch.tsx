import { Animated, Pressable, type PressableProps } from 'react-native';
import { useLevel } from '../shared/motion';
import { useDrivenValue } from '../shared/useDrivenValue';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

const WAY = 20;

export interface SwitchProps extends Pick<PressableProps, 'accessibilityLabel' | 'testID'> {
  /** Given at the first render, the caller drives the switch. */
  enabled?: boolean;
  defaultEnabled?: boolean;
  disabled?: boolean;
  onChange?: (enabled: boolean) => void;
}

export function Switch({
  enabled,
  defaultEnabled = false,
  disabled = false,
  onChange,
  ...pressable
}: SwitchProps) {
  const theme = useTokens();
  const [isOn, setOn] = useDrivenValue(enabled, defaultEnabled);
  const level = useLevel(isOn ? 1 : 0);
  const between = <T extends string | number>(off: T, on: T) =>
    level.interpolate({ inputRange: [0, 1], outputRange: [off, on] as string[] });

  return (
    <Pressable
      {...pressable}
      role="switch"
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={8}
      onPress={() => {
        setOn(!isOn);
        onChange?.(!isOn);
      }}
    >
      <Track
        style={{
          opacity: disabled ? 0.48 : 1,
          backgroundColor: between(theme.colorBackground500, theme.colorBrand500),
        }}
      >
        <Knob style={{ transform: [{ translateX: between(0, WAY) }] }} />
      </Track>
    </Pressable>
  );
}

const Track = styled(Animated.View)({ width: 48, height: 28, padding: 4, borderRadius: 14 });

const Knob = styled(Animated.View)(theme => ({
  width: 20,
  height: 20,
  borderRadius: 10,
  backgroundColor: theme.colorBackgroundWhite,
}));
