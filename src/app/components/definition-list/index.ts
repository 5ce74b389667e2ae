export { type DefinitionItem, DefinitionList } from './DefinitionList';
export { DDStyled, DL, DLStyled, DTStyled } from './DL';
