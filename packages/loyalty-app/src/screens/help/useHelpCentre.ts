import { callRightNow } from '../../core/callRightNow';
import { navigate } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { platform } from '../../platform';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useAuth } from '../../providers/AuthProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';

/** Opens a page of the help centre, such as "answers&id=19". */
export function useHelpCentre(): (page: string) => void {
  const { rightNowUrl } = useApiConfig().config;
  const { isLogged } = useAuth();
  const { partner, member } = useParams();
  const { MemberNumber } = useUser().user;
  return page => {
    const address = rightNowUrl && rightNowUrl + page;
    const number = isStandAlone() ? MemberNumber : member;
    callRightNow(address, isLogged, platform().settings.DIST, partner, number, { navigate }).catch(() => {});
  };
}
