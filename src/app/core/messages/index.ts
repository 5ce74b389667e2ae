export * from './FlashMessageService';
export * from './flashMessage';
