import dayjs from 'dayjs';

export type DateTimeMode = 'date' | 'time';

export interface DateTimePickerFieldProps {
  mode?: DateTimeMode;
  minDateTime?: Date;
  maxDateTime?: Date;
  onValueChange?: (date: Date) => void;
  onBlur?: () => void;
  disabled?: boolean;
  borderWidth?: number;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** The date that a form field holds, also when it came as text. */
export function toDate(value: unknown): Date | undefined {
  if (!value) return undefined;
  const date = dayjs(value as Date | string);
  return date.isValid() ? date.toDate() : undefined;
}

export const dateText = (date: Date | undefined, mode: DateTimeMode) =>
  date ? dayjs(date).format(mode === 'time' ? 'HH:mm' : 'DD/MM/YYYY') : '';
