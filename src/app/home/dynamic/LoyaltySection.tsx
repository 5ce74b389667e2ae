import { BlackFridayProvider } from '~/app/catalogue/shared';
import { later } from '~/app/components/later';
import { useContainer } from '~/app/core/StateContainer';

const ZoltHomeBanner = later(() => import('~/app/loyalty/shared').then(module => module.ZoltHomeBanner));

/** The loyalty programme's card. */
export function LoyaltySection() {
  const isBlackFriday = useContainer(BlackFridayProvider, state => state.enable);
  return <ZoltHomeBanner isBlackFriday={isBlackFriday} />;
}
