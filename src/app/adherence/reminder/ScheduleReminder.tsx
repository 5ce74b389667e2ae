import { Container } from '~/app/core/container';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { ReminderSubject } from '../state/AdherenceState';
import { codeOfRepetition } from '../state/repetitions';
import { saveReminder } from '../state/saveReminder';
import { leaveReminder, ReminderFlow } from './ReminderFlow';
import { emptyForm, type ReminderForm, settle } from './reminderForm';

/** Saves when to buy again too, if the customer wants to be reminded of it. */
async function registerReminder(form: ReminderForm, subject: ReminderSubject): Promise<undefined> {
  const programme = Container.get(AdherenceProvider);
  const request = { ...settle(form), ...subject };
  if (form.hasRebuy) {
    const rebuy = {
      repurchase_date: request.dateSendReminderRebuy,
      repurchase_frequency_type: codeOfRepetition(request.reminderRebuyRepetition),
      cpf: Container.get(UserProvider).state.user?.cpf ?? '',
    };
    await programme.registerRepurchase(rebuy, subject.member_medication_id);
  }
  await saveReminder(programme, request);
}

/** Sets when a medicine is taken, and reminds of it. */
export function ScheduleReminder({ route: { params } }: PageProps<'ScheduleReminder'>) {
  return (
    <ReminderFlow
      medication={params?.data.medication}
      start={emptyForm}
      handleRegisterReminder={async form => params && registerReminder(form, params.data)}
      onClose={leaveReminder}
    />
  );
}
