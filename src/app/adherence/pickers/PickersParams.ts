import type { DoseRow } from '../state/scheduleInfo';

/** The place of a row: its number, or "firstIndex" for the first. */
export type RowIndex = number | 'firstIndex';

/** What the sheets of a dose reminder are opened with. */
export interface PickersParams {
  AddNewHourBottomSheet: { title: string; handleMountHours: (time: string) => void };
  PickerHoursBottomSheet: {
    title: string;
    index?: RowIndex;
    handleMountHours: (index: RowIndex, time: string) => void;
    /** Gets the whole day's rows, worked out from the chosen time. */
    setFixIntervalInputs?: (rows: DoseRow[]) => void;
    intervalOfHours?: number;
    freeHours?: boolean;
    isEdit?: boolean;
    /** What was taken at each time so far */
    doses?: readonly (string | undefined)[];
  };
  IntervalBottomSheet: {
    title: string;
    intervalValue?: string;
    handleSetInterval: (value: string) => void;
    setIntervalOfHours: (hours: number) => void;
    setFixIntervalInputs: (rows: DoseRow[]) => void;
  };
  PickQuantityBottomSheet: {
    title: string;
    index?: RowIndex;
    handleMountQuantity: (index: RowIndex, dose: number) => void;
  };
  AddMoreChipsBottomSheet: { handleCreateNewInterval: (days: string) => void; defaultValue?: string };
  PickerDateBottomSheet: {
    title: string;
    handleSelectDate: (day: string) => void;
    dateSelected?: string | Date;
    /** The start of a treatment: any day up to its end */
    isDateReminder?: boolean;
    finalDateIsSelected?: string;
    isFinalDateSelector?: boolean;
    isDateReminderSelector?: boolean;
    isInitialDateSelector?: boolean;
  };
  RebuyIntervalBottomSheet: {
    title: string;
    handleSetRebuyRepetition: (repetition: string) => void;
    defaultValue?: string;
  };
}
