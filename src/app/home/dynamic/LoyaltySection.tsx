import { View } from 'react-native';
import { BlackFridayProvider } from '~/app/catalogue/shared';
import { later } from '~/app/components/later';
import { useContainer } from '~/app/core/StateContainer';

export const LOYALTY_HEIGHT = 264;

const ZoltHomeBanner = later(
  () => import('~/app/loyalty/shared').then(module => module.ZoltHomeBanner),
  <View style={{ height: LOYALTY_HEIGHT }} />,
);

/** The loyalty programme's card. */
export function LoyaltySection() {
  const isBlackFriday = useContainer(BlackFridayProvider, state => state.enable);
  return <ZoltHomeBanner isBlackFriday={isBlackFriday} />;
}
