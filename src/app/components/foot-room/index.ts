export { FootRoom } from './FootRoom';
export { SafeRoom } from './SafeRoom';
