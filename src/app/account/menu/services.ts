import { AdherenceProvider } from '~/app/adherence/shared';
import { Container } from '~/app/core/container';
import { telling, toAdherence, toPage, type Way } from '~/app/core/navigation';
import { toProgramme, ZoltOneClickType, ZoltProvider } from '~/app/loyalty';
import { menuEvents } from './menuEvents';

/** Into the treatment programme, or to where the customer joins it. */
export function toTreatments(): Way {
  const { isAdherence } = Container.get(AdherenceProvider).state;
  const ofHost = isAdherence ? toPage('HomeAdherence') : toPage('OnboardingWelcome');
  return telling(
    menuEvents.adherence,
    toAdherence(programme => programme.start('more'), ofHost),
  );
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
