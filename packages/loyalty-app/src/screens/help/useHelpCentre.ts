import { callRightNow } from '../../core/callRightNow';
import { navigate } from '../../core/navigation';
import { platform } from '../../platform';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useAuth } from '../../providers/AuthProvider';
import { useMain } from '../../providers/MainProvider';
import { useParams } from '../../providers/ParamsProvider';

/** Opens a page of the help centre, such as "answers&id=19". */
export function useHelpCentre(): (page: string) => void {
  const { rightNowUrl } = useApiConfig().config;
  const { isLogged } = useAuth();
  const { partner } = useParams();
  const { memberNumberContext: member } = useMain();
  return page => {
    const address = rightNowUrl && rightNowUrl + page;
    callRightNow(address, isLogged, platform().settings.DIST, partner, member, { navigate }).catch(() => {});
  };
}
