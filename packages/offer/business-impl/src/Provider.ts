/*
 * Binds each offer name to a factory that builds its implementation, so callers get the offers
 * through the container and not through these classes. What a factory needs is looked up inside
 * its body, which lets a registration name another that comes later in the chain. The two
 * repositories that talk to the back end share a single Operations, while the guest repository
 * works on the CacheStore alone.
 */
import { AbstractDIProvider, Operations, type RegistrationName } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { OfferActivationStrategyFactoryImpl } from './controllers/OfferActivationStrategyFactoryImpl';
import { OfferAnalyticsControllerImpl } from './controllers/OfferAnalyticsControllerImpl';
import { OfferCouponControllerImpl } from './controllers/OfferCouponControllerImpl';
import {
  ActivatedOffersControllerImpl,
  OfferDetailControllerImpl,
} from './controllers/OfferDetailControllerImpl';
import { OfferFeatureFlagControllerImpl } from './controllers/OfferFeatureFlagControllerImpl';
import { OfferHomeControllerImpl } from './controllers/OfferHomeControllerImpl';
import { OfferLgpdControllerImpl } from './controllers/OfferLgpdControllerImpl';
import { OfferZoltControllerImpl } from './controllers/OfferZoltControllerImpl';
import { GuestActivatedOffersRepositoryImpl } from './repositories/GuestActivatedOffersRepositoryImpl';
import { OfferRepositoryImpl } from './repositories/OfferRepositoryImpl';
import { OfferSectionRepositoryImpl } from './repositories/OfferSectionRepositoryImpl';

/** Registers the personal offers. */
export class Provider extends AbstractDIProvider {
  /**
   * An arrow field keeps `this`, so the methods below can take `ask` out of the provider and call
   * it bare. The name passed in decides the type that comes back.
   */
  private readonly ask = <Name extends RegistrationName>(name: Name) => this.mapper.inject(name);

  provide(): void {
    this.provideRepositories();
    this.provideControllers();
  }

  private provideRepositories(): void {
    const { ask, mapper } = this;
    // Built once, outside the factories, so both repositories made from it use the same mapper and
    // documents.
    const operations = new Operations(mapper, documents);
    mapper
      .single('OfferSectionRepository', () => new OfferSectionRepositoryImpl(operations))
      .single('GuestActivatedOffersRepository', () => {
        return new GuestActivatedOffersRepositoryImpl(ask('CacheStore'));
      })
      .single('OfferActivationStrategyFactory', () => {
        // OfferRepository is registered after this entry. The lookup has to stay inside the
        // factory, for at this point of the chain that name is not bound yet.
        return new OfferActivationStrategyFactoryImpl(
          ask('OfferRepository'),
          ask('UserRepository'),
          ask('GuestActivatedOffersRepository'),
        );
      })
      .single('OfferRepository', () => new OfferRepositoryImpl(operations));
  }

  private provideControllers(): void {
    const { ask, mapper } = this;
    // The home and Zolt controllers take the whole mapper and look things up at each use; the
    // others receive their dependencies when they are built.
    mapper
      .single('OfferHomeController', () => new OfferHomeControllerImpl(mapper))
      .single('OfferAnalyticsController', () => new OfferAnalyticsControllerImpl(ask('Analytics')))
      .single('OfferDetailController', () => {
        return new OfferDetailControllerImpl(ask('CatalogNavigationController'), ask('OfferRepository'));
      })
      .single('ActivatedOffersController', () => {
        return new ActivatedOffersControllerImpl(ask('OfferDetailController'));
      })
      .single('OfferLgpdController', () => {
        return new OfferLgpdControllerImpl(ask('LgpdConsentsRepository'), ask('Logger'));
      })
      .single('OfferCouponController', () => {
        return new OfferCouponControllerImpl(ask('CouponRepositoryApi'), ask('Logger'), ask('FeatureFlag'));
      })
      .single('OfferZoltController', () => new OfferZoltControllerImpl(mapper))
      .single('OfferFeatureFlagController', () => {
        return new OfferFeatureFlagControllerImpl(ask('Logger'), ask('FeatureFlag'));
      });
  }
}
