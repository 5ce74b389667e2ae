import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { provideAddresses } from './addresses/provideAddresses';
import { AnalyticsAccountControllerImpl } from './analytics/AnalyticsAccountControllerImpl';
import { provideCards } from './cards/provideCards';
import { provideConsents } from './consents/provideConsents';
import { provideFlows } from './flows/provideFlows';
import { provideInterceptors } from './interceptors/provideInterceptors';
import { provideLogin } from './login/provideLogin';
import { provideUser } from './user/provideUser';

/** Registers everything that the account package gives to the others. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    mapper.single('AnalyticsAccountController', () => {
      return new AnalyticsAccountControllerImpl(mapper.inject('Analytics'));
    });
    provideLogin(mapper, operations);
    provideUser(mapper, operations);
    provideFlows(mapper, operations);
    provideAddresses(mapper, operations);
    provideCards(mapper, operations);
    provideConsents(mapper, operations);
    provideInterceptors(mapper);
  }
}
