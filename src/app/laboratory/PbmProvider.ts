import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { PbmStatusType } from '~/app/core/enums';
import {
  type Answered,
  type MutationData,
  type MutationVariables,
  mutate,
  mutateOrThrow,
  type OperationCallbacks,
  type QueryData,
  query,
  type RequestFailure,
  RetryOnReturn,
  withCallbacks,
} from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { laboratoryEvents } from './laboratoryEvents';

type ActivationResult = MutationData<'activate-pbm'>['activatePbm'];
export type PbmProgram = QueryData<'list-pbm'>['listPbm'][number];

/** What a step with a programme came to. */
export type PbmActivationResult = Pick<ActivationResult, 'status'> & Partial<ActivationResult>;

/** What a step with a programme came to, under the name of its operation. */
export interface ProgrammeAnswer {
  activatePbm?: PbmActivationResult;
  deactivatePbm?: PbmActivationResult;
  preAuth?: PbmActivationResult;
}

/** Each step can be sent again when its answer got lost. */
const STEP = { whenLost: 'repeat' } as const;

interface ProgrammeProduct {
  sku: number;
  skuString: string;
}

interface PricedByProgramme {
  pbm?: { minPrice?: { value: number; label: string } | null } | null;
}

interface PbmState {
  /** The switches, as they were when the container was made. */
  showPbmPoints: boolean;
  isBuyPbmFromProductListEnable: boolean;
  isShowPbmPriceOnProductList: boolean;
  pbmEnableLGPDTerms: boolean;
  showReceiptPreAuth: boolean;
  enableCardPbm: boolean;
  /** An operation is running. */
  isLoading: boolean;
  /** A discount is being removed; the caller clears it when it has handled the result. */
  isLoadingRemoveBenefit: boolean;
  loadings: { signUpProductPatientPbmFlow: boolean };
  isPbmApplied: boolean;
  /** The product page has bought at the plain price beside the programme's. */
  isPbmAppliedFromOtherOptions: boolean;
  pbmList?: readonly PbmProgram[];
}

/** The programmes' callbacks hear first that nothing runs any more, and the caller names the screen with them. */
const stepWithCallbacks =
  <Input, Data>(step: (input: Input, screenName?: string) => Promise<Answered<Data>>) =>
  (callbacks: OperationCallbacks<Data>, screenName?: string) =>
    withCallbacks(async (input: Input) => {
      const answer = await step(input, screenName);
      callbacks.isLoading?.(false);
      return answer;
    })(callbacks);

/** The laboratories' discount programmes: where they show, what a cart takes of them, and the steps to a discount. */
export class PbmProvider extends CustomerContainer<PbmState> {
  state: PbmState = {
    ...this.init(),
    isLoading: false,
    isLoadingRemoveBenefit: false,
    loadings: { signUpProductPatientPbmFlow: false },
    isPbmApplied: false,
    isPbmAppliedFromOtherOptions: false,
  };
  private running = 0;
  private readonly listUnknown = new RetryOnReturn();

  isShowPbmPointsEnable = (): boolean => this.state.showPbmPoints;
  isBuyPbmFromProductListEnable = (): boolean => this.state.isBuyPbmFromProductListEnable;
  isPriceOnProductListEnable = (): boolean => this.state.isShowPbmPriceOnProductList;
  isPbmLGPDTermsEnable = (): boolean => this.state.pbmEnableLGPDTerms;
  isShowReceiptPreAuth = (): boolean => this.state.showReceiptPreAuth;

  isHomePbmProgramListPage = (pageOrigin?: string): boolean => pageOrigin === 'HOME_PBM_PROGRAM_LIST';

  /** The price that a programme's members pay. */
  getDiscountPrice = ({ pbm }: PricedByProgramme) => (pbm?.minPrice?.value ? pbm.minPrice : undefined);
  getDiscountPricePbmValue = (product: PricedByProgramme): number =>
    this.getDiscountPrice(product)?.value ?? 0;

  /** A cart takes the discount of one programme. */
  isValidPbmRules = (
    cart: { idPbm?: string | number | null } | null,
    { pbm }: { pbm?: { idPbm?: string | number | null } | null },
    screenName?: string,
  ): boolean => {
    if (!cart?.idPbm || String(cart.idPbm) === String(pbm?.idPbm)) return true;
    laboratoryEvents.programmesMixed(screenName);
    return false;
  };

  /** Asks a programme whether it takes so many units at its price. */
  authorize(units: MutationVariables<'pre-auth'>, screenName?: string) {
    return this.takeStep(mutateOrThrow('pre-auth', units, STEP), screenName);
  }

  /** Gets a programme's price for a product, or what the programme wants to know first. */
  activate(units: MutationVariables<'activate-pbm'>, screenName?: string) {
    return this.takeStep(mutateOrThrow('activate-pbm', units, STEP), screenName);
  }

