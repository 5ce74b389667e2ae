export { useRowFocus } from './useRowFocus';
