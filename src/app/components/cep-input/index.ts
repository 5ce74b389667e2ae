export { CepInput, type CepProblem, findCepProblem } from './CepInput';
