export { DueMessage } from './DueMessage';
export { FlashMessage, type FlashMessageHandle } from './FlashMessage';
