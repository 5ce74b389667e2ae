import { Container } from '~/app/core/container';
import type { PageParams, PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { ReminderSubject } from '../state/AdherenceState';
import { codeOfRepetition } from '../state/repetitions';
import { leaveReminder, ReminderFlow } from './ReminderFlow';
import { emptyForm, type ReminderForm, settle } from './reminderForm';

/** Saves when to buy again too, if the customer wants to be reminded of it. */
async function registerReminder(form: ReminderForm, subject: ReminderSubject): Promise<void> {
  const programme = Container.get(AdherenceProvider);
  const { member_medication_id, care } = subject;
  const request = { ...settle(form), member_medication_id, care };
  if (form.hasRebuy) {
    const rebuy = {
      repurchase_date: request.dateSendReminderRebuy,
      repurchase_frequency_type: codeOfRepetition(request.reminderRebuyRepetition),
      cpf: Container.get(UserProvider).state.user?.cpf ?? '',
    };
    await programme.registerRepurchase(rebuy, member_medication_id);
  }
  await programme.RegisterReminder(request);
}

/** Sets when a medicine is taken, and reminds of it. */
export function ScheduleReminder({ route: { params } }: PageProps<PageParams<'ScheduleReminder'>>) {
  const loading = useContainer(AdherenceProvider, state => state.loadingRegisterReminder);
  return (
    <ReminderFlow
      medication={params?.data.medication}
      start={emptyForm}
      loading={loading}
      handleRegisterReminder={form => params && void registerReminder(form, params.data)}
      onClose={leaveReminder}
    />
  );
}
