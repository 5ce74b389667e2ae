export { joinProgramme } from './discount/programmePages';
export {
  type OperationCallbacks,
  type PbmActivationResult,
  type PbmProgram,
  PbmProvider,
  type ProgrammeAnswer,
} from './PbmProvider';
