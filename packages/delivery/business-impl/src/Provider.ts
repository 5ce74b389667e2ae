/*
 * Registers the delivery package's repositories, controllers and navigations in the dependency
 * container. The callbacks fetch what they need by name through `mapper.inject`, so a wrong name
 * shows up when a service is built, not when it is registered. Repositories sit on the cache, the
 * network or the shared GraphQL operations, and most controllers sit on a repository. Services
 * such as 'CacheStore', 'Navigator' and 'CartController' are injected but not registered here, so
 * the container must know them by the time a callback asks for them.
 */
import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { AccessAvailabilityControllerImpl } from './controllers/AccessAvailabilityControllerImpl';
import { DeliveryAddressControllerImpl } from './controllers/DeliveryAddressControllerImpl';
import { DeliveryAnalyticsControllerImpl } from './controllers/DeliveryAnalyticsControllerImpl';
import { DeliveryFeatureFlagControllerImpl } from './controllers/DeliveryFeatureFlagControllerImpl';
import { DeliveryMethodsControllerImpl } from './controllers/DeliveryMethodsControllerImpl';
import { GlobalAddressTooltipControllerImpl } from './controllers/GlobalAddressTooltipControllerImpl';
import { RetrieveAddressControllerImpl } from './controllers/RetrieveAddressControllerImpl';
import { ZipCodeAllowedControllerImpl } from './controllers/ZipCodeAllowedControllerImpl';
import { GlobalAddressNavigationImpl } from './navigations/GlobalAddressNavigationImpl';
import { SelectZipCodeNavigationImpl } from './navigations/SelectZipCodeNavigationImpl';
import { AccessAvailabilityRepositoryImpl } from './repositories/AccessAvailabilityRepositoryImpl';
import { DeliveryAddressRepositoryImpl } from './repositories/DeliveryAddressRepositoryImpl';
import { DeliveryMethodsRepositoryImpl } from './repositories/DeliveryMethodsRepositoryImpl';
import { GlobalAddressTooltipRepositoryImpl } from './repositories/GlobalAddressTooltipRepositoryImpl';
import { RetrieveAddressRepositoryImpl } from './repositories/RetrieveAddressRepositoryImpl';
import { ZipCodeAllowedRepositoryImpl } from './repositories/ZipCodeAllowedRepositoryImpl';

/**
 * The registered names are the contract with the rest of the program: renaming one breaks the
 * places that inject it by that string.
 */
export class Provider extends AbstractDIProvider {
  /**
   * Repositories go first, following the direction of the dependencies; the injections themselves
   * wait inside the callbacks.
   */
  provide(): void {
    this.provideRepositories();
    this.provideControllers();
  }

  /**
   * Two of these repositories need only the cache, three only the GraphQL operations, and the one
   * that retrieves addresses needs several services at once.
   */
  private provideRepositories(): void {
    const { mapper } = this;
    // One instance, made while registering, is shared by the four repositories that query the back
    // end. Its documents are keyed by repository and method, so a new query needs its entry there
    // first.
    const operations = new Operations(mapper, documents);
    mapper
      .single('DeliveryAddressRepository', () => {
        // The chosen address lives in the same 'CacheStore' as the tooltip's state below, so their
        // keys must not collide.
        return new DeliveryAddressRepositoryImpl(mapper.inject('CacheStore'));
      })
      .single('GlobalAddressTooltipRepository', () => {
        return new GlobalAddressTooltipRepositoryImpl(mapper.inject('CacheStore'));
      })
      .single('RetrieveAddressRepository', () => {
        // Besides the GraphQL operations it takes the REST client, since a position is geocoded
        // over REST while a postal code is looked up by query. The arguments are positional and
        // have to keep the constructor's order.
        return new RetrieveAddressRepositoryImpl(
          operations,
          mapper.inject('Networking.rest'),
          mapper.inject('EndpointConfigMapper'),
          mapper.inject('EnvironmentConfig'),
          mapper.inject('AddressRepository'),
        );
      })
      .single('ZipCodeAllowedRepository', () => new ZipCodeAllowedRepositoryImpl(operations))
      .single('DeliveryMethodsRepository', () => new DeliveryMethodsRepositoryImpl(operations))
      .single('AccessAvailabilityRepository', () => new AccessAvailabilityRepositoryImpl(operations));
  }

  /**
   * Navigations are registered here too; like the analytics and feature flag controllers they wrap
   * a platform service and have no repository.
   */
  private provideControllers(): void {
    const { mapper } = this;
    mapper
      .single('DeliveryFeatureFlagController', () => {
        return new DeliveryFeatureFlagControllerImpl(mapper.inject('FeatureFlag'));
      })
      .single('DeliveryAddressController', () => {
        return new DeliveryAddressControllerImpl(mapper.inject('DeliveryAddressRepository'));
      })
      .single('DeliveryAnalyticsController', () => {
        return new DeliveryAnalyticsControllerImpl(mapper.inject('Analytics'));
      })
      .single('GlobalAddressNavigation', () => new GlobalAddressNavigationImpl(mapper.inject('Navigator')))
      .single('GlobalAddressTooltipController', () => {
        return new GlobalAddressTooltipControllerImpl(mapper.inject('GlobalAddressTooltipRepository'));
      })
      .single('SelectZipCodeNavigation', () => new SelectZipCodeNavigationImpl(mapper.inject('Navigator')))
      .single('RetrieveAddressController', () => {
        // Permission and position are separate services because the controller asks for the first
        // before it reads the second.
        return new RetrieveAddressControllerImpl(
          mapper.inject('RetrieveAddressRepository'),
          mapper.inject('LocationPermission'),
          mapper.inject('Locations'),
        );
      })
      .single('ZipCodeAllowedController', () => {
        return new ZipCodeAllowedControllerImpl(mapper.inject('ZipCodeAllowedRepository'));
      })
      .single('DeliveryMethodsController', () => {
        return new DeliveryMethodsControllerImpl(mapper.inject('DeliveryMethodsRepository'));
      })
      .single('AccessAvailabilityController', () => {
        // Three of its five dependencies are controllers. Flag and address come from the ones
        // registered above, so it shares their handling of failures instead of reading the flag or
        // the cache itself.
        return new AccessAvailabilityControllerImpl(
          mapper.inject('CartController'),
          mapper.inject('DeliveryFeatureFlagController'),
          mapper.inject('DeliveryAddressController'),
          mapper.inject('AccessAvailabilityRepository'),
          mapper.inject('EnvironmentConfig'),
        );
      });
  }
}
