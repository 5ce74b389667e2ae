import type { EnvironmentConfig } from '@zq-bc/ports';

export type Brand = 'Calmitov' | 'Calmiquor';

export function getBrand(environment: EnvironmentConfig): Brand {
  return environment.getFlagName().toUpperCase() === 'CALMITOV' ? 'Calmitov' : 'Calmiquor';
}
