/*
 * Adds the reminder to buy again below the choice of days. Both parts work on the same form and
 * report through the same "onChange"; the date and the repetition are asked for only while the
 * switch is on.
 */
import { ListItem } from '@zq-bc/design-system';
import { clock, Rows, useNow } from '@zq-bc/ports';
import type { ReminderOption } from '@zq-bc-adherence/business-impl/contracts';
import { DatePickerField } from '../components/DatePickerField';
import { PickerField } from '../components/PickerField';
import { DoseDays, type DoseDaysProps } from './DoseDays';

interface Step2Props extends DoseDaysProps {
  repetitions: readonly ReminderOption[];
}

/** On which days a medicine is taken, for how long, and when to be reminded to buy it again. */
export function ScheduleReminderStep2Form({ repetitions, ...props }: Step2Props) {
  const { form, onChange } = props;
  // Read through "useNow", so the earliest day on offer moves on when midnight passes with the
  // screen open.
  const today = useNow(clock.today);
  // Changes one field only, so a date and repetition already chosen are back when it is switched
  // on again. The fields changed in this part have "purchase" in their names, by which
  // "changeDays" knows to leave the start date alone; a new one needs it too.
  const toggle = () => onChange({ hasPurchaseReminder: !form.hasPurchaseReminder });
  return (
    <>
      <DoseDays {...props} />
      <Rows>
        <ListItem
          label="Lembrar de comprar mais"
          switchProps={{ enabled: form.hasPurchaseReminder, onChange: toggle }}
          onPress={toggle}
        />
      </Rows>
      {form.hasPurchaseReminder && (
        <>
          <DatePickerField
            label="Data do aviso"
            minDay={today}
            value={form.purchaseReminderDate}
            onChange={purchaseReminderDate => onChange({ purchaseReminderDate })}
          />
          <PickerField
            label="Repetição"
            items={repetitions}
            value={form.purchaseReminderFrequency}
            onChange={purchaseReminderFrequency => onChange({ purchaseReminderFrequency })}
          />
        </>
      )}
    </>
  );
}
