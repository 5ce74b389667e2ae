export { Progress, ProgressFillStyled, ProgressStyled } from './Progress';
