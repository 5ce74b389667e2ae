export { Pulse, useBeat } from './Pulse';
