export * from './boxes';
export * from './gaps';
