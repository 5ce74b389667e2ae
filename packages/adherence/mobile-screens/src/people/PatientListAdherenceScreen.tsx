import { useControllerState, useRefInject } from '@zq-bc/ports';
import type { CaregiverMember } from '@zq-bc-adherence/business-impl/contracts';
import { PeopleScreen } from './PeopleScreen';
import { PersonItem } from './PersonItem';

/** All whose medicines the customer looks after. */
export function PatientListAdherenceScreen() {
  const controller = useRefInject('CaregiverAdherenceController');
  const analytics = useRefInject('AnalyticsAdherenceController');
  const navigator = useRefInject('Navigator');
  const { members } = useControllerState(controller);
  const open = (patient: CaregiverMember) =>
    navigator.navigate('adherence/patient-details-adherence', { patient });
  const openInfo = (patient: CaregiverMember) => {
    void analytics.getEvent('PatientList', 'Info')();
    open(patient);
  };
  return (
    <PeopleScreen
      title="Pessoas que apoio"
      emptyText="Não há apoio cadastrado."
      load={() => controller.listCaregiverMembers()}
      onBack={() => void analytics.getEvent('PatientList', 'BackNavigate')()}
    >
      {members.map(member => (
        <PersonItem
          key={member.member_caregiver_id}
          part="Paciente"
          name={member.member_name}
          cares={member.cares_info}
          handlePress={() => open(member)}
          handleInfo={() => openInfo(member)}
        />
      ))}
    </PeopleScreen>
  );
}
