import { useState } from 'react';
import { SheetField, type SheetFieldProps, WheelSheet, type WheelSheetLabels } from './SheetField';
import { TwoWheels } from './TwoWheels';

const numbers = (count: number, step = 1) =>
  Array.from({ length: Math.floor(count / step) }, (_, place) => {
    const value = String(place * step).padStart(2, '0');
    return { label: value, value };
  });
const hours = numbers(24);

interface HourPickerFieldProps
  extends SheetFieldProps,
    Pick<WheelSheetLabels, 'accessibilityLabelButton' | 'testIDButton'> {
  /** "HH:MM" */
  value: string;
  minuteStep?: number;
  onChange: (time: string) => void;
  accessibilityLabelContainerHour?: string;
  testIDContainerHour?: string;
  testIDPickerHour?: string;
  accessibilityLabelContainerMinute?: string;
  testIDContainerMinute?: string;
  testIDPickerMinute?: string;
  /** The field's own */
  accessibilityLabelOpener?: string;
  testIDOpener?: string;
}

function Clock(props: HourPickerFieldProps & { title: string; close: () => void }) {
  const { title, value, minuteStep = 5, close, onChange } = props;
  const [[hour = '00', minute = '00'], setClock] = useState(() => (value || '00:00').split(':'));
  return (
    <WheelSheet
      title={title}
      accessibilityLabelTitle="título, horário"
      testIDTitle="txt_horário"
      accessibilityLabelButton={props.accessibilityLabelButton}
      testIDButton={props.testIDButton}
      close={close}
      onConfirm={() => onChange(`${hour}:${minute}`)}
    >
      <TwoWheels
        sign=":"
        wheels={[
          {
            items: hours,
            value: hour,
            accessibilityLabelContainer: props.accessibilityLabelContainerHour ?? 'selecione intervalo horas',
            testIDContainer: props.testIDContainerHour ?? 'label_selHora',
            testIDPicker: props.testIDPickerHour ?? 'btn_hora',
            onChange: next => setClock(([, held = '00']) => [next, held]),
          },
          {
            items: numbers(60, minuteStep),
            value: minute,
            accessibilityLabelContainer:
              props.accessibilityLabelContainerMinute ?? 'selecione intervalo minutos',
            testIDContainer: props.testIDContainerMinute ?? 'label_selMin',
            testIDPicker: props.testIDPickerMinute ?? 'btn_min',
            onChange: next => setClock(([held = '00']) => [held, next]),
          },
        ]}
      />
    </WheelSheet>
  );
}

/** Asks for a time of the day. */
export const HourPickerField = (props: HourPickerFieldProps) => (
  <SheetField
    leadingIcon="zqicon-clock"
    accessibilityLabel={props.accessibilityLabelOpener}
    testID={props.testIDOpener}
    {...props}
  >
    {(close, title) => <Clock {...props} title={title} close={close} />}
  </SheetField>
);
