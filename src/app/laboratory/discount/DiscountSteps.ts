import type { FormSubmitResult } from '~/app/components/form';
import { Container } from '~/app/core/container';
import { PbmBoardType, PbmStatusType } from '~/app/core/enums';
import { formatCpf, isCPF } from '~/app/core/format';
import type { MutationVariables, RequestFailure } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { laboratoryEvents } from '../laboratoryEvents';
import { type PbmActivationResult, PbmProvider, type ProgrammeAnswer } from '../PbmProvider';
import type { PrescriptionData } from './PbmBannerMed';
import type { AccountModalType } from './PbmModal';
import {
  askConsent,
  type DiscountedProduct,
  openSignUp,
  openSite,
  showError,
  siteOf,
} from './programmePages';

interface DiscountOwner {
  product: DiscountedProduct;
  /** How many units the discount is for. */
  quantity: number;
  screenName: string;
  /** Hears what changed the product's prices. */
  onChange: (result: PbmActivationResult) => void;
  /** Nobody could say what became of a step, so the product's prices have to be asked for. */
  onDoubt: () => unknown;
  /** The purchase that the discount is for, reported as one and not. */
  buy?: () => Promise<unknown>;
  add?: () => Promise<unknown>;
  /** Keeps the owner busy while a step runs. */
  during?: (work: () => Promise<unknown>) => Promise<unknown>;
}

/** What the programme wants to know: the whole prescription, or only who has written it. */
type RequestedData = 'prescription' | 'doctor';

type RecipeData = MutationVariables<'activate-pbm'>['recipeData'];

interface DiscountState {
  /** CPF, programme card or coupon, as it was typed. */
  identifier: string;
  isIdentifierMissing: boolean;
  isBusy: boolean;
  isRemoving: boolean;
  accountModal?: AccountModalType;
  requestedData?: RequestedData;
  /** The programme that the cart has already. */
  conflict?: PbmActivationResult['pbm'];
  /** The sign-up is on the programme's own site. */
  offersSite: boolean;
}

/** The way to a laboratory's price, through all that its programme may ask for, and back. */
export class DiscountSteps extends StateContainer<DiscountState> {
  state: DiscountState = {
    identifier: '',
    isIdentifierMissing: false,
    isBusy: false,
    isRemoving: false,
    offersSite: false,
  };
  private readonly programme = Container.get(PbmProvider);
  private readonly session = Container.get(UserProvider);
  private isOpen = true;
  private running = 0;
  /** The prescription that the last activation carried. */
  private recipeData: RecipeData;
  private patient: Pick<PbmActivationResult, 'idPatient'> & { formType?: string | null } = {};

  constructor(private owner: DiscountOwner) {
    super();
  }

  /** Keeps up with what the owner says. */
  follow(owner: DiscountOwner): void {
    this.owner = owner;
  }

  /** A login or a sign-up may end when nobody waits for it any more. */
  open = (): (() => void) => {
    this.isOpen = true;
    return () => {
      this.isOpen = false;
    };
  };

  setIdentifier = (identifier: string): void =>
    this.setState({ identifier, isIdentifierMissing: false, offersSite: false });

  /** Asks for the discount. Those who aren't logged in learn first whether they have an account. */
  activatePbmValidation = async (): Promise<void> => {
    const { identifier, isBusy } = this.state;
    if (isBusy) return;
    if (!identifier.trim()) {
      this.setState({ isIdentifierMissing: true });
      return;
    }
    if (this.session.isLogged()) return this.activatePbm();
    // The number of a card or a coupon tells nothing of an account; the login has the way to a new one too.
    if (!isCPF(identifier)) return this.logIn();
    await this.whileBusy(() =>
      this.programme.checkEmailCpf({
        onSuccess: ({ checkEmailCpf }) =>
          this.setState({ accountModal: checkEmailCpf.userExist ? 'registerFound' : 'registerNotFound' }),
        onError: this.handleMutationError,
      })(identifier),
    );
  };

