import type { DIContainerImpl } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';
import { AccountEditControllerImpl } from './AccountEditControllerImpl';
import { DayJsAdapterControllerImpl } from './DayJsAdapterControllerImpl';
import { StringsRepositoryImpl } from './StringsRepositoryImpl';
import { UserRepositoryImpl } from './UserRepositoryImpl';

export function provideUser(mapper: DIContainerImpl, operations: Operations): void {
  mapper
    .single('UserRepository', () => {
      return new UserRepositoryImpl(operations, mapper.inject('AuthenticationRepository'));
    })
    .single('StringsRepository', () => new StringsRepositoryImpl())
    .single('DayJsAdapterController', () => DayJsAdapterControllerImpl.now())
    .single('AccountEditController', () => {
      const dates = mapper.inject('DayJsAdapterController');
      return new AccountEditControllerImpl(mapper.inject('UserRepository'), dates);
    });
}
