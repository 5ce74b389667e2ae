import { Pressable, type PressableProps, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useDrivenValue } from '../shared/useDrivenValue';
import { styled } from '../theme/styled';

export interface CheckboxProps extends Pick<PressableProps, 'accessibilityLabel' | 'testID'> {
  /** Given at the first render, the caller drives the box. */
  checked?: boolean;
  defaultChecked?: boolean;
  /** Some of what the box stands for is ticked. */
  indeterminate?: boolean;
  disabled?: boolean;
  onChange?: (checked: boolean) => void;
}

export function Checkbox({
  checked,
  defaultChecked = false,
  indeterminate = false,
  disabled = false,
  onChange,
  ...pressable
}: CheckboxProps) {
  const [isOn, setOn] = useDrivenValue(checked, defaultChecked);
  const filled = isOn || indeterminate;
  return (
    <Pressable
      {...pressable}
      role="checkbox"
      aria-checked={indeterminate ? 'mixed' : isOn}
      disabled={disabled}
      onPress={() => {
        setOn(!isOn);
        onChange?.(!isOn);
      }}
    >
      <Target disabled={disabled}>
        <Box filled={filled}>
          {filled && (
            <Icon
              symbol={indeterminate ? 'zqicon-minus' : 'zqicon-checkmark'}
              size="small"
              colorName="colorContentWhite"
            />
          )}
        </Box>
      </Target>
    </Pressable>
  );
}

/** The room that a finger needs, around the sign that the eye sees. */
export const Target = styled(View)<{ disabled: boolean }>((_, { disabled }) => ({
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
  opacity: disabled ? 0.48 : 1,
}));

const Box = styled(View)<{ filled: boolean }>((theme, { filled }) => ({
  width: 20,
  height: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  borderWidth: theme.borderWidthThin,
  borderColor: filled ? theme.colorBrand500 : theme.colorBackground500,
  backgroundColor: filled ? theme.colorBrand500 : theme.colorBackgroundWhite,
}));
