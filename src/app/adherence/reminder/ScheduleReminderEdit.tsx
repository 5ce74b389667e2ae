import { seeReminder } from '@zq-bc-adherence/business-impl/rules';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { showError } from '~/app/core/messages';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { leadHome } from '../state/leadHome';
import { codeOfRepetition } from '../state/repetitions';
import { ringBy } from '../state/saveReminder';
import { toScheduleInfo } from '../state/scheduleInfo';
import type { EditParams } from './EditParams';
import { ReminderFlow } from './ReminderFlow';
import { type RemindedMedicine, readReminder, toRecord } from './readReminder';
import { formOf, type ReminderForm, settle } from './reminderForm';

/** What is to be saved of the medicine as it is `now`. */
function toVariables(form: ReminderForm, now: RemindedMedicine) {
  const settled = settle(form, true);
  const { dateSendReminderRebuy, reminderRebuyRepetition, initialDate, finalDate } = settled;
  const member_medication_info = {
    cpf: Container.get(UserProvider).state.user?.cpf ?? '',
    repurchase_date: dateSendReminderRebuy || null,
    repurchase_frequency_type: codeOfRepetition(reminderRebuyRepetition),
    care_id: now.care_info.id,
  };
  return {
    scheduleId: Number(now.schedule_info.id),
    data: { member_medication_info, schedule_info: toScheduleInfo(settled, initialDate, finalDate || null) },
  };
}

function Edit({ params }: { params: EditParams }) {
  const closePage = useClosePage();
  const [seen] = useState(() => seeReminder(toRecord(params)));
  const save = async (form: ReminderForm): Promise<ReminderForm | undefined> => {
    const isPageOpen = Navigation.watchTop();
    const programme = Container.get(AdherenceProvider);
    const now = await readReminder(params.member_medication_id);
    if (!now) return void programme.doses.renew();
    if (!seen.hasSeen(toRecord(now))) {
      seen.begin(toRecord(now));
      void programme.doses.renew();
      showError(Localized.strings.reminder.update.changed);
      return formOf(now);
    }
    const variables = toVariables(form, now);
    const { schedule_info, member_medication_info } = variables.data;
    const sent = { ...schedule_info, ...member_medication_info };
    seen.send(sent);
    const answer = await mutate('update-schedule', variables, { whenLost: 'repeat' });
    if (!answer) return void programme.doses.renew();
    seen.begin(sent);
    const rings = await ringBy(programme, { ...params, ...variables, schedule_info });
    if (leadHome(programme, isPageOpen))
      Navigation.showOverlay('UpdatedReminderNotificationBottomSheet', { payload: [], rings });
  };
  return (
    <ReminderFlow
      isEdit
      medication={params.medication}
      start={() => formOf(params)}
      handleRegisterReminder={save}
      onClose={closePage}
    />
  );
}

/** Changes when a medicine is taken. */
export function ScheduleReminderEdit({ route: { params } }: PageProps<'ScheduleReminderEdit'>) {
  return params ? <Edit params={params} /> : null;
}