  /** Leads to the login or to a new account, and goes on after it. */
  handleFlowRedirect = (): void => {
    const { accountModal, identifier } = this.state;
    this.closeAccountModal();
    const initialData = { cpf: identifier };
    if (accountModal === 'registerFound') this.logIn(initialData);
    else Navigation.push('SignUpPage', { initialData, onSuccess: () => void this.activatePbm() });
  };

  activatePbm = async (recipeData?: RecipeData): Promise<void> => {
    if (!this.isOpen) return;
    this.recipeData = recipeData;
    const { product, quantity, screenName } = this.owner;
    laboratoryEvents.activationSent();
    await this.whileBusy(() =>
      this.programme.activatePbm(
        { onSuccess: this.handleMutationSuccess, onError: this.handleMutationError },
        screenName,
      )({
        sku: product.sku,
        skuString: product.skuString,
        cpf: this.state.identifier,
        qty: quantity,
        recipeData: recipeData ?? null,
        branchIdBranchStockIdWhenUserOpenApp: this.getRegion(),
      }),
    );
  };

  /** What the customer presses to buy at the programme's price. */
  buyWithDiscount = (isApplied: boolean): Promise<void> => {
    laboratoryEvents.discountWanted(this.owner.screenName);
    return isApplied ? this.preAuth() : this.activatePbmValidation();
  };

  /** Buys with the discount that is in force, if the programme pays for so many units. */
  preAuth = async (): Promise<void> => {
    const { product, quantity, screenName } = this.owner;
    if (this.state.isBusy) return;
    await this.whileBusy(() =>
      this.programme.preAuth(
        { onSuccess: this.handlePreAuth, onError: this.handleMutationError },
        screenName,
      )({
        sku: product.sku,
        skuString: product.skuString,
        qty: quantity,
        addCartQty: true,
        token: this.session.getToken(),
        cartToken: this.session.getTokenData()?.cartToken,
      }),
    );
  };

  /** Gives the discount back. */
  deactivatePbm = async (): Promise<void> => {
    this.setState({ isRemoving: true });
    if (await this.remove()) this.setIdentifier('');
    this.setState({ isRemoving: false });
  };

  /** Gives up the programme that the cart has, for this one, which has nothing more to ask. */
  handlePbmAlertTap = async (): Promise<void> => {
    this.closeConflict();
    let isRemoved = false;
    await this.whileBusy(async () => {
      isRemoved = await this.remove();
    });
    if (isRemoved) await this.activatePbm(this.recipeData);
  };

  /** What the programme wanted to know has been typed. */
  activatePbmRecipeData = async ({ data, error }: FormSubmitResult<PrescriptionData>): Promise<void> => {
    const { screenName } = this.owner;
    if (Object.keys(error).length > 0 || this.state.isBusy) return;
    if (this.state.requestedData === 'doctor') {
      laboratoryEvents.doctorGiven(screenName);
      await this.whileBusy(() => this.signUpPatient(data));
      return;
    }
    laboratoryEvents.prescriptionGiven(screenName);
    await this.activatePbm({
      doctorName: '',
      doctorRegister: Number.parseInt(data.doctorRegister, 10),
      registerType: 1,
      doctorUf: data.doctorState,
      recipeDate: data.recipeDate,
    });
  };

  dismissModal = (): void => {
    const { screenName } = this.owner;
    if (this.state.requestedData === 'doctor') laboratoryEvents.doctorRefused(screenName);
    else laboratoryEvents.prescriptionRefused(screenName);
    this.setState({ requestedData: undefined });
  };

  openSite = (): void => {
    openSite(this.owner.product);
    this.setState({ offersSite: false });
  };

  closeAccountModal = (): void => this.setState({ accountModal: undefined });
  closeConflict = (): void => this.setState({ conflict: undefined });

