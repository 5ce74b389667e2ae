/** What the brand's club is called. */
export const formatFlagName = (flagName: string): string => (flagName === 'CALMITOV' ? 'Calmitov' : 'Quor');
