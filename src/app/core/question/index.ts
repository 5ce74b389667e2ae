export { type Answer, Question, type QuestionOptions } from './Question';
export { useQuestion } from './useQuestion';
