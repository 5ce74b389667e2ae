export { type Answer, Question, type QuestionOptions } from './Question';
export { useComeback } from './useComeback';
export { useFound } from './useFound';
export { useQuestion } from './useQuestion';
export { useReturn } from './useReturn';
