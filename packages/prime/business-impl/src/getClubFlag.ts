import { brandOf, type EnvironmentConfig } from '@zq-bc/ports';

/** What the club's own operations call the brand. */
export const getClubFlag = (environment: EnvironmentConfig) =>
  brandOf(environment) === 'Calmiquor' ? 'QUOR' : 'CALMITOV';
