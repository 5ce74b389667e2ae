import { Animated, Pressable, type PressableProps, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useLevel } from '../shared/motion';
import { useDrivenValue } from '../shared/useDrivenValue';
import { type PressEvents, usePressLevel } from '../shared/usePressLevel';
import { styled } from '../theme/styled';

// The heart looks the same under every theme.
const COLORS = {
  ground: 'rgba(255, 255, 255, 0.4)',
  touched: 'rgba(219, 0, 22, 0.4)',
  outline: '#952934',
  filled: '#f84557',
};

export interface FavoriteProps extends PressEvents, Pick<PressableProps, 'accessibilityLabel' | 'testID'> {
  enabled?: boolean;
  defaultEnabled?: boolean;
  onChange?: (enabled: boolean) => void;
}

export function Favorite({
  enabled,
  defaultEnabled = false,
  onChange,
  onPress,
  onPressIn,
  onPressOut,
  accessibilityLabel = 'Favoritar',
  testID,
}: FavoriteProps) {
  const [isOn, setOn] = useDrivenValue(enabled, defaultEnabled);
  const fill = useLevel(isOn ? 1 : 0, undefined, true);
  const { level: touch, ...touchEvents } = usePressLevel(false, { onPressIn, onPressOut });

  return (
    <Pressable
      {...touchEvents}
      role="switch"
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={event => {
        setOn(!isOn);
        onChange?.(!isOn);
        onPress?.(event);
      }}
    >
      <Ground
        style={{
          backgroundColor: touch.interpolate({
            inputRange: [0, 1],
            outputRange: [COLORS.ground, COLORS.touched],
          }),
        }}
      >
        <View>
          <Icon symbol="zqicon-heart-outline" size="medium" color={COLORS.outline} />
          <Cover style={{ opacity: fill }}>
            <Icon symbol="zqicon-heart-filled" size="medium" color={COLORS.filled} />
          </Cover>
        </View>
      </Ground>
    </Pressable>
  );
}

const Ground = styled(Animated.View)({
  width: 44,
  height: 44,
  borderRadius: 22,
  alignItems: 'center',
  justifyContent: 'center',
});

const Cover = styled(Animated.View)({ position: 'absolute', inset: 0 });
