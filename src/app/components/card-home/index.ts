export { ButtonCard, CardHome } from './CardHome';
