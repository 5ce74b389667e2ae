import { useAuth } from '../providers/AuthProvider';
import { useUser } from '../providers/UserProvider';
import { useSelector } from '../store/store';
import { isPinOffered } from './useHasPin';

/** Whether the member is offered a PIN at all. */
export function usePinConfig() {
  const { isLogged } = useAuth();
  const { OriginPartner_c } = useUser().user;
  const { pin4digits } = useSelector(state => state.configFeatureReducer.configFeature);
  return { featureToggle: isLogged === true && isPinOffered(pin4digits, OriginPartner_c) };
}
