/*
 * Wires the store package into the dependency container. Each name gets a factory that builds its
 * implementation and injects what that needs. The dependencies run from controllers to
 * repositories, and from the store repository to the operations built over the query documents.
 */
import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { AccessibilityTestIDImpl } from './controllers/AccessibilityTestIDImpl';
import { DetailControllerImpl } from './controllers/DetailControllerImpl';
import { FilterControllerImpl } from './controllers/FilterControllerImpl';
import { StoreContentControllerImpl } from './controllers/StoreContentControllerImpl';
import { StoreControllerImpl } from './controllers/StoreControllerImpl';
import { StoreScreenNavigationImpl } from './navigations/StoreScreenNavigationImpl';
import { StoreOpenRepositoryImpl } from './repositories/StoreOpenRepositoryImpl';
import { StoreRepositoryImpl } from './repositories/StoreRepositoryImpl';

export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    // Built once while providing and captured by the StoreRepository factory, together with the
    // query documents.
    const operations = new Operations(mapper, documents);
    mapper
      .single('AccessibilityTestIDController', () => new AccessibilityTestIDImpl())
      .single('DetailController', () => new DetailControllerImpl(mapper.inject('StoreOpenRepository')))
      .single('StoreController', () => {
        // The inject calls sit inside the factory, so StoreRepository may be registered further
        // down, as long as no factory runs before the chain is complete.
        return new StoreControllerImpl(mapper.inject('StoreRepository'), mapper.inject('Navigator'));
      })
      .single('StoreContentController', () => new StoreContentControllerImpl())
      .single('StoreScreenNavigator', () => new StoreScreenNavigationImpl(mapper.inject('Navigator')))
      .single('FilterController', () => new FilterControllerImpl(mapper.inject('Navigator')))
      .single('StoreOpenRepository', () => new StoreOpenRepositoryImpl())
      .single('StoreRepository', () => new StoreRepositoryImpl(operations));
  }
}
