export { FlashMessage, type FlashMessageHandle } from './FlashMessage';
