import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { systemAlert } from '~/platform/systemAlert';
import { RadioSelectOption } from '../components/RadioSelectOption';
import { TextFieldWithoutKeyboard } from '../components/TextFieldWithoutKeyboard';
import { toClock } from '../pickers/dayOfDoses';
import type { RowIndex } from '../pickers/PickersParams';
import { ScheduleIntervalOptions } from '../pickers/scheduleIntervalOptions';
import type { DoseRow } from '../state/scheduleInfo';
import { DoseFields } from './DoseFields';
import type { FormProps } from './FormProps';

type Rows = 'fixIntervalInputs' | 'inputs';

const toIndex = (position: number): RowIndex => position || 'firstIndex';
const toPosition = (index: RowIndex) => (index === 'firstIndex' ? 0 : index);

/** Sets a field of one row. */
const changeRow = (update: FormProps['update'], rows: Rows, index: RowIndex, change: Partial<DoseRow>) =>
  update(form => ({
    [rows]: form[rows].map((row, position) => (position === toPosition(index) ? { ...row, ...change } : row)),
  }));

const pickQuantity = (update: FormProps['update'], rows: Rows, position: number) => () =>
  Navigation.showOverlay('PickQuantityBottomSheet', {
    title: Localized.strings.adherence.scheduleReminder.quantity,
    index: toIndex(position),
    handleMountQuantity: (index, dose) => changeRow(update, rows, index, { dose }),
  });

/** So many hours apart: all times follow from the first. */
function FixedInterval({ form, update, isEdit }: FormProps) {
  const texts = Localized.strings.adherence.scheduleReminder;
  const { fixIntervalInputs: rows, intervalValue, intervalOfHours } = form;
  const pickInterval = () =>
    Navigation.showOverlay('IntervalBottomSheet', {
      title: texts.intervalTitle,
      intervalValue: isEdit ? intervalValue : undefined,
      handleSetInterval: value => update({ intervalValue: value }),
      setIntervalOfHours: hours => update({ intervalOfHours: hours }),
      setFixIntervalInputs: fixIntervalInputs => update({ fixIntervalInputs }),
    });
  const pickHour = (position: number) => () =>
    Navigation.showOverlay('PickerHoursBottomSheet', {
      title: texts.hour,
      index: toIndex(position),
      intervalOfHours,
      freeHours: false,
      isEdit,
      doses: isEdit ? rows.map(({ dose }) => String(dose)) : undefined,
      handleMountHours: (index, time) =>
        changeRow(update, 'fixIntervalInputs', index, { time: toClock(time) }),
      setFixIntervalInputs: fixIntervalInputs => update({ fixIntervalInputs }),
    });
  return (
    <>
      <TextFieldWithoutKeyboard
        isSelect
        label={texts.interval}
        value={ScheduleIntervalOptions.find(({ value }) => value === intervalValue)?.label ?? ''}
        onPress={pickInterval}
      />
      {rows.map((row, position) => (
        <DoseFields
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place in the day
          key={position}
          row={row}
          position={position}
          isTimeDisabled={!isEdit && position > 0}
          pickHour={isEdit && position > 0 ? undefined : pickHour(position)}
          pickQuantity={pickQuantity(update, 'fixIntervalInputs', position)}
        />
      ))}
    </>
  );
}

function FreeHours({ form, update, isEdit }: FormProps) {
  const texts = Localized.strings.adherence.scheduleReminder;
  const { inputs } = form;
  /** A new reminder has each time once. */
  const isTaken = (time: string) => {
    const isKnown = !isEdit && inputs.some(row => row.time === time);
    if (isKnown)
      systemAlert('', texts.existsHours, [{ text: Localized.strings.adherence.homeAdherence.closeLabel }]);
    return isKnown;
  };
  const handleMountFreeHours = (index: RowIndex, chosen: string) => {
    const time = toClock(chosen);
    if (!isTaken(time)) changeRow(update, 'inputs', index, { time });
  };
  const pickHour = (position: number) => () =>
    Navigation.showOverlay('PickerHoursBottomSheet', {
      title: texts.hour,
      index: toIndex(position),
      freeHours: true,
      handleMountHours: handleMountFreeHours,
    });
  const addHour = () =>
    Navigation.showOverlay('AddNewHourBottomSheet', {
      title: texts.hour,
      handleMountHours: chosen => {
        const time = toClock(chosen);
        if (!isTaken(time)) update(held => ({ inputs: [...held.inputs, { time, dose: '' }] }));
      },
    });
  const remove = (position: number) => () =>
    update(held => ({ inputs: held.inputs.filter((_, other) => other !== position) }));
  return (
    <>
      {inputs.map((row, position) => (
        <DoseFields
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place in the list
          key={position}
          row={row}
          position={position}
          pickHour={pickHour(position)}
          pickQuantity={pickQuantity(update, 'inputs', position)}
          remove={position > 0 ? remove(position) : undefined}
          hasGap={position === 0 && inputs.length > 1}
        />
      ))}
      <Button fullWidth styleType="ghost" label={texts.addHour} iconName="zqicon-plus" onPress={addHour} />
    </>
  );
}

/** The first step: when the medicine is taken, and how much of it. */
export function DoseTimes(props: FormProps) {
  const { form, update } = props;
  const { timesTitle, fixInterval, freeHours } = Localized.strings.adherence.scheduleReminder;
  const isFixed = form.typeOfInterval === 'fix-interval';
  const isFree = form.typeOfInterval === 'free-hours';
  return (
    <View role="radiogroup" accessibilityLabel={timesTitle}>
      <RadioSelectOption
        label={fixInterval}
        value="fix-interval"
        selected={isFixed}
        onTap={() => update({ typeOfInterval: 'fix-interval' })}
      />
      {isFixed && (
        <Fields>
          <FixedInterval {...props} />
        </Fields>
      )}
      <RadioSelectOption
        label={freeHours}
        value="free-hours"
        selected={isFree}
        onTap={() => update({ typeOfInterval: 'free-hours' })}
      />
      {isFree && (
        <Fields>
          <FreeHours {...props} />
        </Fields>
      )}
    </View>
  );
}

const Fields = styled(View)({ gap: 16, paddingVertical: 16 });
