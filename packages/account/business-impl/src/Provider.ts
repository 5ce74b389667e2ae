import { AbstractDIProvider } from '@zq-bc/ports';
import { AnalyticsAccountControllerImpl } from './analytics/AnalyticsAccountControllerImpl';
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

    const operations = new Operations(mapper.inject('Networking'), endpoints);
    mapper.single('AnalyticsAccountController', () => {
      return new AnalyticsAccountControllerImpl(mapper.inject('Analytics'));
    });
    provideLogin(mapper, operations);
    provideUser(mapper, operations);
    provideFlows(mapper, operations);
    provideInterceptors(mapper);
  }
}
