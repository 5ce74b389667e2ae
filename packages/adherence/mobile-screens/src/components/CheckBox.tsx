import { ListItem } from '@zq-bc/design-system';

interface CheckBoxProps<Value> {
  /** For screen readers. */
  name: string;
  value: Value;
  placeholder: string;
  active: boolean;
  handlePress: (active: boolean, value: Value) => void;
}

/** One of several things that can be ticked; its owner says which are. */
export function CheckBox<Value>({ name, value, placeholder, active, handlePress }: CheckBoxProps<Value>) {
  const press = () => handlePress(!active, value);
  return (
    <ListItem
      label={placeholder}
      checkboxProps={{
        accessibilityLabel: name,
        testID: `rot_checkbox_${name}`,
        checked: active,
        onChange: press,
      }}
      onPress={press}
    />
  );
}
