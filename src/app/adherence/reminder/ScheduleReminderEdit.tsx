import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { leadHome } from '../state/leadHome';
import { codeOfRepetition } from '../state/repetitions';
import { ringBy } from '../state/saveReminder';
import { toScheduleInfo } from '../state/scheduleInfo';
import type { EditParams } from './EditParams';
import { ReminderFlow } from './ReminderFlow';
import { formOf, type ReminderForm, settle } from './reminderForm';

function toVariables(form: ReminderForm, { schedule_info, care }: EditParams) {
  const settled = settle(form, true);
  const { dateSendReminderRebuy, reminderRebuyRepetition, initialDate, finalDate } = settled;
  const member_medication_info = {
    cpf: Container.get(UserProvider).state.user?.cpf ?? '',
    repurchase_date: dateSendReminderRebuy || null,
    repurchase_frequency_type: codeOfRepetition(reminderRebuyRepetition),
    care_id: care.id,
  };
  return {
    scheduleId: Number(schedule_info.id),
    data: { member_medication_info, schedule_info: toScheduleInfo(settled, initialDate, finalDate || null) },
  };
}

function Edit({ params }: { params: EditParams }) {
  const closePage = useClosePage();
  const save = async (form: ReminderForm) => {
    const isPageOpen = Navigation.watchTop();
    const variables = toVariables(form, params);
    const answer = await mutate('update-schedule', variables, { whenLost: 'repeat' });
    const programme = Container.get(AdherenceProvider);
    if (!answer) return void programme.doses.renew();
    const { schedule_info } = variables.data;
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
