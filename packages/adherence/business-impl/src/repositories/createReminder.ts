import { isLost } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import { isSamePlan } from '../doses/isSamePlan';
import type { Operations } from '../endpoints';
import type { Medication, Reminder, Treatment } from '../model';
import { orNone } from './errors';
import { toRepurchase, toScheduleInfo } from './toScheduleInfo';

interface NewReminder {
  /** What the medicine is taken for. */
  treatmentId?: string;
  medicationId: string;
  reminder: Reminder;
  user: Pick<User, 'cpf'>;
}

/** Gives the id of the saved reminder. `getTreatments` tells whether it was saved when the answer gets lost. */
export async function createReminder(
  operations: Operations,
  key: 'ReminderRepository.create' | 'TreatmentRepository.saveReminder',
  getTreatments: (cpf: string) => Promise<Treatment[]>,
  { treatmentId, medicationId, reminder, user }: NewReminder,
): Promise<string> {
  const data = {
    channel: 'APP',
    member_medication_id: medicationId,
    member_medication_info: { ...toRepurchase(reminder), care_id: treatmentId },
    schedule_info: toScheduleInfo(reminder),
  };
  const isIt = ({ id }: Medication) => id === medicationId;
  const answer = await operations.change(key, { data }, async failure => {
    if (!isLost(failure)) return undefined;
    const treatments = await orNone(getTreatments(user.cpf));
    const held = treatments.flatMap(({ medications }) => medications).find(isIt)?.reminder;
    return held?.id && isSamePlan(toScheduleInfo(held), data.schedule_info)
      ? { scheduleNotificationTreatment: { schedule_info: { id: Number(held.id) } } }
      : undefined;
  });
  return String(answer.scheduleNotificationTreatment.schedule_info.id);
}
