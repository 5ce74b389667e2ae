import { type DIContainerImpl, LatestOnly, messageFor, NotFoundError } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { ChangeTreatmentReasonState, TreatmentReasonState } from '../model';
import { AbstractTreatmentController } from './AbstractController';
import { SEARCH_THRESHOLD } from './MedicationSearchController';

const REFUSED = 'GUARD ERROR: Efetue o login novamente';

type State = TreatmentReasonState & ChangeTreatmentReasonState;

/** Base of those that let the customer choose what a medicine is taken for. Only the newest question counts. */
export abstract class ReasonSearchController extends AbstractTreatmentController<State> {
  private readonly question = new LatestOnly();
  /** What the list that is shown was asked for, and how far it goes. */
  private query = '';
  private page = 1;

  constructor(container: DIContainerImpl) {
    super(container, {
      loading: 'idle',
      results: [],
      hasNextPage: false,
      medication: null,
      showSuccessMessage: false,
      errorMessage: '',
      successMessage: '',
    });
  }

  loadInitialList(): Promise<void> {
    return this.search('', true);
  }

  async loadMore(): Promise<void> {
    if (this.getState().loading === 'idle') await this.fetch(this.query, this.page + 1);
  }

  async search(text: string, isForced = false): Promise<void> {
    const query = text.trim();
    if (isForced || query.length >= SEARCH_THRESHOLD) await this.fetch(query, 1);
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }

  goToHome(): void {
    this.returnHome();
  }

  private async fetch(query: string, page: number): Promise<void> {
    // What was typed before the choice may be on its way still.
    if (this.getState().loading === 'saving') return;
    await this.attempt(page > 1 ? 'loading-more' : 'full', async () => {
      const reasons = this.container.inject('TreatmentRepository').getReasonsByQuery(query, page);
      const { items, hasMore } = await reasons.catch(error => {
        if (error instanceof NotFoundError) return { items: [], hasMore: false };
        throw error;
      });
      return () => {
        this.query = query;
        this.page = page;
        const earlier = page > 1 ? this.getState().results : [];
        return { results: [...earlier, ...items], hasNextPage: hasMore };
      };
    });
  }

  /** Saves what was chosen, once however often it is asked for. */
  protected async save<Chosen>(
    chosen: Chosen | undefined,
    run: (chosen: Chosen, user: User) => Promise<Partial<State>>,
  ): Promise<void> {
    if (this.getState().loading === 'saving') return;
    if (chosen === undefined) return this.show({ ...this.getState(), errorMessage: REFUSED });
    await this.attempt('saving', async () => {
      const result = await run(chosen, await this.getUser());
      return () => result;
    });
  }

  protected override beginAnew(): void {
    super.beginAnew();
    this.query = '';
    this.page = 1;
  }

  /** What `run` gives is told if nothing newer was asked for. The list stays beside all that happens. */
  private async attempt(loading: State['loading'], run: () => Promise<() => Partial<State>>): Promise<void> {
    const isLast = this.question.begin();
    const tell = (state: Partial<State>) => {
      const { results, hasNextPage } = this.getState();
      if (isLast()) this.show({ results, hasNextPage, ...state });
    };
    tell({ loading });
    try {
      if (!(await this.guard())) return tell({ errorMessage: REFUSED });
      const result = await run();
      if (isLast()) tell(result());
    } catch (error) {
      tell({ errorMessage: messageFor(error) });
    }
  }
}
