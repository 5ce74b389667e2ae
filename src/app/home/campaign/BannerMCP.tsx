import { later } from '~/app/components/later';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';

const BannerInApp = later(() => import('./BannerInApp').then(module => module.BannerInApp));

/** Shows the campaigns meant for a customer, or for guests, over every page. */
export function BannerMCP() {
  const user = useContainer(UserProvider, state => state.user);
  // Until that is known, a customer's campaigns would begin as a guest's.
  return user !== undefined && <BannerInApp vucCode={user?.vucCode ?? undefined} />;
}
