export { FlashMessage, type FlashMessageHandle } from './FlashMessage';
export { MessageFloorContext, useMessageFloor } from './messageFloor';
