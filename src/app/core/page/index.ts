export { AppPageComponent, AppPagePureComponent } from './AppPageComponent';
export { HeaderFocus } from './HeaderFocus';
export { NavigationGuard } from './NavigationGuard';
export { PageFocus } from './PageFocus';
// With a star, so that features can add to the interface `Pages`.
export * from './Pages';
export {
  type GuardParams,
  hasOwnBar,
  isSheet,
  type PageComponent,
  type PageEntry,
  type PageGuard,
  type PageList,
  type PageLoader,
  page,
} from './pageEntry';
export {
  AppPageNavigationType,
  type HeaderButton,
  type PageHeaderOptions,
  type PageOptions,
  type TopBarOptions,
} from './pageOptions';
export { useIsBuried, useScreensWithin } from './useIsBuried';
export { useFocusEffect, useVisitEffect } from './useVisitEffect';
