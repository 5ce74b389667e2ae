import { isSamePlan } from '@zq-bc-adherence/business-impl/rules';
import { useRef } from 'react';
import { Container } from '~/app/core/container';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { ReminderSubject } from '../state/AdherenceState';
import { codeOfRepetition } from '../state/repetitions';
import { saveReminder } from '../state/saveReminder';
import { type ScheduleInfo, toScheduleInfo } from '../state/scheduleInfo';
import { leaveReminder, ReminderFlow } from './ReminderFlow';
import { isReminded, readMedicine, toEditParams, toRecord } from './readReminder';
import { emptyForm, type ReminderForm, settle } from './reminderForm';

/** Saves when to buy again too, if the customer wants to be reminded of it. */
async function registerReminder(form: ReminderForm, subject: ReminderSubject): Promise<void> {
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
  const data = params?.data;
  /** One may have been saved though its answer got lost. */
  const sent = useRef<ScheduleInfo[]>([]);
  const save = async (form: ReminderForm): Promise<undefined> => {
    const isPageOpen = Navigation.watchTop();
    const found = data && (await readMedicine(String(data.member_medication_id)));
    if (!found) return;
    const { now } = found;
    if (isReminded(now) && !sent.current.some(plan => isSamePlan(toRecord(now), plan))) {
      // Another phone has set its doses meanwhile.
      void Container.get(AdherenceProvider).doses.renew();
      if (isPageOpen()) Navigation.replace('ScheduleReminderEdit', toEditParams(now));
      showError(Localized.strings.reminder.update.changed, {}, true);
      return;
    }
    sent.current.push(toScheduleInfo(form, '', null));
    await registerReminder(form, data);
  };
  return (
    <ReminderFlow
      medication={data?.medication}
      start={emptyForm}
      handleRegisterReminder={save}
      onClose={leaveReminder}
    />
  );
}
