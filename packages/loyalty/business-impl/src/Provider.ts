import { AbstractDIProvider, Operations, type RegistrationName } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { LoyaltyTaggingControllerImpl } from './controllers/LoyaltyTaggingControllerImpl';
import { BalanceRepositoryImpl } from './repositories/BalanceRepositoryImpl';
import { GetStatusFlagRepositoryImpl } from './repositories/GetStatusFlagRepositoryImpl';
import { RegisterPopUpRepositoryImpl } from './repositories/RegisterPopUpRepositoryImpl';

/** Registers what others ask of the loyalty programme. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    const ask = <Name extends RegistrationName>(name: Name) => mapper.inject(name);
    const operations = new Operations(mapper, documents);
    mapper
      .single('BalanceRepository', () => new BalanceRepositoryImpl(operations))
      .single('GetStatusFlagRepository', () => new GetStatusFlagRepositoryImpl(operations))
      .single('RegisterPopUpRepository', () => {
        const services = [ask('UserRepository'), ask('GetStatusFlagRepository')] as const;
        return new RegisterPopUpRepositoryImpl(...services, ask('CacheStore'));
      })
      .single('LoyaltyTaggingController', () => {
        const services = [ask('UserRepository'), ask('GetStatusFlagRepository')] as const;
        return new LoyaltyTaggingControllerImpl(ask('Analytics'), ...services);
      });
  }
}
