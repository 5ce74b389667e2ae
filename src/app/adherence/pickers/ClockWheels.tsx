import { Localized } from '~/app/core/texts';
import { TwoWheels, type WheelItem } from './TwoWheels';

/** Labels have two digits, values no leading zero. */
const numbers = (count: number): WheelItem[] =>
  Array.from({ length: count }, (_, value) => ({
    label: String(value).padStart(2, '0'),
    value: String(value),
  }));
const hours = numbers(24);
const minutes = numbers(60);

export interface Clock {
  hour?: string;
  minute?: string;
}

/** "8:5" */
export const timeOf = ({ hour = '00', minute = '00' }: Clock): string => `${hour}:${minute}`;

/** Chooses a time of the day. */
export const ClockWheels = ({ onChange }: { onChange: (change: Clock) => void }) => (
  <TwoWheels
    sign=":"
    columns={[
      {
        items: hours,
        accessibilityLabel: Localized.strings.adherence.pickers.hours,
        onChange: hour => onChange({ hour }),
      },
      {
        items: minutes,
        accessibilityLabel: Localized.strings.adherence.pickers.minutes,
        onChange: minute => onChange({ minute }),
      },
    ]}
  />
);
