import { useState } from 'react';
import { SheetField, type SheetFieldProps, WheelSheet } from './SheetField';
import { TwoWheels } from './TwoWheels';

const toItem = (value: number) => ({ label: String(value), value: String(value) });
const wholes = Array.from({ length: 51 }, (_, value) => toItem(value));
const hundredths = [0, 25, 50, 75].map(toItem);

/** "1,5" from "1.50" */
export const amountText = (quantity: string): string => String(Number(quantity)).replace('.', ',');

interface DecimalPickerFieldProps extends SheetFieldProps {
  /** With a point */
  value: string;
  onChange: (quantity: string) => void;
}

/** What the wheels show of a quantity; of none, one. */
function partsOf(quantity: string): [whole: string, hundredths: string] {
  const amount = Math.round((Number(quantity) || 1) * 100);
  return [String(Math.floor(amount / 100)), String(amount % 100)];
}

function Amount(props: DecimalPickerFieldProps & { title: string; close: () => void }) {
  const { title, value, close, onChange } = props;
  const [[whole, fraction], setParts] = useState(() => partsOf(value));
  const quantity = `${whole}.${fraction}`;
  return (
    <WheelSheet
      title={title}
      disabled={Number(quantity) === 0}
      close={close}
      onConfirm={() => onChange(quantity)}
    >
      <TwoWheels
        sign=","
        wheels={[
          {
            items: wholes,
            value: whole,
            accessibilityLabel: 'selecione intervalo dose inteira',
            testID: 'label_Int',
            rowTestID: 'btn_Int',
            onChange: next => setParts(([, held]) => [next, held]),
          },
          {
            items: hundredths,
            value: fraction,
            accessibilityLabel: 'selecione intervalo dose fracionado',
            testID: 'label_Frac',
            rowTestID: 'btn_Frac',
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
