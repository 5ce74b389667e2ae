import { useState } from 'react';
import { SheetField, type SheetFieldProps, WheelSheet } from './SheetField';
import { TwoWheels } from './TwoWheels';

const numbers = (count: number) =>
  Array.from({ length: count }, (_, number) => {
    const value = String(number).padStart(2, '0');
    return { label: value, value };
  });
const hours = numbers(24);
const minutes = numbers(60);

interface HourPickerFieldProps extends SheetFieldProps {
  /** "HH:MM" */
  value: string;
  onChange: (time: string) => void;
}

function Clock({
  title,
  value,
  close,
  onChange,
}: HourPickerFieldProps & { title: string; close: () => void }) {
  const [[hour = '00', minute = '00'], setClock] = useState(() => (value || '00:00').split(':'));
  return (
    <WheelSheet title={title} close={close} onConfirm={() => onChange(`${hour}:${minute}`)}>
      <TwoWheels
        sign=":"
        wheels={[
          {
            items: hours,
            value: hour,
            accessibilityLabel: 'selecione intervalo horas',
            testID: 'label_selHora',
            rowTestID: 'btn_hora',
            onChange: next => setClock(([, held = '00']) => [next, held]),
          },
          {
            items: minutes,
            value: minute,
            accessibilityLabel: 'selecione intervalo minutos',
            testID: 'label_selMin',
            rowTestID: 'btn_min',
            onChange: next => setClock(([held = '00']) => [held, next]),
          },
        ]}
      />
    </WheelSheet>
  );
}

/** Asks for a time of the day. */
export const HourPickerField = (props: HourPickerFieldProps) => (
  <SheetField leadingIcon="zqicon-clock" {...props}>
    {(close, title) => <Clock {...props} title={title} close={close} />}
  </SheetField>
);
