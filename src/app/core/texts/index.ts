export { formatOptional } from './formatOptional';
export { pageTitles } from './groups/pageTitles';
export { calmiquorHtmls, calmitovHtmls, commonHtmls, type HelpPageKey, type Htmls } from './htmls';
export { Localized } from './Localized';
export { PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from './limits';
export { CALMIQUOR_APP_ID, CALMITOV_APP_ID } from './storeIds';
export {
  addStrings,
  calmiquorStrings,
  calmitovStrings,
  commonStrings,
  loadStrings,
  type Strings,
} from './strings';
