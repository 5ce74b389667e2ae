import { useState } from 'react';
import { View } from 'react-native';
import { SheetField, type SheetFieldProps, WheelSheet } from './SheetField';
import { type WheelItem, WheelPicker } from './WheelPicker';

interface CustomPickerProps {
  title: string;
  items?: readonly WheelItem[];
  value: string;
  onChange?: (value: string) => void;
  onSelected?: (value: string) => void;
  onDismiss: () => void;
  /** The wheel's */
  accessibilityLabel?: string;
  testID?: string;
}

/** A sheet with a wheel of values. */
export function CustomPicker({ title, items = [], value, onDismiss, ...props }: CustomPickerProps) {
  const [chosen, choose] = useState(value || (items[0]?.value ?? ''));
  const confirm = () => {
    props.onChange?.(chosen);
    props.onSelected?.(chosen);
  };
  return (
    <WheelSheet
      title={title}
      accessibilityLabelTitle={`título, ${title}`}
      testIDTitle="txt_intervalo"
      close={onDismiss}
      onConfirm={confirm}
    >
      <WheelPicker
        items={items}
        value={chosen}
        accessibilityLabelContainer={props.accessibilityLabel ?? title}
        testIDContainer={props.testID}
        onChange={choose}
      />
    </WheelSheet>
  );
}

interface PickerFieldProps extends SheetFieldProps {
  items: readonly WheelItem[];
  value: string;
  onChange: (value: string) => void;
  onSelected?: (value: string) => void;
  /** Of all that belongs to the field */
  accessibilityLabelContainer?: string;
  testIDContainer?: string;
  /** Of what is pressed */
  accessibilityLabelPressable?: string;
  testIDPressable?: string;
  /** The wheel's */
  accessibilityLabelPicker?: string;
  testIDPicker?: string;
}

/** Asks for one of several values. */
export const PickerField = ({ items, value, onChange, onSelected, ...field }: PickerFieldProps) => (
  <View accessibilityLabel={field.accessibilityLabelContainer} testID={field.testIDContainer}>
    <SheetField
      accessibilityLabel={field.accessibilityLabelPressable}
      testID={field.testIDPressable}
      {...field}
      value={items.find(item => item.value === value)?.label}
    >
      {(close, title) => (
        <CustomPicker
          {...{ title, items, value, onChange, onSelected }}
          accessibilityLabel={field.accessibilityLabelPicker}
          testID={field.testIDPicker}
          onDismiss={close}
        />
      )}
    </SheetField>
  </View>
);
