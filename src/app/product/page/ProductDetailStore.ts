import { LatestOnly } from '@zq-bc/ports';
import { type BenefitDiscount, BenviraProvider } from '~/app/benefits';
import { AnalyticsSendAtivarBeneficioOnPDP } from '~/app/benefits/shared';
import { isSellable } from '~/app/catalogue/shared';
import { sellerIsZQ } from '~/app/core/address';
import { ZqMcpProvider } from '~/app/core/campaign';
import { Container } from '~/app/core/container';
import type { FailureKind } from '~/app/core/graphql';
import { askAhead, askForPage, LiveQuery } from '~/app/core/query';
import { type BranchStockPair, PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { UserProvider } from '~/app/core/session';
import type { PbmActivationResult } from '~/app/laboratory';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import type { ProductBenefit } from '../benefit/presentBenefit';
import { isForSale, type ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { productEvents } from '../productEvents';
import { RegionCheck } from '../RegionCheck';
import { askForShipping } from '../shipping/ShippingConsult';

/** Names a product by one of its codes. */
export interface ProductDetailParams {
  sku?: number | string;
  skuString?: string;
  /** The bar code. */
  ean?: number | string;
  /** What a search result says of itself. */
  nrp?: string | null;
  clickUrl?: string | null;
  deviceId?: string;
  /** The end of the flash offer that led here. */
  expiration?: string;
  /** A card asked for the postal code before it led here. */
  searchResultsZipCodeButton?: boolean;
  /** The personalised offer that led here. */
  zivoCode?: string;
}

interface ProductDetailState {
  product?: ProductDetail;
  loading: boolean;
  failure?: FailureKind | 'notFound';
  /** The page is in front. */
  isVisible: boolean;
  showSearchInput: boolean;
  /** How many units the page's buttons add. */
  qtdCart: number;
  benefit: ProductBenefit;
  /** Nobody could be asked what the customer's benefit cards save. */
  isBenefitUnknown: boolean;
  /** The chosen benefit's card could not be activated. */
  hasActivationFailed: boolean;
}

/** So long, in milliseconds, does a purchase wait for what the customer's benefit cards would save. */
const PATIENCE = 3000;

const noBenefit: ProductBenefit = { loading: false, listDiscounts: [], isActiveBenefit: false };

/** One product's page: the product, what is known of it for this customer, and how many of it are to be bought. */
export class ProductDetailStore extends StateContainer<ProductDetailState> {
  state: ProductDetailState = {
    loading: true,
    isVisible: false,
    showSearchInput: false,
    qtdCart: 1,
    benefit: noBenefit,
    isBenefitUnknown: false,
    hasActivationFailed: false,
  };
  private readonly region = new RegionCheck(() => this.state.product);
  private readonly prices = Container.get(PriceProvider);
  private readonly question = new LiveQuery('product', { fetchPolicy: 'network-only', renew: null });
  private readonly session = Container.get(UserProvider);
  private pricedFor?: string;
  private readonly benefitQuestion = new LatestOnly();
  /** Whose the benefits are. */
  private benefitsOf?: ReturnType<UserProvider['getCustomerId']>;
  private unfollowPrices?: () => void;

  constructor(readonly params: ProductDetailParams) {
    super();
  }

  /** Whether the product on show has one of these codes. */
  shows({ sku, skuString }: ProductDetailParams): boolean {
    const shown = this.state.product?.skuString;
    return shown !== undefined && (shown === skuString || shown === String(sku));
  }

  /** The page is opening: what it shows first is on its way meanwhile, where the region is known. */
  prepare(): void {
    askForPage('product', this.getQuestion(), 'network-only');
    this.askForParts();
  }

  async open(): Promise<void> {
    this.askForParts();
    const { sku, skuString } = this.params;
    const search = Container.get(SearchProvider);
    const isReported = await search.getEnableLinxPdp();
    this.setState({ showSearchInput: await search.getEnableSearchInputPdp() });
    if (isReported) {
      void Container.get(LinxImpulseService).postLinx('product', { pid: String(sku ?? skuString ?? '') });
    }
    productEvents.opened();
    void this.askAhead();
    // Who comes by a link would else see prices of no region first.
    await this.prices.whenSettled();
    await this.productQuery();
  }

  /** Always asks the back end, so that prices and stock are of now. */
  productQuery = async (): Promise<void> => {
    this.setState({ loading: true, failure: undefined });
    const answer = await this.question.ask(() => this.getQuestion());
    if (!answer) return;
    this.pricedFor = this.prices.getPriceKey();
    const product = answer.error ? undefined : (answer.data.product ?? undefined);
    const isNew = product?.skuString !== this.state.product?.skuString;
    this.setState({
      product,
      failure: product ? undefined : (answer.error?.kind ?? 'notFound'),
      loading: false,
    });
    if (product && isNew) this.handleLoaded(product);
  };

  /** The page has come into view. */
  handleVisit = (): void => {
    this.setState({ isVisible: true });
    this.region.start();
    this.unfollowPrices?.();
    this.unfollowPrices = this.prices.followPrices(this.followPrices);
    // What the cart has of a laboratory's discount may have changed meanwhile.
    if (this.state.product?.pbm && !this.state.loading) void this.productQuery();
    else this.followPrices();
    // Somebody has logged in or out.
    if (this.benefitsOf !== this.session.getCustomerId()) this.askForBenefits();
  };

  handleLeave = (): void => {
    this.setState({ isVisible: false });
    this.region.stop();
    this.unfollowPrices?.();
  };

  /** The customer has given another postal code. */
  handleReload = (): Promise<void> => this.region.ask();

  /** A laboratory's discount has come or gone, and with it the product's prices. */
  handleActivatePbmDiscount = ({ product: changed }: PbmActivationResult): void => {
    this.setState(({ product }) => ({
      product: product && changed?.sku === product.sku ? { ...product, ...changed } : product,
    }));
    const isOver = changed?.pbm && !changed.pbm.isApplied;
    if (isOver) Container.get(SubscriptionCartProvider).handleDeactivatePbmDiscount(String(changed.sku));
  };

  setQuantity = (qtdCart: number): void => this.setState({ qtdCart });

  selectBenefit = (selectedItem: ProductBenefit['selectedItem']): void =>
    this.setState(({ benefit }) => ({ benefit: { ...benefit, selectedItem } }));

  /** Makes the chosen benefit's card the active one, and tells whether it is. */
  handleActivateBenefit = async (): Promise<boolean> => {
    const { selectedItem } = this.state.benefit;
    if (!selectedItem) return false;
    let isActive = false;
    AnalyticsSendAtivarBeneficioOnPDP();
    await Container.get(PriceOptionsProvider).during('BENVIRA', () =>
      Container.get(BenviraProvider).activeBenviraCard({
        clientId: selectedItem.customerId,
        onSuccess: () => {
          isActive = true;
        },
        onError: () => this.setState({ benefit: noBenefit, hasActivationFailed: true }),
      }),
    );
    return isActive;
  };

  /** The customer has read that the activation failed, and can try again. */
  leaveActivationFailure = (): void => {
    this.setState({ hasActivationFailed: false });
    this.askForBenefits();
  };

  askForBenefits = (): void => {
    const { product } = this.state;
    if (product) void this.getBenviraListDiscount(product);
  };

  /** While the region is being looked for: all that the page shows first, with what it costs to get the product home. */
  private async askAhead(): Promise<void> {
    const guess = await this.prices.guessRegion();
    if (!guess) return;
    void this.askWithoutRegion(guess);
    this.askForParts(guess);
  }

  /** What needs no more than the product's number. */
  private askForParts(guess?: BranchStockPair): void {
    const { skuString, branchIdBranchStockId } = this.getQuestion();
    const region = guess ?? branchIdBranchStockId;
    if (!skuString || !(guess || this.prices.isKnown())) return;
    void askAhead('last-product-opinion', { skuString }, region);
    void askAhead('related-products', { skuString, branchIdBranchStockId: region }, region);
  }

  private async askWithoutRegion(guess: BranchStockPair): Promise<void> {
    const answer = await askAhead('product', this.getQuestion(guess), guess, 'network-only');
    const product = answer.error ? null : answer.data.product;
    if (product && isForSale(product) && isSellable(product)) askForShipping(product, guess);
  }

  private getQuestion = (region = this.prices.state.branchIdBranchStockIdWhenUserOpenApp) => {
    const { sku, skuString, ean, nrp, clickUrl, deviceId } = this.params;
    return {
      sku: null,
      skuString: skuString ?? (sku ? String(sku) : undefined),
      ean: ean ? String(ean) : undefined,
      nrp,
      clickUrl,
      deviceId,
      pbmToken: this.session.getTokenData()?.pbmToken,
      branchIdBranchStockId: region,
    };
  };

  /** Prices are a region's and a benefit card's: those of another one come as soon as it is known. */
  private followPrices = (): void => {
    if (this.pricedFor === this.prices.getPriceKey() || this.state.loading) return;
    void this.productQuery().then(this.askForBenefits);
  };

  private handleLoaded(product: ProductDetail): void {
    if (this.params.ean) productEvents.foundByCode(product);
    productEvents.viewed(product);
    this.mcpViewItem(product);
    void Container.get(SubscriptionFlags).getFlags();
    void Container.get(SubscriptionCartProvider).revalidateCart();
    this.region.update();
    void this.getBenviraListDiscount(product);
  }

  /** Tells the campaigns, which may have something to say about the product. */
  private mcpViewItem({ skuString, name, image, price }: ProductDetail): void {
    if (!skuString) return;
    Container.get(ZqMcpProvider).viewItem({
      productId: skuString,
      productName: name,
      evgDescription: name,
      imageUrl: image ?? '',
      price: price?.value ?? 0,
      url: '',
    });
  }

  /** While it is asked anew the list stays, so that nothing jumps; only the purchase waits, for a moment. */
  private async getBenviraListDiscount(product: ProductDetail): Promise<void> {
    const isLast = this.benefitQuestion.begin();
    this.benefitsOf = this.session.getCustomerId();
    if (!product.isBenvira || !sellerIsZQ(product.seller?.id)) {
      this.setState({ benefit: noBenefit, isBenefitUnknown: false });
      return;
    }
    const benefits = Container.get(BenviraProvider);
    let chosen: BenefitDiscount['customerId'] | undefined;
    const take = (listDiscounts: readonly BenefitDiscount[], isBenefitUnknown = false) => {
      if (!isLast()) return;
      // Whoever has lost patience has no list for a while, and the same choice after it.
      chosen = this.state.benefit.selectedItem?.customerId ?? chosen;
      this.setState({
        isBenefitUnknown,
        benefit: {
          loading: false,
          listDiscounts,
          selectedItem: listDiscounts.find(({ customerId }) => customerId === chosen) ?? listDiscounts[0],
          isActiveBenefit: benefits.hasCards(),
        },
      });
    };
    // Nobody without a card waits for what it would save.
    const loading = benefits.state.cards?.length !== 0;
    this.setState(({ benefit }) => ({ benefit: { ...benefit, loading } }));
    const timer = setTimeout(take, PATIENCE, []);
    await benefits.getBenviraListDiscount([product], take, error => take([], !error?.isRefusal));
    clearTimeout(timer);
  }
}
