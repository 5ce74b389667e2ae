import { LiveQuery } from '~/app/core/query';
import type { StateContainer } from '~/app/core/StateContainer';
import type { AdherenceState, Care } from './AdherenceState';

const FIRST_PAGE_LENGTH = '15';

interface Filters {
  term?: string;
  offset?: string;
  limit?: string;
}

/** The cares that a medicine may be taken for, page by page. Only the last question counts. */
export class CareList {
  private readonly question = new LiveQuery('care-list', { fetchPolicy: 'no-cache' });

  constructor(private readonly owner: StateContainer<AdherenceState>) {}

  first(): Promise<Care[]> {
    this.owner.setState({ cares: [], listCaresMetadata: null, listCareSearch: null });
    return this.ask({ limit: FIRST_PAGE_LENGTH });
  }

  search(term: string): Promise<Care[]> {
    this.owner.setState({ listCaresMetadata: null, listCareSearch: term });
    return this.ask({ term });
  }

  more(): Promise<Care[]> {
    const { cares, listCaresMetadata: last, listCareSearch: term, loadingCares } = this.owner.state;
    if (!last || loadingCares) return Promise.resolve(cares);
    const offset = String(last.offset + last.limit);
    return this.ask(term ? { offset, term } : { offset }, cares);
  }

  private async ask(filters: Filters, before: Care[] = []): Promise<Care[]> {
    this.owner.setState({ loadingCares: true, errorCares: false });
    const answer = await this.question.ask({ filters });
    if (answer && !answer.error) {
      const page = answer.data.listCare;
      const { offset, limit, pages } = page.metadata;
      const listCaresMetadata = { offset, limit, pages, hasNextPage: offset / limit !== pages - 1 };
      this.owner.setState({ cares: [...before, ...page.cares_info], listCaresMetadata, loadingCares: false });
    } else if (answer) {
      this.owner.setState(({ cares }) => ({ loadingCares: false, errorCares: cares.length === 0 }));
    }
    return this.owner.state.cares;
  }
}
