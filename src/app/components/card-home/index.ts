export { CardHome } from './CardHome';
export { HomeCardContent } from './HomeCardContent';
