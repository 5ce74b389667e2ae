import { addDays, Button, MonthCalendar } from '@zq-bc/design-system';
import { clock, useNow } from '@zq-bc/ports';
import type { CalendarDay } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { Sheet } from './Sheet';
import { SheetField, type SheetFieldProps } from './SheetField';

interface DatePickerFieldProps extends SheetFieldProps {
  /** Empty while no day is chosen. */
  value: CalendarDay;
  minDay?: CalendarDay;
  maxDay?: CalendarDay;
  /** Of the button that takes the day over. */
  actionText?: string;
  onChange: (day: CalendarDay) => void;
}

function Month(props: DatePickerFieldProps & { title: string; close: () => void }) {
  const { title, value, minDay, maxDay, actionText = 'Confirmar', close, onChange } = props;
  const [chosen, choose] = useState(value);
  const tomorrow = useNow(() => addDays(clock.today(), 1));
  const first = minDay && minDay > tomorrow ? minDay : tomorrow;
  const selected = chosen || (maxDay && maxDay < first ? maxDay : first);
  const confirm = () => {
    onChange(selected);
    close();
  };
  return (
    <Sheet title={title} onClose={close}>
      <MonthCalendar selected={selected} minDay={minDay} maxDay={maxDay} onSelect={choose} />
      <Button fullWidth label={actionText} onPress={confirm} />
    </Sheet>
  );
}

/** "10/05/2024" */
export const dayText = (day: CalendarDay): string => day.split('-').reverse().join('/');

/** Asks for a day. */
export const DatePickerField = (props: DatePickerFieldProps) => (
  <SheetField leadingIcon="zqicon-calendar-month" {...props} value={dayText(props.value)}>
    {(close, title) => <Month {...props} title={title} close={close} />}
  </SheetField>
);
