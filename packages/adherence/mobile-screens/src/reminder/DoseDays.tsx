import { Chip } from '@zq-bc/design-system';
import { BrandText, Rows } from '@zq-bc/ports';
import type { CalendarDay, FrequencyType, ReminderOption } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { DatePickerField } from '../components/DatePickerField';
import { RadioButton } from '../components/RadioButton';
import { DayInterval } from './DayInterval';
import { type DurationType, endsBeforeStart, type FormProps } from './reminderForm';

const frequencyTypes: ReminderOption<FrequencyType>[] = [
  { value: 'RECURRENT', label: 'Todos os dias' },
  { value: 'ALTERNATED', label: 'Dias alternados' },
  { value: 'CUSTOM', label: 'Dias da semana' },
];

const durationTypes: ReminderOption<DurationType>[] = [
  { value: 'CONTINUOUS', label: 'Sem data de término (uso contínuo)' },
  { value: 'DEFINED', label: 'Início e fim definidos' },
];

export interface DoseDaysProps extends FormProps {
  weekDayOptions: readonly ReminderOption[];
  /** The day of the next dose, if there is one left. */
  nextDay?: CalendarDay;
}

function WeekDays({ form: { weekDays }, onChange, weekDayOptions }: DoseDaysProps) {
  const handleSelectWeekDay = (day: string) =>
    onChange({
      weekDays: weekDays.includes(day) ? weekDays.filter(other => other !== day) : [...weekDays, day],
    });
  return (
    <>
      <BrandText isStrong>Escolha quando o medicamento deve ser tomado</BrandText>
      <View style={styles.chips}>
        {weekDayOptions.map(({ value, label }) => (
          <Chip
            key={value}
            label={label}
            selected={weekDays.includes(value)}
            onPress={() => handleSelectWeekDay(value)}
          />
        ))}
      </View>
    </>
  );
}

function Dates({ form, onChange }: FormProps) {
  const isWrong = endsBeforeStart(form);
  return (
    <>
      <DatePickerField
        label="Data do início do tratamento"
        value={form.startDate}
        onChange={startDate => onChange({ startDate })}
      />
      <DatePickerField
        label="Data do fim do tratamento"
        value={form.endDate}
        minDay={form.startDate}
        error={isWrong}
        helperText={isWrong ? 'O tratamento não pode terminar antes de começar.' : undefined}
        onChange={endDate => onChange({ endDate })}
      />
    </>
  );
}

/** On which days a medicine is taken, and for how long. */
export function DoseDays(props: DoseDaysProps) {
  const { form, onChange } = props;
  return (
    <>
      <BrandText isHeading>Em quais dias?</BrandText>
      <Rows role="radiogroup" accessibilityLabel="Em quais dias?">
        {frequencyTypes.map(({ value, label }) => (
          <RadioButton
            key={value}
            label={label}
            value={value}
            selected={value === form.frequencyType}
            onChange={frequencyType => onChange({ frequencyType })}
          />
        ))}
      </Rows>
      {form.frequencyType === 'ALTERNATED' && (
        <DayInterval
          days={form.frequency}
          nextDay={props.nextDay}
          onChange={frequency => onChange({ frequency })}
        />
      )}
      {form.frequencyType === 'CUSTOM' && <WeekDays {...props} />}
      <BrandText isHeading>Por quanto tempo?</BrandText>
      <Rows role="radiogroup" accessibilityLabel="Por quanto tempo?">
        {durationTypes.map(({ value, label }) => (
          <RadioButton
            key={value}
            label={label}
            value={value}
            selected={value === form.durationType}
            onChange={durationType => onChange({ durationType })}
          />
        ))}
      </Rows>
      {form.durationType === 'DEFINED' && <Dates {...props} />}
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
