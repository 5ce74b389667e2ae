import { navigate, navigationRef } from '../../core/navigation';
import type { FraudInfo } from '../../core/protectedRequest';
import type { TrustOutcomes } from '../../pin/pinVerdict';
import { useSecAuth } from '../../providers/SecAuthProvider';
import type { ScreenProps } from '../../routes/family';
import { pictures } from './pictures';

/** Where the member goes when the programme doesn't trust a request of this screen's. */
export function usePINSafety({
  route,
  navigation,
}: Pick<ScreenProps<object | undefined>, 'route' | 'navigation'>) {
  const { logout } = useSecAuth();

  /** Whether the member still waits for an answer, here or where they type the code. */
  const isInFront = () => navigation.isFocused() || navigationRef.getCurrentRoute()?.name === 'Mfa';

  const askForCode = (fraudInfo: FraudInfo) => {
    if (isInFront()) navigate('Mfa', { fraudInfo, screenToGoBack: route.name, updateMemberData: false });
  };
  const outcomes: TrustOutcomes = {
    onIncreaseAuth: askForCode,
    onOtpBlocked: askForCode,
    onFraud() {
      void logout();
      navigate('FraudError', { customImage: pictures.Failed });
    },
  };
  return { isInFront, outcomes };
}
