export { AppPageComponent, AppPagePureComponent } from './AppPageComponent';
export {
  type GuardParams,
  type PageComponent,
  type PageEntry,
  type PageGuard,
  type PageList,
  page,
} from './pageEntry';
export {
  AppPageNavigationType,
  type HeaderButton,
  type PageHeaderOptions,
  type PageOptions,
  type PageProps,
  type TopBarOptions,
} from './pageOptions';
