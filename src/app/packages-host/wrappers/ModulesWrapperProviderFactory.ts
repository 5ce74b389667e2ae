import type { AbstractModuleWrappersProvider } from './AbstractModuleWrappersProvider';
import { AccountWrappersProvider } from './account/AccountWrappersProvider';
import { AdherenceWrappersProvider } from './adherence/AdherenceWrappersProvider';
import { BenefitsWrappersProvider } from './benefits/BenefitsWrappersProvider';
import { CarrinhoWrappersProvider } from './cart/CarrinhoWrappersProvider';
import { CartWrappersProvider } from './cart/CartWrappersProvider';
import { CatalogoWrappersProvider } from './catalogue/CatalogoWrappersProvider';
import { ContaWrappersProvider } from './consents/ContaWrappersProvider';
import { CouponWrappersProvider } from './coupons/CouponWrappersProvider';
import { DeliveryWrappersProvider } from './delivery/DeliveryWrappersProvider';
import { HelpWrappersProvider } from './help/HelpWrappersProvider';
import { HomeWrappersProvider } from './home/HomeWrappersProvider';
import { LoyaltyWrappersProvider } from './loyalty/LoyaltyWrappersProvider';
import { OfferWrappersProvider } from './offers/OfferWrappersProvider';
import { CameraFactoryProvider } from './prescriptions/CameraFactoryProvider';
import { UploadContentFactoryProvider } from './prescriptions/UploadContentFactoryProvider';
import { PrimeWrappersProvider } from './prime/PrimeWrappersProvider';
import { HealthHubWrappersProvider } from './scheduling/HealthHubWrappersProvider';
import { StoreWrappersProvider } from './stores/StoreWrappersProvider';
import { SubscriptionWrappersProvider } from './subscriptions/SubscriptionWrappersProvider';

/** Everything that the host registers for the packages, in order. */
export class ModulesWrapperProviderFactory {
  create(): AbstractModuleWrappersProvider[] {
    return [
      new CatalogoWrappersProvider(),
      new ContaWrappersProvider(),
      new HomeWrappersProvider(),
      new BenefitsWrappersProvider(),
      new PrimeWrappersProvider(),
      new LoyaltyWrappersProvider(),
      new AccountWrappersProvider(),
      new OfferWrappersProvider(),
      new CouponWrappersProvider(),
      new CarrinhoWrappersProvider(),
      new CartWrappersProvider(),
      new UploadContentFactoryProvider(),
      new CameraFactoryProvider(),
      new StoreWrappersProvider(),
      new SubscriptionWrappersProvider(),
      new DeliveryWrappersProvider(),
      new AdherenceWrappersProvider(),
      new HealthHubWrappersProvider(),
      new HelpWrappersProvider(),
    ];
  }
}
