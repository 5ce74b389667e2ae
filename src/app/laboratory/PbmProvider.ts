import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { PbmStatusType } from '~/app/core/enums';
import {
  type Answered,
  type MutationData,
  type MutationVariables,
  mutate,
  type QueryData,
  query,
  type RequestFailure,
  RetryOnReturn,
} from '~/app/core/graphql';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { laboratoryEvents } from './laboratoryEvents';

type ActivationResult = MutationData<'activate-pbm'>['activatePbm'];
export type PbmProgram = QueryData<'list-pbm'>['listPbm'][number];

/** What a step with a programme came to. */
export type PbmActivationResult = Pick<ActivationResult, 'status'> & Partial<ActivationResult>;

/** It has one of the three. */
export interface ProgrammeAnswer {
  activatePbm?: PbmActivationResult;
  deactivatePbm?: PbmActivationResult;
  preAuth?: PbmActivationResult;
}

export interface OperationCallbacks<Answer = ProgrammeAnswer> {
  onSuccess: (answer: Answer) => unknown;
  onError: (error: RequestFailure) => unknown;
  isLoading?: (isLoading: boolean) => void;
}

type Send<Answer> = (hooks: { onError: (error: RequestFailure) => unknown }) => Promise<Answer | undefined>;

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
  preAuth =
    (callbacks: OperationCallbacks, screenName?: string) =>
    (variables: MutationVariables<'pre-auth'>): Promise<void> =>
      this.change(callbacks, screenName, hooks =>
        mutate('pre-auth', variables, { ...hooks, whenLost: 'repeat' }),
      );

  activatePbm =
    (callbacks: OperationCallbacks, screenName?: string) =>
    (variables: MutationVariables<'activate-pbm'>): Promise<void> =>
      this.change(callbacks, screenName, hooks =>
        mutate('activate-pbm', variables, { ...hooks, whenLost: 'repeat' }),
      );

  deactivatePbm =
    (callbacks: OperationCallbacks, screenName?: string) =>
    ({ sku, skuString }: ProgrammeProduct): Promise<void> => {
      this.setState({ isLoadingRemoveBenefit: true });
      const variables = { skus: [sku], skusString: [skuString] };
      return this.change(callbacks, screenName, hooks =>
        mutate('deactivate-pbm', variables, { ...hooks, whenLost: 'repeat' }),
      );
    };

  /** What the cart gets at a programme's price. */
  listActivatePbmSkus =
    (callbacks: OperationCallbacks<QueryData<'list-activate-pbm-skus'>>) => (): Promise<void> =>
      this.ask(callbacks, query('list-activate-pbm-skus', { cartToken: '' }));

  /** Every programme there is. */
  loadPbmList = (): Promise<void> =>
    this.ask<QueryData<'list-pbm'>>(
      {
        onSuccess: ({ listPbm }) => this.setState({ pbmList: listPbm }),
        onError: failure => this.listUnknown.later(failure, this.loadPbmList),
      },
      query('list-pbm'),
    );

  /** Whether the CPF has an account. */
  checkEmailCpf =
    (callbacks: OperationCallbacks<QueryData<'check-email-cpf'>>) =>
    (data: string): Promise<void> =>
      this.ask(callbacks, query('check-email-cpf', { data }, { fetchPolicy: 'no-cache' }));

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

  private async change(
    callbacks: OperationCallbacks,
    screenName: string | undefined,
    send: Send<ProgrammeAnswer>,
  ): Promise<void> {
    await this.run<ProgrammeAnswer>(
      {
        ...callbacks,
        onSuccess: answer => {
          laboratoryEvents.answered(answer, screenName);
          return callbacks.onSuccess(answer);
        },
        onError: error => {
          laboratoryEvents.failed(error.message, screenName);
          return callbacks.onError(error);
        },
      },
      async hooks => {
        const answer = await send(hooks);
        if (answer) await this.keepToken(answer);
        return answer;
      },
    );
  }

  private ask<Data>(callbacks: OperationCallbacks<Data>, asked: Promise<Answered<Data>>): Promise<void> {
    return this.run(callbacks, async ({ onError }) => {
      const answer = await asked;
      if (!answer.error) return answer.data;
      onError(answer.error);
      return undefined;
    });
  }

  /** Ends when the callbacks have. */
  private async run<Answer>(
    { onSuccess, onError, isLoading }: OperationCallbacks<Answer>,
    send: Send<Answer>,
  ): Promise<void> {
    const count = (change: 1 | -1) => {
      this.running += change;
      this.setState({ isLoading: this.running > 0 });
      isLoading?.(change > 0);
    };
    count(1);
    const failures: RequestFailure[] = [];
    const answer = await send({ onError: error => failures.push(error) });
    count(-1);
    if (answer) await onSuccess(answer);
    for (const failure of failures) await onError(failure);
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
