export { CountDownTimer } from './CountDownTimer';
export { useCountDownTimer } from './useCountDownTimer';
