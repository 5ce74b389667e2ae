export { DDStyled, DL, DLStyled, DTStyled } from './DL';
