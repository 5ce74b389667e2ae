import { Frame, useRefInject } from '@zq-bc/ports';
import { ProgrammeHeader } from '../components/Header';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';
import { TreatmentItem } from './TreatmentItem';
import { TreatmentPages } from './TreatmentPages';
import { TreatmentsHeader } from './TreatmentsHeader';

/** All treatments of the customer, with the ways to change them. */
export function TreatmentListAdherenceScreen() {
  const controller = useRefInject('TreatmentListAdherenceController');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const [state, flashMessage] = useToldState(controller);
  const send = useEvents('TreatmentList');
  const goBack = () => {
    send('BackNavigate');
    closePage();
  };
  return (
    <Frame isWhole notice={flashMessage} header={<ProgrammeHeader onBackPress={goBack} />}>
      <TreatmentPages
        state={state}
        header={<TreatmentsHeader isMain total={state.treatments.total_member_medication} />}
      >
        {item => (
          <TreatmentItem
            treatment={item}
            handlePress={(treatment, medication) => {
              send('TreatmentDetail');
              controller.goToTreatmentDetail(treatment, medication);
            }}
            handlePressRegister={id => {
              send('AddMedication');
              controller.goToAddMedication(id);
            }}
            goToReminderRegister={(id, medication) => controller.goToReminderRegister(id, medication)}
          />
        )}
      </TreatmentPages>
    </Frame>
  );
}
