import { hidePhoneNumber } from '../../core/formats';
import { useMemberEmbedded } from '../../providers/MemberEmbeddedProvider';
import { useUser } from '../../providers/UserProvider';

/** Where the code goes. Who is registering has typed the number a moment ago. */
export function useMaskedPhone(origin?: string): string {
  const { Phone_c } = useUser().user;
  const { phone } = useMemberEmbedded().memberEmbedded;
  return hidePhoneNumber(origin === 'regulation' ? phone || Phone_c : Phone_c || phone);
}
