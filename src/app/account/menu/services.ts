import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { ZoltOneClickType, ZoltProvider } from '~/app/loyalty';
import { AdherenceProvider } from '~/app/reminders';
import { menuEvents } from './menuEvents';
import { isOn, prefer, telling, toPackage, toPage, type Way } from './ways';

/** To the club's member area, or to what it offers. It has to ask the back end first, which may fail. */
export const toClub = (): Way =>
  toPackage('OnboardingPrimeController', club => {
    club.onStart().catch(({ message }: Error) => {
      FlashMessageService.show({ type: FlashMessageType.Error, message });
    });
  });

export function toAdherence(): Way {
  const { isAdherence } = Container.get(AdherenceProvider).state;
  const way = prefer(
    isOn('enable_micro_adherence'),
    toPackage('AdherenceController', programme => programme.start('more')),
    toPage(isAdherence ? 'HomeAdherence' : 'OnboardingWelcome'),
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

export function toLoyalty(): Way {
  const way = prefer(
    isOn('enable_micro_4x_zolt'),
    toPackage('GetStatusFlagController', programme => programme.navigateToLoyalty()),
    toPage('OneClickPage'),
  );
  return telling(tellLoyaltyStanding, way);
}

export function toCoupons(): Way {
  const ofPackage = toPackage('CouponController', coupons => {
    coupons.start('more');
    toPackage('CouponNavigationController', controller => {
      controller.navigationCallback((route, params) => Navigation.navigate({ name: route, params }));
    })?.();
  });
  return telling(menuEvents.coupons, prefer(isOn('enable_micro_coupon'), ofPackage, toPage('Meus Cupons')));
}
