import { AdherenceProvider } from '~/app/adherence/shared';
import { Container } from '~/app/core/container';
import { prefer, telling, toPackage, toPage, type Way } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { toProgramme, ZoltOneClickType, ZoltProvider } from '~/app/loyalty';
import { menuEvents } from './menuEvents';

export function toAdherence(): Way {
  const { isAdherence } = Container.get(AdherenceProvider).state;
  const way = prefer(
    isOn('enable_micro_adherence'),
    toPackage('adherence/home-adherence', 'AdherenceController', programme => programme.start('more')),
    isAdherence ? toPage('HomeAdherence') : toPage('OnboardingWelcome'),
  );
  return telling(menuEvents.adherence, way);
}

function tellLoyaltyStanding(): void {
  const loyalty = Container.get(ZoltProvider);
  const { zoltAppFlag, statusCode, statusOneClick } = loyalty.state;
  loyalty.setState({ lastScreen: 'menu' });
  if (!zoltAppFlag) loyalty.sendAnalyticsEventsZolt('ZoltModalPage');
  else if (!statusCode) loyalty.sendAnalyticsEventsZolt('EmbeddedZolt');

  if (zoltAppFlag && statusCode) menuEvents.loyalty('concluido');
  else if (statusOneClick === ZoltOneClickType.RECEIVED) menuEvents.loyalty('recebido');
  else if (statusOneClick === ZoltOneClickType.ERROR) menuEvents.loyalty('recusado');
}

export const toLoyalty = (): Way => telling(tellLoyaltyStanding, toProgramme());
