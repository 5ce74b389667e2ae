import { type DIContainerImpl, LatestOnly, messageFor, NotFoundError } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { MedicationRegisterDTO, RegisterMedicationState } from '../model';
import { AbstractTreatmentController } from './AbstractController';

/** A search begins with so many letters. */
export const SEARCH_THRESHOLD = 2;
const PURCHASES = 'Últimas compras';
const FOUND = 'Resultados da busca';

/** Base of those that let the customer choose a medicine. Only the newest question counts. */
export abstract class MedicationSearchController extends AbstractTreatmentController<RegisterMedicationState> {
  protected readonly question = new LatestOnly();
  /** A choice is being saved: what was typed before may be on its way still. */
  protected isSaving = false;
  private purchases?: Pick<RegisterMedicationState, 'title' | 'results'>;

  constructor(container: DIContainerImpl) {
    super(container, {
      loading: true,
      title: '',
      results: [],
      medication: null,
      errorMessage: '',
      successMessage: '',
    });
  }

  onLoadLastPurchases(): Promise<void> {
    return this.ask(PURCHASES, this.getPurchases);
  }

  async onSearch(text: string): Promise<void> {
    const query = text.trim();
    if (query.length < SEARCH_THRESHOLD) return;
    await this.ask(FOUND, user => this.container.inject('TreatmentRepository').search(query, user));
  }

  /** The last purchases are there again at once, while they are asked for anew. */
  onCancelSearch(): Promise<void> {
    return this.ask(PURCHASES, this.getPurchases, async () => true, this.purchases);
  }

  private readonly getPurchases = async (user: User) => {
    const results = await this.container.inject('TreatmentRepository').getLastPurchases(user);
    this.purchases = { title: results.length ? PURCHASES : '', results };
    return results;
  };

  private async ask(
    title: string,
    load: (user: User) => Promise<MedicationRegisterDTO[]>,
    isAllowed = () => this.guard(),
    known?: Partial<RegisterMedicationState>,
  ): Promise<void> {
    if (this.isSaving) return;
    const isLast = this.question.begin();
    const end = (state: Partial<RegisterMedicationState>) => {
      if (isLast()) this.show({ loading: false, ...state });
    };
    if (known) this.show({ loading: false, ...known });
    else this.setState({ loading: true });
    try {
      if (!(await isAllowed())) return end(this.getShown());
      const results = await load(await this.getUser());
      end({ title: results.length || title === FOUND ? title : '', results });
    } catch (error) {
      if (known) return;
      end({ title, errorMessage: error instanceof NotFoundError ? '' : messageFor(error) });
    }
  }

  /** What was chosen before is saved still, but nobody waits for it. */
  protected override beginAnew(): void {
    super.beginAnew();
    this.isSaving = false;
    this.purchases = undefined;
  }

  protected getShown(): Pick<RegisterMedicationState, 'title' | 'results'> {
    const { title, results } = this.getState();
    return { title, results };
  }
}
