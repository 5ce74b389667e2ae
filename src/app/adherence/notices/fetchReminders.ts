import type { DoseReminder } from '@zq-bc-adherence/business-impl/contracts';
import { query, type RequestFailure } from '~/app/core/graphql';
import { toPlan } from '../state/nextDoseOf';

/** The back end refuses what it is asked of who has no treatments, or none any more. */
export const saysNone = ({ graphQLErrors: [refusal] }: RequestFailure) =>
  refusal?.extensions?.exception?.status === 404;

interface Told {
  /** The dose reminders of the customer's medicines, if they can be had. */
  reminders?: DoseReminder[];
  /** Whether there was no answer, so that another try may bring one. */
  isLost?: boolean;
}

export async function fetchReminders(cpf: string): Promise<Told> {
  const answer = await query('member-medication', { cpf }, { fetchPolicy: 'no-cache', isQuiet: true });
  if (answer.error) return saysNone(answer.error) ? { reminders: [] } : { isLost: !answer.error.isRefusal };
  const reminders = answer.data.memberMedication?.member_medications_info.flatMap(
    ({ member_medication_id, medication_info, schedule_info: schedule }) =>
      schedule
        ? {
            medication: String(member_medication_id),
            reminder: String(schedule.id),
            name: medication_info.medication_name,
            plan: toPlan(schedule),
          }
        : [],
  );
  return { reminders };
}
