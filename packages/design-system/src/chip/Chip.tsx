import { Animated, Pressable, type PressableProps } from 'react-native';
import { AnimatedIcon } from '../icon/Icon';
import { blend } from '../shared/motion';
import { type PressEvents, usePressLevel } from '../shared/usePressLevel';
import { AnimatedBasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';
import {
  type ChipType,
  getBGColors,
  getBorderColors,
  getDisabledColors,
  getInnerContentColors,
} from './chipColors';

export interface ChipProps extends PressEvents, Pick<PressableProps, 'accessibilityLabel' | 'testID'> {
  label: string;
  type?: ChipType;
  selected?: boolean;
  disabled?: boolean;
  iconName?: string;
}

export function Chip({
  label,
  type = 'filter',
  selected = false,
  disabled = false,
  iconName,
  onPress,
  onPressIn,
  onPressOut,
  accessibilityLabel = label,
  testID,
}: ChipProps) {
  const theme = useTokens();
  const { level, ...pressEvents } = usePressLevel(disabled, { onPressIn, onPressOut });
  const selection = selected ? 'selected' : 'unselected';
  const ground = getBGColors(theme)[type][selection];
  const off = getDisabledColors(theme);
  const border = getBorderColors(theme)[selection];
  const content = getInnerContentColors(theme)[selection];
  const color = blend(level, [off.content, content, content]);

  return (
    <Pressable
      {...pressEvents}
      role={type === 'suggestion' ? 'button' : 'checkbox'}
      aria-checked={type === 'suggestion' ? undefined : selected}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      hitSlop={2}
      onPress={onPress}
      style={{ maxWidth: '100%' }}
    >
      <Box
        style={{
          backgroundColor: blend(level, ['transparent', ground.unpressed, ground.pressed]),
          borderColor: blend(level, [off.border, border, border]),
        }}
      >
        {iconName && <AnimatedIcon symbol={iconName} size="small" color={color} />}
        <Label style={{ color }}>{label}</Label>
      </Box>
    </Pressable>
  );
}

const Box = styled(Animated.View)(theme => ({
  alignSelf: 'flex-start',
  maxWidth: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineNano,
  minHeight: 40,
  paddingVertical: theme.spacingStackNano,
  paddingHorizontal: theme.spacingInlineTiny,
  borderWidth: theme.borderWidthHairline,
  borderRadius: 20,
}));

const Label = styled(AnimatedBasicText)(theme => ({ flexShrink: 1, fontWeight: theme.fontWeightMedium }));
