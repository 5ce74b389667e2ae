import type { Product } from '~/app/catalogue';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { askForLastRegion, LiveQuery } from '~/app/core/query';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { frequentlyBuyEvents } from './frequentlyBuyEvents';

const SIZE = 14;

interface FrequentlyBuyCarouselState {
  /** There was no answer yet. */
  carouselIsLoading: boolean;
  hasFailed: boolean;
  carouselProductsList: readonly Product[];
  /** Whom the list belongs to. */
  vucCode: string | null;
}

/** What a customer buys often, as the home page's row shows it. */
export class FrequentlyBuyCarouselProvider extends CustomerContainer<FrequentlyBuyCarouselState> {
  state: FrequentlyBuyCarouselState = {
    carouselIsLoading: true,
    hasFailed: false,
    carouselProductsList: [],
    vucCode: null,
  };
  private readonly question = new LiveQuery('frequently-buy', {
    fetchPolicy: 'no-cache',
    renew: () => this.load([]),
  });

  override resetState(): void {
    this.question.reset();
    super.resetState();
  }

  /** Loads the list anew for a visit; the last one stays in view meanwhile. */
  carouselListProducts = async (): Promise<void> => {
    const products = await this.load(this.state.carouselProductsList);
    if (!products) return;
    const codes = products.map(({ skuString }) => skuString);
    frequentlyBuyEvents.found(products, codes);
  };

  /** A failure leaves what is given. */
  private async load(held: readonly Product[]): Promise<readonly Product[] | undefined> {
    const session = Container.get(UserProvider);
    const toQuestion = (vucCode = '') => ({ vucCode, logo: 'QUOR', size: SIZE, page: 0 });
    // The back end remembers the session's region.
    const asked = toQuestion(session.getVucCode() ?? undefined);
    if (asked.vucCode) void askForLastRegion('frequently-buy', () => asked, 'no-cache');
    await Container.get(PriceProvider).whenSettled();
    const vucCode = session.getVucCode();
    if (!vucCode) {
      this.resetState();
      this.setState({ carouselIsLoading: false });
      return undefined;
    }
    const answer = await this.question.ask(toQuestion(vucCode));
    if (!answer) return undefined;
    const products = answer.error ? undefined : (answer.data.getFrequentlyBuyProducts.products ?? []);
    this.setState({
      carouselIsLoading: false,
      hasFailed: !products,
      carouselProductsList: products ?? held,
      vucCode,
    });
    return products;
  }
}
