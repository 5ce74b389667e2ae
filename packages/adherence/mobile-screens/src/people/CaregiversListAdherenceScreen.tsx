import { useControllerState, useRefInject } from '@zq-bc/ports';
import type { AdherenceEvents, CaregiverList } from '@zq-bc-adherence/business-impl/contracts';
import { PeopleScreen } from './PeopleScreen';
import { PersonItem } from './PersonItem';

/** All whom the customer has invited to look after their medicines. */
export function CaregiversListAdherenceScreen() {
  const controller = useRefInject('CaregiverAdherenceController');
  const analytics = useRefInject('AnalyticsAdherenceController');
  const navigator = useRefInject('Navigator');
  const { caregivers } = useControllerState(controller);
  const tell = (event: AdherenceEvents['CaregiverListDetails']) =>
    void analytics.getEvent('CaregiverListDetails', event)();
  const open = (caregiver: CaregiverList, event: 'SeeTreatment' | 'Info') => {
    tell(event);
    navigator.navigate('adherence/caregiver-details-adherence', { caregiver });
  };
  return (
    <PeopleScreen
      emptyText="Convide um novo cuidador!"
      load={() => controller.listAll()}
      onBack={() => tell('BackNavigate')}
    >
      {caregivers.map(caregiver => (
        <PersonItem
          key={caregiver.member_caregiver_id}
          part="Cuidador"
          name={caregiver.caregiver_name}
          cares={caregiver.cares_info}
          handlePress={() => open(caregiver, 'SeeTreatment')}
          handleInfo={() => open(caregiver, 'Info')}
        />
      ))}
    </PeopleScreen>
  );
}