  /** What an activation came to: the price, or what the programme still asks for. */
  private handleMutationSuccess = async ({ activatePbm: result }: ProgrammeAnswer): Promise<void> => {
    this.setState({ requestedData: undefined });
    if (!result || !this.isOpen) return;
    switch (result.status) {
      case PbmStatusType.sucesso:
        await this.handleActivated(result);
        break;
      case PbmStatusType.conflito:
        this.setState({ conflict: result.pbm });
        break;
      case PbmStatusType.dadosReceita:
        if (this.programme.isShowReceiptPreAuth()) this.setState({ requestedData: 'prescription' });
        break;
      case PbmStatusType.dadosMedico:
        this.patient = { idPatient: result.idPatient, formType: result.pbm?.formType };
        this.setState({ requestedData: 'doctor' });
        break;
      case PbmStatusType.cadastro:
        this.signUp(result);
        break;
      case PbmStatusType.acceptLgpd:
        askConsent(result);
        break;
      default:
        showError(result.message);
    }
  };

  private handlePreAuth = async ({ preAuth: result }: ProgrammeAnswer): Promise<void> => {
    if (result?.status === PbmStatusType.sucesso) {
      this.takeResult(result);
      await this.owner.add?.();
    } else if (result?.status === PbmStatusType.error) showError(result.message);
  };

  private takeResult(result: PbmActivationResult): void {
    this.owner.onChange(result);
    this.programme.handleActivatePbmDiscount(result);
  }

  private async handleActivated(result: PbmActivationResult): Promise<void> {
    this.takeResult(result);
    this.setState({ offersSite: false, identifier: formatCpf(this.session.getUserCPF()) });
    await this.owner.buy?.();
  }

  private logIn(initialData?: { cpf: string }): void {
    const props = { initialData, onSuccess: () => void this.activatePbm() };
    Container.get(AuthProvider).navigateToLogin({ props });
  }

  /** On the programme's site or in the app. */
  private signUp(result: PbmActivationResult): void {
    const { product, buy } = this.owner;
    if (siteOf(product)) this.setState({ offersSite: true });
    else openSignUp(result, product, this.state.identifier, buy && (() => void this.activatePbm()));
  }

  /** Names the doctor who has prescribed the product, which then can be activated. */
  private async signUpPatient({ doctorRegister, doctorState }: PrescriptionData): Promise<void> {
    const { product, buy } = this.owner;
    const { idPatient, formType } = this.patient;
    const signUp = {
      doctorName: '',
      boardNumber: doctorRegister,
      boardType: PbmBoardType.crm,
      doctorState,
      sku: product.sku,
      skuString: product.skuString,
      cpf: this.state.identifier,
      idPatient,
    };
    const answer = await this.programme.signUpProductPatientPbmFlow(signUp, buy && formType);
    if (answer?.signUpPbm.status === PbmStatusType.sucesso) await this.activatePbm();
    else if (!answer || buy) this.setState({ requestedData: undefined });
  }

  private async remove(): Promise<boolean> {
    const { product, screenName } = this.owner;
    let isRemoved = false;
    laboratoryEvents.deactivationSent();
    await this.programme.deactivatePbm(
      {
        onSuccess: ({ deactivatePbm: result }) => {
          isRemoved = result?.status === PbmStatusType.sucesso;
          if (result && isRemoved) this.takeResult(result);
          else showError(result?.message);
        },
        onError: this.handleMutationError,
      },
      screenName,
    )(product);
    this.programme.setState({ isLoadingRemoveBenefit: false });
    return isRemoved;
  }

  private handleMutationError = ({ message, isInDoubt }: RequestFailure): void => {
    this.setState({ requestedData: undefined });
    showError(message);
    if (!isInDoubt) return;
    this.owner.onDoubt();
    this.programme.readCart();
  };

  private getRegion() {
    return Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp;
  }

  private async whileBusy(work: () => Promise<unknown>): Promise<void> {
    const { during = run => run() } = this.owner;
    this.running += 1;
    this.setState({ isBusy: true });
    try {
      await during(work);
    } finally {
      this.running -= 1;
      this.setState({ isBusy: this.running > 0 });
    }
  }
}
