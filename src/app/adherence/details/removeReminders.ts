import { Container } from '~/app/core/container';
import { treatmentEvents } from '../analytics';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { AdherenceState, MemberMedication } from '../state/AdherenceState';

export const hasRebuyReminder = ({ repurchase_date, repurchase_frequency_type }: MemberMedication): boolean =>
  repurchase_date !== null || repurchase_frequency_type !== null;

/** Removes the medicine's dose reminder, and the one to buy again if there is one. The first decides how it went. */
export async function removeReminders(item: MemberMedication): Promise<AdherenceState> {
  treatmentEvents.DetailsReminder();
  const programme = Container.get(AdherenceProvider);
  const { schedule_info, member_medication_id } = item;
  if (!schedule_info) return programme.removeRepurchase(member_medication_id);
  const outcome = await programme.removeSchedule(schedule_info.id);
  if (hasRebuyReminder(item)) await programme.removeRepurchase(member_medication_id);
  return outcome;
}
