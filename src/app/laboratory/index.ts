export { joinProgramme } from './discount/programmePages';
export {
  type PbmActivationResult,
  type PbmProgram,
  PbmProvider,
  type ProgrammeAnswer,
} from './PbmProvider';
