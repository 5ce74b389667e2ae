import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ZoltOneClickType, ZoltProvider } from '~/app/loyalty';
import { CountTile } from './CountTile';
import { openProgramme } from './openProgramme';

const NOTHING = '00';

function open(): void {
  const { statusOneClick } = Container.get(ZoltProvider).state;
  if (statusOneClick === ZoltOneClickType.RECEIVED) openProgramme('zolt_oneClick_zivo_ver_status');
  else if (statusOneClick === ZoltOneClickType.ERROR) openProgramme('zolt_oneClick_zivo_negado');
  else openProgramme();
}

/** The customer's points, and the way to the programme. */
export function ZivoZoltBanner() {
  const zolt = Container.get(ZoltProvider);
  const { balance, loadingBanner, zoltError } = useContainer(ZoltProvider, state => state);
  const hasBalance = useContainer(ZoltProvider, () => zolt.hasBalance());
  useFocusEffect(useCallback(() => void zolt.loadBanner().catch(captureException), [zolt]));
  useEffect(() => {
    if (!zoltError) return;
    Container.get(AnalyticsService).sendEvent('erroZolt_zivo', {
      screenName: 'ofertas',
      eventCategory: 'fidelizacao',
      eventAction: 'retorno API',
      eventLabel: 'erroZolt_zivo_ativo',
    });
  }, [zoltError]);

  const { titleBalance } = Localized.strings.zolt.zivo_zolt_banner;
  const points = zoltError || !hasBalance || balance === '0' ? NOTHING : balance;
  return (
    <CountTile
      title={titleBalance}
      count={points}
      icon="icon.custom.zolt.countZolt"
      iconGround="#149DE1"
      loading={loadingBanner}
      onPress={open}
    />
  );
}
