import { useState } from 'react';
import { SheetField, type SheetFieldProps, WheelSheet } from './SheetField';
import { type WheelItem, WheelPicker } from './WheelPicker';

interface PickerFieldProps extends SheetFieldProps {
  items: readonly WheelItem[];
  value: string;
  onChange: (value: string) => void;
}

function Options(props: PickerFieldProps & { title: string; close: () => void }) {
  const { title, items, value, close, onChange } = props;
  const [chosen, choose] = useState(value || (items[0]?.value ?? ''));
  return (
    <WheelSheet title={title} close={close} onConfirm={() => onChange(chosen)}>
      <WheelPicker items={items} value={chosen} accessibilityLabel={title} onChange={choose} />
    </WheelSheet>
  );
}

/** Asks for one of several values. */
export const PickerField = (props: PickerFieldProps) => (
  <SheetField {...props} value={props.items.find(({ value }) => value === props.value)?.label}>
    {(close, title) => <Options {...props} title={title} close={close} />}
  </SheetField>
);
