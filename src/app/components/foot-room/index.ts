export { FootRoom } from './FootRoom';
