import { brandOf, type EnvironmentConfig } from '@zq-bc/ports';
import { ConstantsQuor, type ConstantsTable, ConstantsTov } from './constantsTable';

export class ConstantsFactoryImpl {
  constants: ConstantsTable = ConstantsTov;

  constructor(environment: EnvironmentConfig) {
    this.registerConstant(brandOf(environment) === 'Calmitov' ? ConstantsTov : ConstantsQuor);
  }

  registerConstant(constants: ConstantsTable): void {
    this.constants = constants;
  }
}