  /** Gives a product's discount back. */
  deactivate({ sku, skuString }: ProgrammeProduct, screenName?: string) {
    this.setState({ isLoadingRemoveBenefit: true });
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const variables = { skus: [sku], skusString: [skuString], branchIdBranchStockIdWhenUserOpenApp };
    return this.takeStep(mutateOrThrow('deactivate-pbm', variables, STEP), screenName);
  }

  /** What the cart gets at a programme's price. */
  findDiscountedSkus = () => this.whileLoading(query('list-activate-pbm-skus', { cartToken: '' }));

  /** Whether the CPF has an account. */
  findAccount = (data: string) =>
    this.whileLoading(query('check-email-cpf', { data }, { fetchPolicy: 'no-cache' }));

  /** The same for those who hand over callbacks: `preAuth(callbacks, screenName)(units)`. */
  preAuth = stepWithCallbacks((units: MutationVariables<'pre-auth'>, screenName) =>
    this.authorize(units, screenName),
  );
  activatePbm = stepWithCallbacks((units: MutationVariables<'activate-pbm'>, screenName) =>
    this.activate(units, screenName),
  );
  deactivatePbm = stepWithCallbacks((product: ProgrammeProduct, screenName) =>
    this.deactivate(product, screenName),
  );
  listActivatePbmSkus = stepWithCallbacks<void, QueryData<'list-activate-pbm-skus'>>(this.findDiscountedSkus);
  checkEmailCpf = stepWithCallbacks(this.findAccount);

  /** Every programme there is. */
  loadPbmList = async (): Promise<void> => {
    const answer = await this.whileLoading(query('list-pbm'));
    if (answer.error) this.listUnknown.later(answer.error, this.loadPbmList);
    else this.setState({ pbmList: answer.data.listPbm });
  };

  /** Tells a programme which doctor has prescribed a product to its patient. */
  async signUpProductPatientPbmFlow(
    signUp: MutationVariables<'pbm-sign-up'>['signUp'],
    flow?: string | null,
  ): Promise<MutationData<'pbm-sign-up'> | undefined> {
    this.setState({ loadings: { signUpProductPatientPbmFlow: true } });
    const answer = await mutate('pbm-sign-up', { signUp, flow }, { whenLost: 'repeat' });
    this.setState({ loadings: { signUpProductPatientPbmFlow: false } });
    return answer;
  }

  /** The product page hands over what its step came to: prices of the cart may have changed with it. */
  handleActivatePbmDiscount = ({ product }: PbmActivationResult): void => {
    this.setState({ isPbmApplied: product?.pbm?.isApplied ?? false });
    this.readCart();
  };

  /** Its prices may have changed with a discount. */
  readCart = (): void => {
    const cart = Container.get(CartProvider);
    if (cart.state.productQuantity > 0) void cart.queryCart();
  };

  private init() {
    return {
      showPbmPoints: isOn('pbm_display_points'),
      isBuyPbmFromProductListEnable: isOn('pbm_buy_from_product_list'),
      isShowPbmPriceOnProductList: isOn('pbm_show_min_price_product_card'),
      pbmEnableLGPDTerms: isOn('pbm_enable_external_lgpd_terms'),
      showReceiptPreAuth: isOn('pbm_show_receipt_pre_authorization'),
      enableCardPbm: isOn('enable_card_pbm'),
    };
  }

  /** Takes what a step with a programme came to: the discount's token, and a word to analytics. */
  private async takeStep<Answer extends ProgrammeAnswer>(
    sent: Promise<Answer>,
    screenName?: string,
  ): Promise<Answered<Answer>> {
    const answer = await this.whileLoading(this.settle(sent));
    if (answer.error) laboratoryEvents.failed(answer.error.message, screenName);
    else laboratoryEvents.answered(answer.data, screenName);
    return answer;
  }

  /** The token is there before anybody hears of the discount. */
  private async settle<Answer extends ProgrammeAnswer>(sent: Promise<Answer>): Promise<Answered<Answer>> {
    let data: Answer;
    try {
      data = await sent;
    } catch (error) {
      return { error: error as RequestFailure };
    }
    await this.keepToken(data);
    if (data.activatePbm?.status === PbmStatusType.sucesso)
      this.setState({ isPbmAppliedFromOtherOptions: false });
    return { data };
  }

  private async whileLoading<Result>(work: Promise<Result>): Promise<Result> {
    this.running += 1;
    this.setState({ isLoading: true });
    try {
      return await work;
    } finally {
      this.running -= 1;
      this.setState({ isLoading: this.running > 0 });
    }
  }

  /** An answer without a token leaves the discount as it is, unless it has ended one. */
  private async keepToken({ activatePbm, deactivatePbm }: ProgrammeAnswer): Promise<void> {
    const hasEnded = deactivatePbm?.status === PbmStatusType.sucesso;
    const pbmToken = activatePbm?.pbmToken || deactivatePbm?.pbmToken || null;
    if (!pbmToken && !hasEnded) return;
    const session = Container.get(UserProvider);
    await session.setTokenData({ ...session.getTokenData(), pbmToken });
  }
}
