import type { ReminderRecord } from '@zq-bc-adherence/business-impl/rules';
import { Container } from '~/app/core/container';
import { query } from '~/app/core/graphql';
import { showError } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { saysNone } from '../notices/fetchReminders';
import type { MemberMedication } from '../state/AdherenceState';
import type { EditParams, StoredReminder } from './EditParams';

/** In the words in which it is sent. */
export function toRecord(stored: StoredReminder): ReminderRecord {
  const { schedule_info, repurchase_date, repurchase_frequency_type } = stored;
  return {
    ...schedule_info,
    type: schedule_info.schedule_type,
    // A gap
    schedule_times_info: schedule_info.schedule_times_info ?? [],
    repurchase_date,
    repurchase_frequency_type,
  };
}

export type RemindedMedicine = MemberMedication & StoredReminder;

export const isReminded = (medicine?: MemberMedication): medicine is RemindedMedicine =>
  Boolean(medicine?.schedule_info);

export const toEditParams = (medicine: RemindedMedicine): EditParams => {
  const { schedule_info, member_medication_id, medication_info: medication, care_info: care } = medicine;
  const { repurchase_date, repurchase_frequency_type } = medicine;
  return {
    medication,
    schedule_info,
    care,
    member_medication_id: String(member_medication_id),
    repurchase_date,
    repurchase_frequency_type,
  };
};

/** The medicine as it is `now`, if there is one; when nobody could be asked, the customer hears so. */
export async function readMedicine(id: string): Promise<{ now?: MemberMedication } | undefined> {
  const cpf = Container.get(UserProvider).state.user?.cpf ?? '';
  const answer = await query('member-medication', { cpf }, { fetchPolicy: 'no-cache', isQuiet: true });
  if (answer.error && !saysNone(answer.error)) {
    // Who has to log in first hears that.
    if (!answer.error.isForNobody) showError(answer.error.message);
    return undefined;
  }
  const medicines = answer.error ? [] : answer.data.memberMedication?.member_medications_info;
  return { now: medicines?.find(({ member_medication_id }) => String(member_medication_id) === id) };
}

/** The same for one with a reminder; where there is none, the customer hears that, too. */
export async function readReminder(id: string): Promise<RemindedMedicine | undefined> {
  const found = await readMedicine(id);
  if (isReminded(found?.now)) return found.now;
  if (found) showError(Localized.strings.reminder.update.gone);
  return undefined;
}
