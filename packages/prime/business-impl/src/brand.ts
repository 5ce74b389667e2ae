import type { EnvironmentConfig } from '@zq-bc/ports';

export const isQuor = (environment: EnvironmentConfig) =>
  environment.getFlagName().toUpperCase() === 'CALMIQUOR';

/** What the club's own operations call the brand. */
export const getClubFlag = (environment: EnvironmentConfig) => (isQuor(environment) ? 'QUOR' : 'CALMITOV');
