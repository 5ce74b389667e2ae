import type { EnvironmentConfig } from './host';

export type Brand = 'Calmiquor' | 'Calmitov';

/** Whose app the package runs in. */
export const brandOf = (environment: EnvironmentConfig): Brand =>
  environment.getFlagName().toUpperCase() === 'CALMIQUOR' ? 'Calmiquor' : 'Calmitov';
