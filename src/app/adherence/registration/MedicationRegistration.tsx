import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { OverlayLoading } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { medicationEvents } from '../analytics';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigatorWithStepper } from '../components/TopNavigatorWithStepper';
import { useStepBack } from '../components/useStepBack';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { ChosenProduct } from '../state/AdherenceState';
import { FormAddMedication } from './FormAddMedication';
import { FormMotivationMedication } from './FormMotivationMedication';

/** Adds a medicine to the customer's treatments. */
export function MedicationRegistration({ route }: PageProps<'MedicationRegistration'>) {
  const programme = Container.get(AdherenceProvider);
  const careId = route.params?.care_id;
  const { add, steps } = Localized.strings.adherence.medicationRegistration;
  const allSteps = [
    { id: 1, title: steps.step1.name },
    { id: 2, title: steps.step2.name },
  ];
  const [step, setStep] = useState('0');
  const hasProduct = useContainer(programme, state => state.product !== null);
  const [loading, submit] = useSubmission();
  // Once the medicine is registered there is nothing left to confirm.
  const currentStep = hasProduct ? step : '0';
  const backStep = () => setStep('0');
  useStepBack(currentStep === '1', backStep);

  const nextStep = (product: ChosenProduct) => {
    programme.setState({ product });
    if (careId === undefined) setStep('1');
    else void submit(() => programme.addMedicationInExistentMotive(careId));
  };
  const close = () => {
    if (currentStep === '0') medicationEvents.closeAddMedication();
    else medicationEvents.closeAddMedication2();
    Navigation.navigate('HomeAdherence');
  };
  return (
    <AdherencePage>
      <TopNavigatorWithStepper
        title={add}
        steps={careId === undefined ? allSteps : allSteps.slice(0, 1)}
        currentStep={currentStep}
        onPressClose={close}
      />
      {currentStep === '0' ? (
        <FormAddMedication nextStep={nextStep} />
      ) : (
        <FormMotivationMedication
          backStep={backStep}
          addMedication={careID => void submit(() => programme.addMedication({ careID }))}
        />
      )}
      {currentStep === '0' && loading && <OverlayLoading />}
    </AdherencePage>
  );
}
