import { formatDecimal } from '@zq-bc/ports';
import { useState } from 'react';
import { SheetField, type SheetFieldProps, WheelSheet, type WheelSheetLabels } from './SheetField';
import { TwoWheels } from './TwoWheels';

const toItem = (value: number) => ({ label: String(value), value: String(value) });
const numbers = (count: number, first = 0, step = 1) =>
  Array.from({ length: count }, (_, place) => toItem(first + place * step));

/** "1,5" from "1.50" */
export const amountText = (quantity: string): string => formatDecimal(Number(quantity));

interface DecimalPickerFieldProps extends SheetFieldProps, WheelSheetLabels {
  /** With a point */
  value: string;
  min?: number;
  max?: number;
  decimalStep?: number;
  onChange: (quantity: string) => void;
  accessibilityLabelContainerInt?: string;
  testIDContainerInt?: string;
  testIDPickerInt?: string;
  accessibilityLabelContainerFrac?: string;
  testIDContainerFrac?: string;
  testIDPickerFrac?: string;
}

/** What the wheels show of a quantity; of none, one. */
function partsOf(quantity: string): [whole: string, hundredths: string] {
  const amount = Math.round((Number(quantity) || 1) * 100);
  return [String(Math.floor(amount / 100)), String(amount % 100)];
}

function Amount(props: DecimalPickerFieldProps & { title: string; close: () => void }) {
  const { title, value, min = 1, max = 50, decimalStep = 0.25, close, onChange } = props;
  const first = Math.floor(min);
  const [[whole, fraction], setParts] = useState(() => partsOf(value));
  const quantity = `${whole}.${fraction}`;
  return (
    <WheelSheet
      title={title}
      accessibilityLabelTitle={props.accessibilityLabelTitle}
      testIDTitle={props.testIDTitle}
      accessibilityLabelButton={props.accessibilityLabelButton}
      testIDButton={props.testIDButton}
      disabled={Number(quantity) < min}
      close={close}
      onConfirm={() => onChange(quantity)}
    >
      <TwoWheels
        sign=","
        wheels={[
          {
            items: numbers(Math.floor(max - first), first),
            value: whole,
            accessibilityLabelContainer:
              props.accessibilityLabelContainerInt ?? 'selecione intervalo dose inteira',
            testIDContainer: props.testIDContainerInt ?? 'label_Int',
            testIDPicker: props.testIDPickerInt ?? 'btn_Int',
            onChange: next => setParts(([, held]) => [next, held]),
          },
          {
            items: numbers(Math.floor(1 / decimalStep), 0, decimalStep * 100),
            value: fraction,
            accessibilityLabelContainer:
              props.accessibilityLabelContainerFrac ?? 'selecione intervalo dose fracionado',
            testIDContainer: props.testIDContainerFrac ?? 'label_Frac',
            testIDPicker: props.testIDPickerFrac ?? 'btn_Frac',
            onChange: next => setParts(([held]) => [held, next]),
          },
        ]}
      />
    </WheelSheet>
  );
}

/** Asks how much is taken, in quarters. */
export const DecimalPickerField = (props: DecimalPickerFieldProps) => (
  <SheetField {...props} value={props.value && amountText(props.value)}>
    {(close, title) => <Amount {...props} title={title} close={close} />}
  </SheetField>
);
