import { Shimmer } from '~/app/components/shimmer';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues } from '~/app/core/theme';
import { offerEvents } from '../offerEvents';
import { ZivoProvider } from '../state/ZivoProvider';
import { CountTile } from './CountTile';

function openList(): void {
  offerEvents.activatedListPressed();
  Navigation.navigate('ZivoActivatedListPage');
}

/** How many offers are activated, and the way to them. */
export function ZivoActivatedOffersBanner() {
  const loading = useContainer(ZivoProvider, state => state.fetch.loading);
  const count = useContainer(ZivoProvider, state => state.activatedZivo.length);
  if (loading) return <Shimmer.Box height={62} />;
  const { title } = Localized.strings.zivo.banner;
  return (
    <CountTile
      title={title}
      count={count}
      icon="icon.custom.zivoNeutralIcon"
      iconGround={hues.activeOffers}
      onPress={openList}
    />
  );
}
