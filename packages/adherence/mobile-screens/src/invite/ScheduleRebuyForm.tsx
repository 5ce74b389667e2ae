import { addDays } from '@zq-bc/design-system';
import { BrandText, clock, useNow } from '@zq-bc/ports';
import type { CalendarDay, ReminderOption } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { DatePickerField, dayText } from '../components/DatePickerField';
import { PickerField } from '../components/PickerField';

/** When a medicine is to be bought again, as far as that is filled in. */
export interface Rebuy {
  name: string;
  date: CalendarDay;
  frequency: string;
}

interface ScheduleRebuyFormProps {
  purchaseReminderOptions: ReminderOption[];
  values: readonly Rebuy[];
  onChangeRebuyDate: (index: number, date: CalendarDay) => void;
  onChangeFrequency: (index: number, frequency: string) => void;
}

/** Asks for each medicine when and how often it is to be bought again. */
export function ScheduleRebuyForm(props: ScheduleRebuyFormProps) {
  const today = useNow(clock.today);
  return props.values.map(({ name, date, frequency }, index) => {
    const repetition = props.purchaseReminderOptions.find(({ value }) => value === frequency);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: two medicines may have one name
      <View key={index} style={styles.medicine}>
        <BrandText isHeading accessibilityLabel={`Medicamento ${name}`} testID={`rot_subtitle_${name}`}>
          {name}
        </BrandText>
        <DatePickerField
          label="Data de envio do lembrete"
          actionText="Confirmar data de envio"
          accessibilityLabel={date ? `A data do lembrete de recompra é ${dayText(date)}.` : undefined}
          testID="rot_date_lembrete"
          value={date}
          minDay={addDays(today, 1)}
          maxDay={addDays(today, 365)}
          onChange={day => props.onChangeRebuyDate(index, day)}
        />
        <PickerField
          label="Repetir"
          accessibilityLabel={repetition && `Repetir o lembrete ${repetition.label.toLowerCase()}.`}
          testID="rot_frequency_lembrete"
          items={props.purchaseReminderOptions}
          value={frequency}
          onChange={value => props.onChangeFrequency(index, value)}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({ medicine: { gap: 12 } });
