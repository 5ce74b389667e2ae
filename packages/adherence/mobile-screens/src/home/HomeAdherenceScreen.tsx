import { Frame, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { Caregivers } from '@zq-bc-adherence/business-impl/contracts';
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { ProgrammeHeader } from '../components/Header';
import { useEvents } from '../components/useEvents';
import { useFlashed, useToldState } from '../components/useFlashMessage';
import { CaregiverList } from './CaregiverList';
import { HomeAdherenceHeader } from './HomeAdherenceHeader';
import { HomeLinks } from './HomeLinks';
import { PatientsList } from './PatientsList';
import { Treatments } from './Treatments';

const TREATMENTS = 0;
const CAREGIVERS = 1;

/** The programme's home, where each of its flows ends. */
export function HomeAdherenceScreen({ route }: ScreenProps<'adherence/home-adherence'>) {
  const controller = useRefInject('HomeAdherenceController');
  const navigation = useRefInject('ScreenNavHook');
  const closePage = navigation.useClosePage();
  const [state, flashMessage] = useToldState(controller);
  const ofPatients = useFlashed(state.statePatients);
  const send = useEvents('Home');
  const scroller = useRef<ScrollViewInstance>(null);

  const wanted = route.params.canShowCaregiverTab ? CAREGIVERS : TREATMENTS;
  const [activeTab, setActiveTab] = useState(wanted);
  // A flow that ends here says which tab it belongs to.
  const [opened, setOpened] = useState(route.params);
  if (opened !== route.params) {
    setOpened(route.params);
    setActiveTab(wanted);
  }

  const [username, setUsername] = useState('');
  const [canLeave, setCanLeave] = useState(false);
  const [caregivers, setCaregivers] = useState<Caregivers>();
  const [attempt, setAttempt] = useState(1);

  navigation.useFocusEffect(() => {
    let isCurrent = true;
    const setUp = async () => {
      const [showsOptOut, name] = await Promise.all([
        controller.shouldShowOptOut(),
        controller.getUsername(),
      ]);
      if (!isCurrent) return;
      setCanLeave(showsOptOut);
      setUsername(name);
      if (activeTab === TREATMENTS) await controller.loadTratmentList();
      else {
        const found = await controller.loadCaregivers();
        if (!isCurrent) return;
        if (found) setCaregivers(found);
      }
      if (isCurrent) await controller.loadPatientsList();
    };
    void setUp();
    return () => {
      isCurrent = false;
    };
  }, [activeTab, attempt]);

  navigation.useVisitEffect(
    () => scroller.current?.scrollTo({ y: 0, animated: false }),
    [activeTab, attempt],
  );

  const goBack = () => {
    send('BackNavigate');
    closePage();
  };
  const changeTab = (tab: number) => {
    send('TabBarClick', tab === CAREGIVERS ? 'cuidadores' : 'tratamentos');
    setActiveTab(tab);
  };
  const retry = () => setAttempt(attempt + 1);
  return (
    <Frame isWhole notice={flashMessage ?? ofPatients} header={<ProgrammeHeader onBackPress={goBack} />}>
      <ScrollView ref={scroller} contentContainerStyle={styles.content}>
        <HomeAdherenceHeader username={username} activeTab={activeTab} onChangeActiveTab={changeTab} />
        {activeTab === TREATMENTS ? (
          <>
            <Treatments {...state} onRetry={retry} />
            <PatientsList
              {...state.statePatients}
              onRetry={retry}
              goToViewAllPatients={() => {
                send('GoToAllPatients');
                controller.goToAllPatients();
              }}
            />
            <HomeLinks canLeave={canLeave} />
          </>
        ) : (
          <CaregiverList
            errorMessage={state.errorMessage}
            onRetry={retry}
            data={caregivers}
            goToCaregiverDetail={caregiver => {
              send('CaregiverDetail');
              controller.goToCaregiverDetail(caregiver);
            }}
            goToViewAllCaregivers={() => {
              send('VielAllCaregivers');
              controller.goToAllCaregivers();
            }}
            goToAddCaregiver={() => {
              send('AddCaregiver');
              controller.goToAddCaregiver();
            }}
          />
        )}
      </ScrollView>
    </Frame>
  );
}

const styles = StyleSheet.create({ content: { gap: 24, padding: 16, paddingVertical: 24 } });
