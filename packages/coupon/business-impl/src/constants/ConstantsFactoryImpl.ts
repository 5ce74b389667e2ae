import type { EnvironmentConfig } from '@zq-bc/ports';
import { ConstantsQuor, type ConstantsTable, ConstantsTov } from './constantsTable';

export class ConstantsFactoryImpl {
  constants: ConstantsTable = ConstantsTov;

  constructor(environment: EnvironmentConfig) {
    const isTov = environment.getFlagName().toUpperCase() === 'CALMITOV';
    this.registerConstant(isTov ? ConstantsTov : ConstantsQuor);
  }

  registerConstant(constants: ConstantsTable): void {
    this.constants = constants;
  }
}
