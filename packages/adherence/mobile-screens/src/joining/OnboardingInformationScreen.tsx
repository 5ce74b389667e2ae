import { Button } from '@zq-bc/design-system';
import { Frame, messageFor, type ScreenProps, useNotice, useRefInject, useSubmission } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import { StepperHeader } from '../components/StepperHeader';
import { useEvents } from '../components/useEvents';
import { OnboardingPages } from './OnboardingPages';

/** Presents the programme, and has the customer join it. */
export function OnboardingInformationScreen({ route }: ScreenProps<'adherence/onboarding-information'>) {
  const information = useRefInject('OnboardingInformationController');
  const optin = useRefInject('OptinController');
  const home = useRefInject('HomeController');
  const send = useEvents('Onboarding');
  const [items] = useState(() => information.getItems());
  const [index, setIndex] = useState(0);
  const pages = useRef<{ show: (index: number) => void }>(null);
  const [isJoining, submit] = useSubmission();
  const [notice, setNotice] = useNotice();

  const step = index + 1;
  const isLast = step === items.length;
  const show = (next: number) => {
    setIndex(next);
    pages.current?.show(next);
  };
  const join = () =>
    optin
      .registerOptin(route.params.canNavigateToOtp ?? false)
      .catch(error => setNotice({ message: messageFor(error, 'Não foi possível entrar no + Sorvexa.') }));
  const goOn = () => {
    if (isLast) {
      void submit(join);
      send('OptIn');
    } else {
      send('NextStep', step);
      show(index + 1);
    }
  };
  const cancel = () => {
    send('CancelOnboarding', step);
    if (index === 0) home.goToHome();
    else show(index - 1);
  };
  const leave = () => {
    home.goToHome();
    send('BackOnboarding', step);
  };
  return (
    <Frame
      isWhole
      notice={notice}
      header={
        <StepperHeader
          key={step}
          isStepInTitle
          title="+ Sorvexa"
          currentStep={step}
          steps={items.length}
          accessibilityLabelTitle={`+Sorvexa, passo ${step} de ${items.length}.`}
          testIDTitle="rot_header"
          onBackPress={leave}
        />
      }
      footer={
        <>
          <Button
            fullWidth
            label={isLast ? 'Entrar no + Sorvexa' : 'Continuar'}
            accessibilityLabel={isLast ? 'Entrar no + Sorvexa' : 'Continuar.'}
            testID="rot_btn_continue"
            loading={isJoining}
            onPress={goOn}
          />
          <Button
            fullWidth
            styleType="ghost"
            label="Cancelar"
            accessibilityLabel="Cancelar."
            testID="rot_btn_cancel"
            onPress={cancel}
          />
        </>
      }
    >
      <OnboardingPages ref={pages} items={items} current={index} onIndexChange={setIndex} />
    </Frame>
  );
}
