import { useState } from 'react';
import { SheetField, type SheetFieldProps, WheelSheet } from './SheetField';
import { type WheelItem, WheelPicker } from './WheelPicker';

interface CustomPickerProps {
  title: string;
  items: readonly WheelItem[];
  value: string;
  onSelected: (value: string) => void;
  onDismiss: () => void;
}

/** A sheet with a wheel of values. */
export function CustomPicker({ title, items, value, onSelected, onDismiss }: CustomPickerProps) {
  const [chosen, choose] = useState(value || (items[0]?.value ?? ''));
  return (
    <WheelSheet
      title={title}
      accessibilityLabelTitle={`título, ${title}`}
      testIDTitle="txt_intervalo"
      close={onDismiss}
      onConfirm={() => onSelected(chosen)}
    >
      <WheelPicker items={items} value={chosen} accessibilityLabel={title} onChange={choose} />
    </WheelSheet>
  );
}

interface PickerFieldProps extends SheetFieldProps {
  items: readonly WheelItem[];
  value: string;
  onChange: (value: string) => void;
}

/** Asks for one of several values. */
export const PickerField = ({ items, value, onChange, ...field }: PickerFieldProps) => (
  <SheetField {...field} value={items.find(item => item.value === value)?.label}>
    {(close, title) => <CustomPicker {...{ title, items, value }} onSelected={onChange} onDismiss={close} />}
  </SheetField>
);
