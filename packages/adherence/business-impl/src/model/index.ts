export * from './information';
export * from './medication';
export * from './people';
export * from './reminder';
export * from './states';
