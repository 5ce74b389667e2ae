import { clock } from '@zq-bc/ports';
import { findNextDose, isSamePlan } from '@zq-bc-adherence/business-impl/rules';
import { Container } from '~/app/core/container';
import { mutate, type WhenLost } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import type { AdherenceProvider } from './AdherenceProvider';
import type { MemberMedication, ReminderSubject } from './AdherenceState';
import { findMedications } from './findMedications';
import { leadHome } from './leadHome';
import { codeOfRepetition } from './repetitions';
import { type DoseChoice, type ScheduleInfo, toPlan, toScheduleInfo } from './scheduleInfo';

/** What the page of a new reminder hands over. */
export interface ReminderRequest extends DoseChoice, ReminderSubject {
  dateSendReminderRebuy: string;
  reminderRebuyRepetition: string;
  isSelectInitialDate: boolean;
  initialDate: string;
  finalDate: string;
}

interface SavedReminder extends Pick<ReminderSubject, 'medication'> {
  member_medication_id: number | string;
  scheduleId: number | string;
  schedule_info: ScheduleInfo;
}

/** The phone rings by a medicine's reminder as it was just saved. Gives whether there are doses to come. */
export async function ringBy(programme: AdherenceProvider, saved: SavedReminder): Promise<boolean> {
  const medication = String(saved.member_medication_id);
  const plan = toPlan(saved.schedule_info);
  const next = {
    medication,
    reminder: String(saved.scheduleId),
    name: saved.medication.medication_name,
    plan,
  };
  await programme.doses.change(held => held.medication === medication, next);
  return findNextDose(plan) !== undefined;
}

/** Saves a new dose reminder, once, and leads home. */
export async function saveReminder(programme: AdherenceProvider, request: ReminderRequest): Promise<void> {
  if (programme.state.loadingRegisterReminder) return;
  programme.setState({ loadingRegisterReminder: true });
  const { care, member_medication_id, medication, initialDate, finalDate } = request;
  const member_medication_info = {
    repurchase_date: request.dateSendReminderRebuy || null,
    repurchase_frequency_type: codeOfRepetition(request.reminderRebuyRepetition),
    care_id: care?.id ?? null,
  };
  const start = request.isSelectInitialDate ? initialDate : clock.todayInBrazil();
  const schedule_info = toScheduleInfo(request, start, finalDate || null);
  const data = { channel: 'APP', member_medication_id, member_medication_info, schedule_info };
  const isPageOpen = Navigation.watchTop();
  const cpf = Container.get(UserProvider).state.user?.cpf ?? '';
  const isIt = (held: MemberMedication) => held.member_medication_id === member_medication_id;
  const whenLost: WhenLost<'schedule-notification-treatment'> = async (ask, { isLost }) => {
    const schedule = isLost && (await findMedications(ask, cpf)).find(isIt)?.schedule_info;
    return schedule && isSamePlan({ ...schedule, type: schedule.schedule_type }, schedule_info)
      ? { scheduleNotificationTreatment: { schedule_info: schedule } }
      : undefined;
  };
  const answer = await mutate('schedule-notification-treatment', { data }, { whenLost });
  const saved = answer?.scheduleNotificationTreatment.schedule_info;
  const rings =
    saved &&
    (await ringBy(programme, { member_medication_id, medication, scheduleId: saved.id, schedule_info }));
  if (!saved) void programme.doses.renew();
  programme.setState({ loadingRegisterReminder: false, homeGoBack: true });
  if (!answer) return;
  programme.setState({ selectedCare: null });
  if (leadHome(programme, isPageOpen)) {
    Navigation.showOverlay('ActivateNotificationsBottomSheet', { payload: [], rings });
  }
}
