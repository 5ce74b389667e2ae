import { Frame, Loaded, useInFront, useRefInject } from '@zq-bc/ports';

/** Sends somebody who was invited on to where they go from here, and leaves no step behind. */
export function CaregiverAdherenceRedirectScreen() {
  const optin = useRefInject('OptinRepository');
  const users = useRefInject('UserRepository');
  const navigator = useRefInject('Navigator');
  const isInFront = useInFront();
  const decide = async () => {
    const user = await users.getCurrentUser();
    const isEligible = await optin.isUserEligible(user);
    const isRegistered = isEligible && (await optin.isUserRegistered(user));
    if (!isInFront()) return;
    if (!isEligible) navigator.navigate('adherence/home-adherence');
    else if (isRegistered) navigator.navigate('adherence/otp-support');
    else navigator.navigate('adherence/onboarding-information', { canNavigateToOtp: true });
    navigator.removeFromStack(['adherence/caregiver-adherence-redirect']);
  };
  return (
    <Frame>
      <Loaded load={decide} failure="Não foi possível abrir seu convite.">
        {() => null}
      </Loaded>
    </Frame>
  );
}
