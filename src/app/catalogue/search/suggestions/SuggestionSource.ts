import { Container } from '~/app/core/container';
import { type QueryData, query } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { RemoteConfigService } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';

type RichSearch = NonNullable<QueryData<'rich-search'>['richSearch']>;

export type SuggestedProduct = RichSearch['productSuggestion'][number];

export interface SuggestedTerm {
  text: string;
  link?: string | null;
}

interface Suggestions {
  richSearchLoading: boolean;
  autoCompleteTerms: SuggestedTerm[];
  productSuggestion: SuggestedProduct[];
}

/** Shorter terms are not worth a question. */
export const MIN_LENGTH = 3;
const PAUSE = 260;

const suggestedTerms = ({ autoComplete, autoCompleteSuggestions }: RichSearch): SuggestedTerm[] =>
  autoComplete?.length
    ? autoComplete.map(({ query: text, link }) => ({ text, link }))
    : (autoCompleteSuggestions ?? []).map(text => ({ text }));

/** Asks for suggestions while a term is typed. The lists hold the answer to the latest question that was answered. */
export class SuggestionSource extends StateContainer<Suggestions> {
  state: Suggestions = { richSearchLoading: false, autoCompleteTerms: [], productSuggestion: [] };

  private timer?: ReturnType<typeof setTimeout>;
  private asked = 0;
  private answered = 0;

  /** Asks once the term has stayed the same for a moment. */
  setTerm(term: string): void {
    this.cancel();
    if (!term) this.empty();
    if (term.length >= MIN_LENGTH) this.timer = setTimeout(() => void this.ask(term), PAUSE);
  }

  cancel(): void {
    clearTimeout(this.timer);
  }

  private empty(): void {
    this.answered = this.asked;
    this.setState({ richSearchLoading: false, autoCompleteTerms: [], productSuggestion: [] });
  }

  private async ask(term: string): Promise<void> {
    this.asked += 1;
    const question = this.asked;
    this.setState({ richSearchLoading: true });
    const deviceId = await Container.get(LinxImpulseService).associateDevice();
    const enableMarketplace = Container.get(RemoteConfigService).getBoolean('enable_marketplace');
    const branchIdBranchStockId = Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp;
    const variables = { term, enableMarketplace, deviceId, branchIdBranchStockId };
    const showsProducts = await Container.get(SearchProvider).getEnableProductSuggestion();
    const answer = await query('rich-search', variables, { fetchPolicy: 'no-cache' });

    if (question === this.asked) this.setState({ richSearchLoading: false });
    if (!answer?.richSearch || question < this.answered) return;
    this.answered = question;
    this.setState({
      autoCompleteTerms: suggestedTerms(answer.richSearch),
      productSuggestion: (showsProducts && answer.richSearch.productSuggestion) || [],
    });
  }
}
