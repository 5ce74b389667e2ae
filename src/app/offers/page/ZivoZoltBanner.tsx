import { useEffect } from 'react';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues } from '~/app/core/theme';
import { ZoltProvider } from '~/app/loyalty';
import { offerEvents } from '../offerEvents';
import { CountTile } from './CountTile';
import { openProgramme } from './openProgramme';

const NOTHING = '00';

const open = () => openProgramme(Container.get(ZoltProvider).state.statusOneClick);

/** The customer's points, and the way to the programme. */
export function ZivoZoltBanner() {
  const zolt = Container.get(ZoltProvider);
  const { balance, loadingBanner, zoltError } = useContainer(ZoltProvider, state => state);
  const isMember = useContainer(ZoltProvider, () => zolt.isMember());
  useVisitEffect(() => void zolt.loadBanner().catch(captureException));
  useEffect(() => {
    if (zoltError) offerEvents.pointsFailed();
  }, [zoltError]);

  const { titleBalance } = Localized.strings.zolt.zivo_zolt_banner;
  const points = zoltError || !isMember || balance === '0' ? NOTHING : balance;
  return (
    <CountTile
      title={titleBalance}
      count={points}
      icon="icon.custom.zolt.countZolt"
      iconGround={hues.zolt.blue}
      loading={loadingBanner}
      onPress={open}
    />
  );
}
