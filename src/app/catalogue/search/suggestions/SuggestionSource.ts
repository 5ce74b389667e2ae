import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { Question } from '~/app/core/question';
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

/** Asks for suggestions while a term is typed. The lists hold the last answer until there is a new one. */
export class SuggestionSource extends StateContainer<Suggestions> {
  state: Suggestions = { richSearchLoading: false, autoCompleteTerms: [], productSuggestion: [] };

  private timer?: ReturnType<typeof setTimeout>;
  private isEmpty = true;
  private readonly question = new Question('rich-search', { fetchPolicy: 'no-cache' });

  /** Asks once the term has stayed the same for a moment. */
  setTerm(term: string): void {
    this.cancel();
    this.isEmpty = !term;
    if (this.isEmpty) this.empty();
    if (term.length >= MIN_LENGTH) this.timer = setTimeout(() => void this.ask(term), PAUSE);
  }

  cancel(): void {
    clearTimeout(this.timer);
  }

  private empty(): void {
    this.question.reset();
    this.setState({ richSearchLoading: false, autoCompleteTerms: [], productSuggestion: [] });
  }

  private async ask(term: string): Promise<void> {
    this.setState({ richSearchLoading: true });
    const deviceId = await Container.get(LinxImpulseService).associateDevice();
    const showsProducts = await Container.get(SearchProvider).getEnableProductSuggestion();
    if (this.isEmpty) return;
    const enableMarketplace = Container.get(RemoteConfigService).getBoolean('enable_marketplace');
    const answer = await this.question.ask(() => {
      const branchIdBranchStockId = Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp;
      return { term, deviceId, enableMarketplace, branchIdBranchStockId };
    });
    if (!answer) return;
    this.setState({ richSearchLoading: false });
    const found = answer.data?.richSearch;
    if (!found) return;
    this.setState({
      autoCompleteTerms: suggestedTerms(found),
      productSuggestion: (showsProducts && found.productSuggestion) || [],
    });
  }
}
