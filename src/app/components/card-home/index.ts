export { CardHome } from './CardHome';
