import { Container } from '~/app/core/container';
import { removeAccents } from '~/app/core/format';
import type { QueryData } from '~/app/core/graphql';
import { LiveQuery } from '~/app/core/query';
import { PriceProvider } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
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

const plain = (text: string) => removeAccents(text.toLowerCase());

/** Whether a text holds every word of a term. */
function isAbout(term: string): (text: string) => boolean {
  const words = plain(term).split(' ');
  return text => words.every(word => plain(text).includes(word));
}

/** Asks for suggestions while a term is typed. Until they come, those for the term before stay as far as they fit. */
export class SuggestionSource extends StateContainer<Suggestions> {
  state: Suggestions = { richSearchLoading: false, autoCompleteTerms: [], productSuggestion: [] };

  private timer?: ReturnType<typeof setTimeout>;
  private term = '';
  private readonly question = new LiveQuery('rich-search', {
    fetchPolicy: 'no-cache',
    renew: () => void this.ask(this.term),
  });

  /** Asks once the term has stayed the same for a moment. */
  setTerm(term: string): void {
    this.cancel();
    const isWorthAsking = term.length >= MIN_LENGTH;
    if (term !== this.term) this.keepFitting(isWorthAsking ? isAbout(term) : () => false);
    this.term = term;
    this.setState({ richSearchLoading: isWorthAsking });
    if (isWorthAsking) this.timer = setTimeout(() => void this.ask(term), PAUSE);
  }

  cancel(): void {
    clearTimeout(this.timer);
  }

  /** Drops the answer that is on its way, too. */
  stop(): void {
    this.cancel();
    this.question.reset();
  }

  /** An answer that is on its way is about the term before. */
  private keepFitting(fits: (text: string) => boolean): void {
    this.question.reset();
    this.setState(({ autoCompleteTerms, productSuggestion }) => ({
      autoCompleteTerms: autoCompleteTerms.filter(({ text }) => fits(text)),
      productSuggestion: productSuggestion.filter(({ title }) => fits(title)),
    }));
  }

  private async ask(term: string): Promise<void> {
    const deviceId = await Container.get(LinxImpulseService).associateDevice();
    const showsProducts = await Container.get(SearchProvider).getEnableProductSuggestion();
    if (term !== this.term) return;
    const enableMarketplace = isOn('enable_marketplace');
    const answer = await this.question.ask(() => {
      const branchIdBranchStockId = Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp;
      return { term, deviceId, enableMarketplace, branchIdBranchStockId };
    });
    if (!answer) return;
    this.setState({ richSearchLoading: false });
    const found = answer.error ? undefined : answer.data.richSearch;
    if (!found) return;
    this.setState({
      autoCompleteTerms: suggestedTerms(found),
      productSuggestion: (showsProducts && found.productSuggestion) || [],
    });
  }
}
