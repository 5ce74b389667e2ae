/*
 * Shows the wheel picker and the month calendar, each inside a small component that holds the
 * selection and feeds it back or prints it.
 */
import { addDays, MonthCalendar, todayText, Wheel } from '@zq-bc/design-system';
import { useState } from 'react';
import { Text, View } from 'react-native';

/**
 * Pads to two digits, so count(24) runs from '00' to '23' and an item's index equals the number on
 * it.
 */
const count = (length: number) =>
  Array.from({ length }, (_, index) => ({ label: String(index).padStart(2, '0') }));
const hours = count(24);
const minutes = count(60);

function Clock({ recedes }: { recedes?: boolean }) {
  // Must match the initialIndex of the hours wheel, or the text below would disagree with it until
  // the first selection; at the start it reads 08:00.
  const [hour, setHour] = useState(8);
  const [minute, setMinute] = useState(0);
  const wheel = { recedes, rowHeight: recedes ? 50 : 40, style: { flex: 1 } };
  return (
    <View>
      <View style={{ flexDirection: 'row' }}>
        <Wheel {...wheel} accessibilityLabel="Horas" items={hours} initialIndex={8} onSelect={setHour} />
        <Wheel {...wheel} accessibilityLabel="Minutos" items={minutes} onSelect={setMinute} />
      </View>
      <Text>{`${hours[hour]?.label}:${minutes[minute]?.label}`}</Text>
    </View>
  );
}

/**
 * Selectable days run from today to 30 days ahead.
 */
function Month() {
  const [day, setDay] = useState('');
  const today = todayText();
  return <MonthCalendar selected={day} onSelect={setDay} minDay={today} maxDay={addDays(today, 30)} />;
}

export const dates = {
  Wheel: () => <Clock />,
  'Wheel, receding': () => <Clock recedes />,
  MonthCalendar: () => <Month />,
};
