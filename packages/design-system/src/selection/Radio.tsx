import { Pressable, type PressableProps } from 'react-native';
import { Icon } from '../icon/Icon';
import { Target } from './Checkbox';

export interface RadioProps extends Pick<PressableProps, 'accessibilityLabel' | 'testID'> {
  value?: string;
  selected?: boolean;
  disabled?: boolean;
  onPress?: (value?: string) => void;
}

export function Radio({ value, selected = false, disabled = false, onPress, ...pressable }: RadioProps) {
  return (
    <Pressable
      {...pressable}
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onPress?.(value)}
    >
      <Target disabled={disabled}>
        <Icon
          symbol={selected ? 'zqicon-radio-button-selected' : 'zqicon-radio-button-unselected'}
          size="medium"
          colorName={selected ? 'colorBrand500' : 'colorBackground500'}
        />
      </Target>
    </Pressable>
  );
}
