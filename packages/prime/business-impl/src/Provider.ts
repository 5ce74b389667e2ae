import { AbstractDIProvider, brandOf, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { CancelPrimeControllerImpl } from './controllers/CancelPrimeControllerImpl';
import {
  ContactUsControllerImpl,
  FAQPrimeControllerImpl,
  HealthServiceInformationControllerImpl,
  PrimeRegulationControllerImpl,
} from './controllers/informationControllers';
import { ManagePrimeControllerImpl } from './controllers/ManagePrimeControllerImpl';
import { MyPrimeControllerImpl } from './controllers/MyPrimeControllerImpl';
import { OnboardPrimeControllerImpl } from './controllers/OnboardPrimeControllerImpl';
import { PaymentConfirmationControllerImpl } from './controllers/PaymentConfirmationControllerImpl';
import { PaymentHistoryControllerImpl } from './controllers/PaymentHistoryControllerImpl';
import {
  ChangePaymentMethodControllerImpl,
  PaymentMethodControllerImpl,
  PrimeControllerImpl,
} from './controllers/paymentControllers';
import { FAQRepositoryImpl } from './repositories/FAQRepositoryImpl';
import { HealthServicesInformationRepositoryImpl } from './repositories/HealthServicesInformationRepositoryImpl';
import { PaymentHistoryRepositoryImp } from './repositories/PaymentHistoryRepositoryImp';
import {
  PrimeRegulationRepositoryQuorImpl,
  PrimeRegulationRepositoryTovImpl,
} from './repositories/PrimeRegulationRepositoryImpl';
import { PrimeRepositoryImpl } from './repositories/PrimeRepositoryImpl';

/** Registers the paid membership club. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    this.provideRepositories();
    this.provideControllers();
  }

  private provideRepositories(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    const environment = mapper.inject('EnvironmentConfig');
    const Rules =
      brandOf(environment) === 'Calmiquor'
        ? PrimeRegulationRepositoryQuorImpl
        : PrimeRegulationRepositoryTovImpl;
    mapper
      .single('PrimeRepository', () => {
        return new PrimeRepositoryImpl(operations, mapper.inject('UserRepository'), environment);
      })
      .single('PaymentHistoryRepository', () => {
        return new PaymentHistoryRepositoryImp(operations, environment, mapper.inject('Logger'));
      })
      .single('FAQRepository', () => new FAQRepositoryImpl(operations, environment))
      .single('HealthServicesInformationRepository', () => new HealthServicesInformationRepositoryImpl())
      .single('PrimeRegulationRepository', () => new Rules());
  }

  private provideControllers(): void {
    const { mapper } = this;
    mapper
      .single('OnboardingPrimeController', () => new OnboardPrimeControllerImpl(mapper))
      .single('MyPrimeController', () => new MyPrimeControllerImpl(mapper))
      .single('ManagePrimeController', () => new ManagePrimeControllerImpl(mapper))
      .single('CancelPrimeController', () => new CancelPrimeControllerImpl(mapper))
      .single('PrimeController', () => new PrimeControllerImpl(mapper))
      .single('ChangePaymentMethodController', () => new ChangePaymentMethodControllerImpl(mapper))
      .single('PaymentConfirmationController', () => new PaymentConfirmationControllerImpl(mapper))
      .single('HealthServiceInformationController', () => new HealthServiceInformationControllerImpl(mapper))
      .single('PrimeRegulationController', () => new PrimeRegulationControllerImpl(mapper))
      .single('PaymentHistoryController', () => new PaymentHistoryControllerImpl(mapper))
      .single('PaymentMethodController', () => new PaymentMethodControllerImpl(mapper))
      .single('FAQPrimeController', () => new FAQPrimeControllerImpl(mapper))
      .single('ContactUsController', () => new ContactUsControllerImpl(mapper));
  }
}
