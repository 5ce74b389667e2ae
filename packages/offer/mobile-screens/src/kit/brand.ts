import type { EnvironmentConfig } from '@zq-bc/ports';

export const isCalmiquor = (environment: EnvironmentConfig): boolean =>
  environment.getFlagName().toUpperCase() === 'CALMIQUOR';

/** What the brand's club is called. */
export const formatFlagName = (flagName: string): string => (flagName === 'CALMITOV' ? 'Calmitov' : 'Quor');
