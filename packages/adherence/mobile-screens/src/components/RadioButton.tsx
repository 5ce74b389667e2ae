import { ListItem } from '@zq-bc/design-system';

interface RadioButtonProps<Value extends string> {
  label: string;
  value: Value;
  selected: boolean;
  onChange: (value: Value) => void;
}

/** One of several things of which one can be chosen. */
export function RadioButton<Value extends string>({
  label,
  value,
  selected,
  onChange,
}: RadioButtonProps<Value>) {
  const press = () => onChange(value);
  return <ListItem label={label} radioProps={{ value, selected, onPress: press }} onPress={press} />;
}
