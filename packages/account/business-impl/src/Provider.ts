import { AbstractDIProvider } from '@zq-bc/ports';
import { provideAddresses } from './addresses/provideAddresses';
import { AnalyticsAccountControllerImpl } from './analytics/AnalyticsAccountControllerImpl';
import { provideCards } from './cards/provideCards';
import { provideConsents } from './consents/provideConsents';
import { fileAddressEndpoints } from './endpoints/addressEndpoints';
import { fileCardEndpoints } from './endpoints/cardEndpoints';
import { fileConsentEndpoints } from './endpoints/consentEndpoints';
import { fileFlowEndpoints } from './endpoints/flowEndpoints';
import { fileSessionEndpoints } from './endpoints/sessionEndpoints';
import { fileUserEndpoints } from './endpoints/userEndpoints';
import { provideFlows } from './flows/provideFlows';
import { provideInterceptors } from './interceptors/provideInterceptors';
import { provideLogin } from './login/provideLogin';
import { Operations } from './Operations';
import { provideUser } from './user/provideUser';

/** Registers everything that the account package gives to the others. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    const endpoints = mapper.inject('EndpointConfigMapper');
    fileSessionEndpoints(endpoints);
    fileUserEndpoints(endpoints);
    fileFlowEndpoints(endpoints);
    fileAddressEndpoints(endpoints);
    fileCardEndpoints(endpoints);
    fileConsentEndpoints(endpoints);

    const operations = new Operations(mapper.inject('Networking'), endpoints);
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
