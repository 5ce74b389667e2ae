import { CRASHLYTICS_STRINGS, captureException, logException } from '../logging';
import { showError } from '../messages';
import { isOn, remoteConfigDefaults } from '../remote-config';
import { StateContainer } from '../StateContainer';
import { Localized } from '../texts';
import { type SearchSwitch, searchSwitches, unreadSwitches } from './searchSwitches';
import { findSortKey, relevance, type SearchSort } from './sorts';

export interface QuickFilterEntry {
  name: string;
  link?: string | null;
}

type SearchState = Record<SearchSwitch, boolean | null> & {
  /** Typing is reported only once it pauses. */
  optimizerToggle: boolean;
  /** The layout with a sort sheet, filter chips and counts; without it there is a filter page alone. */
  nssBottomsheetSortEnable: boolean;
  sort: SearchSort;
  sortKey: string;
  /** Refinements that the last result proposes. */
  quickFilter: QuickFilterEntry[];
  originProductsV2BF?: boolean | null;
  /** How many products the selection finds that is being made on the filter page. */
  productsLength: number;
};

/** The search's switches, and what its screens share. */
export class SearchProvider extends StateContainer<SearchState> {
  private suggestion?: { term: string; link: string };

  state: SearchState = {
    ...unreadSwitches,
    optimizerToggle: isOn('enable_search_optimizer'),
    nssBottomsheetSortEnable: isOn('enable_nss_bottomsheet_sort'),
    sort: relevance,
    sortKey: relevance.key,
    quickFilter: [],
    productsLength: 0,
  };

  getEnableProductSuggestion = () => this.isOn('enableProductSuggestion');
  getEnableSearchVoice = () => this.isOn('enableSearchVoice');
  getEnableSearchCode = () => this.isOn('enableSearchCode');
  getEnableSearchInputPdp = () => this.isOn('enableInputPdp');
  getEnableSearchRedirect = () => this.isOn('enableSearchRedirect');
  getEnableLinxData = () => this.isOn('enableData');
  getEnableLinxPdp = () => this.isOn('enablePdp');
  getEnableLinxHome = () => this.isOn('enableHome');
  getEnableLinxCart = () => this.isOn('enableCart');
  getEnableLinxCheckout = () => this.isOn('enableCheckout');
  getEnableLinxSearch = () => this.isOn('enableSearch');
  getEnableLinxTransaction = () => this.isOn('enableTransaction');
  getEnableLinxMoreMenu = () => this.isOn('enableMoreMenu');
  getEnableLinxOrder = () => this.isOn('enableOrder');
  getEnableLinxQuickFilter = () => this.isOn('enableQuickFilter');
  getEnableLinxAccountEdit = () => this.isOn('enableAccountEdit');
  getEnableLinxZivo = () => this.isOn('enableZivo');
  getEnableLinxCategory = () => this.isOn('enableCategory');
  getEnableLinxSubCategory = () => this.isOn('enableSubcategory');

  /** Reads a switch once; it then holds for as long as the app runs. */
  private async isOn(field: SearchSwitch): Promise<boolean> {
    const known = this.state[field];
    if (known !== null) return known;
    const key = searchSwitches[field];
    let value: boolean = remoteConfigDefaults[key];
    try {
      value = isOn(key);
    } catch (error) {
      captureException(error);
    }
    this.setState({ [field]: value });
    return value;
  }

  /** Keeps the link of a chosen suggestion for the search that follows; without a link it forgets the last one. */
  setLink(link?: string | null, term = ''): void {
    this.suggestion = link ? { link, term } : undefined;
  }

  /** The link that the search for a term carries, once. */
  takeLink(term?: string | null): string | undefined {
    const { suggestion } = this;
    this.suggestion = undefined;
    return suggestion?.term === term ? suggestion?.link : undefined;
  }

  /** Leaves in `sortKey` which of the sort options a sort from outside is. */
  async getSortId(id: string, fallbackKey: 'lowestPrice' | 'biggestPrice'): Promise<void> {
    this.setState({ sortKey: findSortKey(id, fallbackKey === 'lowestPrice') ?? fallbackKey });
  }

  setProductsLength(productsLength: number): void {
    this.setState({ productsLength });
  }

  getProductsLength(): number {
    return this.state.productsLength;
  }

  /** Tells the customer and the developers that a search was answered without a result. */
  notifyInvalidSuccessfulSearchResult(answer: object | null | undefined, searchTerm?: string | null): void {
    const { name, details } = CRASHLYTICS_STRINGS.error.search.invalidSuccessfulSearchResult;
    const data = { searchTerm: searchTerm ?? '', data: { ...answer } };
    logException({ errorName: name, errorDetails: details, data });
    captureException(new Error(name));
    const message = Localized.strings.searchResult.searchError;
    showError(message);
  }
}
