export * from './FlashMessageService';
export * from './flashMessage';
export * from './showError';
