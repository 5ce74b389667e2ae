import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { styled } from '~/app/core/theme';
import { Touchable } from '../touchable';

export interface RadioButtonProps<Value> {
  value: Value;
  selected?: boolean;
  disabled?: boolean;
  /** Not called for an option that is chosen already. */
  onPress?: (value: Value) => void;
  alignItems?: ViewStyle['alignItems'];
  testID?: string;
  /** Stands beside the icon. */
  children?: ReactNode;
}

const TouchableRadioButton = styled(Touchable)<Pick<RadioButtonProps<unknown>, 'alignItems'>>(
  (_theme, { alignItems = 'center' }) => ({ flexDirection: 'row', alignItems, paddingVertical: 16 }),
);

/** One option of a group. */
export function RadioButton<Value>(props: RadioButtonProps<Value>) {
  const {
    value,
    selected = false,
    disabled = false,
    onPress,
    alignItems,
    children,
    testID = 'radio-button',
  } = props;
  return (
    <TouchableRadioButton
      accessibilityRole="radio"
      accessibilityState={{ checked: selected, disabled }}
      aria-checked={selected}
      disabled={disabled}
      alignItems={alignItems}
      testID={`${testID}-selector`}
      onPress={() => {
        if (!selected) onPress?.(value);
      }}
    >
      <Icon
        symbol={selected ? 'zqicon-radio-button-selected' : 'zqicon-radio-button-unselected'}
        size="medium"
        color={selected && !disabled ? tokens.colorSubscription500 : tokens.colorContent500}
      />
      {children}
    </TouchableRadioButton>
  );
}
