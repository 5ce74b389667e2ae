export { MyExchanges } from './MyExchanges';
