/*
 * Shows the doses of a day and lets the customer change them, either spread evenly from the first
 * hour or at hours chosen one by one. The form belongs to the parent: each change builds a new
 * list for the chosen type and goes out through "onChange". The two types have a list each, so
 * switching between them loses neither. In the even spread, the number of doses and the first hour
 * settle all the other hours.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Rows } from '@zq-bc/ports';
import type { ReminderOption, Schedule } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { DecimalPickerField } from '../components/DecimalPickerField';
import { HourPickerField } from '../components/HourPickerField';
import { PickerField } from '../components/PickerField';
import { RadioButton } from '../components/RadioButton';
import { type FormProps, type IntervalType, isTimeTaken, spread } from './reminderForm';

interface DoseRowProps {
  dose: Schedule;
  /** Its place, from 0 */
  position: number;
  /** The hours lie evenly over the day. */
  isSpread: boolean;
  /** Another dose has the same hour. */
  isTaken: boolean;
  onChange: (change: Partial<Schedule>) => void;
  onRemove?: () => void;
}

/**
 * In an even spread only the first hour can be changed, since the others follow from it. The
 * amount can be changed in each row.
 */
const DoseRow = ({ dose, position, isSpread, isTaken, onChange, onRemove }: DoseRowProps) => (
  <View>
    <View style={styles.row}>
      <View style={styles.field}>
        <HourPickerField
          label={`Horário ${position + 1}`}
          title="Horário"
          accessibilityLabelOpener={isSpread || dose.time ? undefined : `inserir horário ${position + 1}`}
          testIDOpener="field_horario"
          minuteStep={1}
          value={dose.time}
          disabled={isSpread && position > 0}
          error={isTaken}
          helperText={isTaken ? 'Você já escolheu este horário.' : undefined}
          onChange={time => onChange({ time })}
        />
      </View>
      <View role="group" accessibilityLabel="inserir quantidade" testID="cbBox_qtde" style={styles.field}>
        <DecimalPickerField
          label="Quantidade"
          accessibilityLabelTitle="título, quantidade"
          testIDTitle="txt_qtde"
          min={0.25}
          max={51}
          value={dose.quantity}
          onChange={quantity => onChange({ quantity })}
        />
      </View>
    </View>
    {onRemove && (
      <View style={styles.removal}>
        <Button
          size="small"
          styleType="conversion-ghost"
          iconName="zqicon-dismiss"
          label="Remover"
          accessibilityLabel={`Remover horário ${position + 1}`}
          onPress={onRemove}
        />
      </View>
    )}
  </View>
);

/**
 * Used while the first dose has no hour yet: three doses a day then fall at 08:00, 16:00 and
 * 00:00.
 */
const FIRST_HOUR = '08:00';

interface Step1Props extends FormProps {
  fixedIntervals: readonly ReminderOption[];
}

/** When a day's doses are taken, and how much at each. */
export function ScheduleReminderStep1Form({ form, onChange, fixedIntervals }: Step1Props) {
  const { intervalType } = form;
  const isFixed = intervalType === 'fix-interval';
  // Empty until a type is chosen, so no dose rows are shown before that.
  const doses = intervalType ? form.schedules[intervalType] : [];
  // Replaces the list of the chosen type and copies the other one over as it is. Without a type it
  // does nothing.
  const setDoses = (next: Schedule[]) =>
    intervalType && onChange({ schedules: { ...form.schedules, [intervalType]: next } });

  // The picked value is the number of doses in a day, not the hours between them: "2" with a first
  // hour of 09:00 gives 09:00 and 21:00.
  const handleFrequencyIntervalChange = (interval: string) => {
    // The blank amounts become "1" in "spread", so a new interval also resets what is taken at
    // each dose. Only the first hour is kept.
    const empty = Array.from({ length: Number(interval) }, () => ({ time: '', quantity: '' }));
    setDoses(spread(doses[0]?.time || FIRST_HOUR, empty));
  };
  const handleScheduleChange = (position: number, change: Partial<Schedule>) => {
    const next = doses.map((dose, other) => (other === position ? { ...dose, ...change } : dose));
    // A new hour in an even spread moves all doses: 08:00 and 20:00 become 09:00 and 21:00 when
    // the first is set to 09:00, with their amounts unchanged. A change of the amount carries no
    // time and leaves the hours alone.
    setDoses(isFixed && change.time ? spread(change.time, next) : next);
  };
  // A dose is known by its place alone, so the later ones move up: without the second of three,
  // the third becomes "Horário 2".
  const removeScheduleByIndex = (position: number) =>
    setDoses(doses.filter((_, other) => other !== position));
  const handleIntervalTypeChange = (type: IntervalType) => onChange({ intervalType: type });
  const option = (type: IntervalType, label: string) => (
    <RadioButton
      label={label}
      value={type}
      selected={type === intervalType}
      onChange={handleIntervalTypeChange}
    />
  );
  // The first row can't be removed, so removing doesn't empty the list. An added row starts with
  // the amount "1" but no hour, which keeps "areTimesReady" false until one is picked.
  return (
    <>
      <BrandText isHeading>A que horas você toma?</BrandText>
      <Rows role="radiogroup" accessibilityLabel="A que horas você toma?">
        {option('fix-interval', 'De tantas em tantas horas')}
        {option('free-hours', 'Em horários que eu escolho')}
      </Rows>
      {isFixed && (
        <PickerField
          label="Intervalo"
          items={fixedIntervals}
          value={doses.length ? String(doses.length) : ''}
          onChange={handleFrequencyIntervalChange}
        />
      )}
      {doses.map((dose, position) => (
        <DoseRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a dose is its place in the day
          key={position}
          dose={dose}
          position={position}
          isSpread={isFixed}
          isTaken={isTimeTaken(doses, position)}
          onChange={change => handleScheduleChange(position, change)}
          onRemove={!isFixed && position > 0 ? () => removeScheduleByIndex(position) : undefined}
        />
      ))}
      {intervalType === 'free-hours' && (
        <Button
          fullWidth
          styleType="ghost"
          label="Adicionar horário"
          iconName="zqicon-plus"
          onPress={() => setDoses([...doses, { time: '', quantity: '1' }])}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  removal: { alignItems: 'flex-end' },
  field: { flex: 1 },
});
