import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { SubscriptionCustomizeAnalytics, SubscriptionOnboarding } from './analytics/flowAnalytics';
import {
  EditSubscriptionAnalytics,
  ListSubscriptionAnalytics,
  SubscriptionDetailsAnalytics,
  SubscriptionDetailsNeedHelpAnalytics,
} from './analytics/managementAnalytics';
import { StoredCart } from './cart/StoredCart';
import { SubscriptionCartController } from './cart/SubscriptionCartController';
import { SubscriptionCustomizeController } from './cart/SubscriptionCustomizeController';
import { SubscriptionNavigationController } from './cart/SubscriptionNavigationController';
import { BenefitRepositoryMock, PBMDiscountControllerMock } from './cart/standIns';
import { SubscriptionFeatureFlagController } from './flags';
import { SubscriptionInformativeStrategy } from './informative/SubscriptionInformativeStrategy';
import { EditProductController } from './management/EditProductController';
import { ListSubscriptionController } from './management/ListSubscriptionController';
import {
  EditProductsProvider,
  ListSubscriptionProvider,
  SubscriptionDetailsProvider,
} from './management/providers';
import { SubscriptionCancelController } from './management/SubscriptionCancelController';
import { SubscriptionDetailsController } from './management/SubscriptionDetailsController';
import { SubscriptionPersonalizationController } from './management/SubscriptionPersonalizationController';
import { SubscriptionRepository } from './SubscriptionRepository';

/** Registers the customer's subscriptions and the ways to a new one. */
export class Provider extends AbstractDIProvider {
  /** An app registers the laboratories' discounts before its packages. Only without one do stand-ins take their place. */
  private readonly isAlone = !this.mapper.get('IPBMDiscountController');

  provide(): void {
    this.provideData();
    this.provideManagement();
    this.provideCart();
    this.provideAnalytics();
  }

  private provideData(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    mapper
      .single('IListSubscriptionProvider', () => new ListSubscriptionProvider())
      .single('ISubscriptionDetailsProvider', () => new SubscriptionDetailsProvider())
      .single('IEditProductsProvider', () => new EditProductsProvider())
      .single('ISubscriptionRepository', () => {
        return new SubscriptionRepository(operations, mapper.inject('IListSubscriptionProvider'));
      });
  }

  private provideManagement(): void {
    const { mapper } = this;
    const repository = () => mapper.inject('ISubscriptionRepository');
    mapper
      .single('IListSubscriptionController', () => {
        const list = mapper.inject('IListSubscriptionProvider');
        return new ListSubscriptionController(list, repository(), mapper.inject('UserRepository'));
      })
      .single('ISubscriptionDetailsController', () => {
        const details = mapper.inject('ISubscriptionDetailsProvider');
        return new SubscriptionDetailsController(
          details,
          mapper.inject('IEditProductsProvider'),
          repository(),
        );
      })
      .single('ISubscriptionGuardController', () => ({
        isLoggedIn: () => mapper.inject('UserRepository').isUserLoggedIn(),
      }))
      .single('ISubscriptionPersonalizationController', () => {
        const list = mapper.inject('IListSubscriptionProvider');
        return new SubscriptionPersonalizationController(list, repository());
      })
      .single('ISubscriptionCancelController', () => {
        const addresses = mapper.inject('AddressRepository');
        return new SubscriptionCancelController(repository(), addresses, mapper.inject('FeatureFlag'));
      })
      .single('ISubscriptionFeatureFlagController', () => {
        return new SubscriptionFeatureFlagController(mapper.inject('FeatureFlag'));
      })
      .single('IEditProductController', () => {
        return new EditProductController(
          repository(),
          mapper.inject('ISubscriptionFeatureFlagController'),
          mapper.inject('IEditProductsProvider'),
          mapper.inject('ISubscriptionDetailsProvider'),
        );
      });
  }

  private provideCart(): void {
    const { mapper } = this;
    const navigation = () => {
      return new SubscriptionNavigationController(mapper.inject('Navigator'), mapper.inject('FeatureFlag'));
    };
    const cart = () => mapper.inject('ISubscriptionCartController');
    if (this.isAlone) mapper.single('IPBMDiscountController', () => new PBMDiscountControllerMock());
    mapper
      .single('ISubscriptionNavigationController', navigation)
      .single('ISubscriptionNavigation', navigation)
      .single('ISubscriptionCartStorage', () => new StoredCart(mapper.inject('CacheStore')))
      .single('ISubscriptionCartController', () => {
        return new SubscriptionCartController(
          mapper.inject('ISubscriptionNavigationController'),
          mapper.inject('ISubscriptionRepository'),
          mapper.inject('ISubscriptionCartStorage'),
        );
      })
      .single('ISubscriptionPdp', cart)
      .single('ISubscriptionCart', cart)
      .single('ISubscriptionCustomizeController', () => {
        return new SubscriptionCustomizeController(
          cart(),
          mapper.inject('ISubscriptionRepository'),
          this.isAlone && !mapper.get('BenefitsRepository')
            ? new BenefitRepositoryMock()
            : mapper.inject('BenefitsRepository'),
          mapper.inject('IPBMDiscountController'),
          mapper.inject('FeatureFlag'),
        );
      })
      .single('ISubscriptionInformativeStrategy', () => {
        const environment = mapper.inject('EnvironmentConfig');
        return new SubscriptionInformativeStrategy(mapper.inject('FeatureFlag'), environment);
      });
  }

  private provideAnalytics(): void {
    const { mapper } = this;
    const analytics = () => mapper.inject('Analytics');
    mapper
      .single('ListSubscriptionAnalytics', () => new ListSubscriptionAnalytics(analytics()))
      .single('SubscriptionDetailsAnalytics', () => new SubscriptionDetailsAnalytics(analytics()))
      .single('SubscriptionDetailsNeedHelpAnalytics', () => {
        return new SubscriptionDetailsNeedHelpAnalytics(analytics());
      })
      .single('SubscriptionOnboardingAnalytics', () => new SubscriptionOnboarding(analytics()))
      .single('EditSubscriptionAnalytics', () => new EditSubscriptionAnalytics(analytics()))
      .single('SubscriptionCustomizeAnalytics', () => new SubscriptionCustomizeAnalytics(analytics()));
  }
}
