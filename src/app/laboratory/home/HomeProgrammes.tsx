import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { PbmProvider } from '../PbmProvider';
import { BuyPbmComponent } from './BuyPbmComponent';
import { HomePBM } from './HomePBM';

const seeAll = () => Navigation.push('PbmListPage');

/** What the home page tells of the laboratories' programmes. */
export function HomeProgrammes() {
  const isOn = useContainer(PbmProvider, state => state.enableCardPbm);
  if (!isOn) return null;
  return (
    <>
      <BuyPbmComponent />
      <HomePBM onTap={seeAll} />
    </>
  );
}
