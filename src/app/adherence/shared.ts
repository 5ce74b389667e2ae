/** What pages of other features build with; it loads with the first of them. */
export { HomeAdherenceCard } from './home-card/HomeAdherenceCard';
export { ProgrammeSection } from './home-card/ProgrammeSection';
export { BottomSheetComponent } from './sheet/BottomSheetComponent';
export { usePreventDoubleTap } from './sheet/usePreventDoubleTap';
export { AdherenceProvider } from './state/AdherenceProvider';
