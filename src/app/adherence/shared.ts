/** What pages of other features build with; it loads with the first of them. */
export { ProgrammeSection } from './home-card/ProgrammeSection';
export { AdherenceProvider } from './state/AdherenceProvider';
