import type { FormSubmitResult } from '~/app/components/form';
import { Container } from '~/app/core/container';
import { PbmBoardType, PbmStatusType } from '~/app/core/enums';
import { formatCpf, isCPF } from '~/app/core/format';
import type { MutationVariables, RequestFailure } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { laboratoryEvents } from '../laboratoryEvents';
import { type PbmActivationResult, PbmProvider } from '../PbmProvider';
import type { DiscountOwner, DiscountState } from './discountState';
import type { PrescriptionData } from './PbmBannerMed';
import { askConsent, openSignUp, openSite, showRefusal, siteOf } from './programmePages';

type RecipeData = MutationVariables<'activate-pbm'>['recipeData'];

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
  /** The programme that was given up for the one that is being asked. */
  private givenUp?: string | null;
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

  /** What the customer presses to buy at the programme's price. */
  buyWithDiscount = (isApplied: boolean): Promise<void> => {
    laboratoryEvents.discountWanted(this.owner.screenName);
    return isApplied ? this.preAuth() : this.activatePbmValidation();
  };

  /** Buys with the discount that is in force, if the programme pays for so many units. */
  preAuth = async (): Promise<void> => {
    if (this.state.isBusy) return;
    const { quantity: qty, screenName } = this.owner;
    const { cartToken } = this.session.getTokenData() ?? {};
    const units = { ...this.codes(), qty, addCartQty: true, token: this.session.getToken(), cartToken };
    await this.whileBusy(async () => {
      const answer = await this.programme.authorize(units, screenName);
      if (answer.error) {
        this.handleMutationError(answer.error);
        return;
      }
      const result = answer.data.preAuth;
      if (result.status === PbmStatusType.sucesso) {
        this.takeResult(result);
        await this.owner.add?.();
        return;
      }
      if (result.status === PbmStatusType.error) showRefusal(result.message);
      this.owner.onDoubt();
    });
  };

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
    await this.whileBusy(async () => {
      const answer = await this.programme.findAccount(identifier);
      if (answer.error) {
        this.handleMutationError(answer.error);
        return;
      }
      const { userExist } = answer.data.checkEmailCpf;
      this.setState({ accountModal: userExist ? 'registerFound' : 'registerNotFound' });
    });
  };

  /** Leads to the login or to a new account, and goes on after it. */
  handleFlowRedirect = (): void => {
    const { accountModal, identifier } = this.state;
    this.closeAccountModal();
    const initialData = { cpf: identifier };
    if (accountModal === 'registerFound') this.logIn(initialData);
    else Navigation.push('SignUpPage', { initialData, onSuccess: () => void this.activatePbm() });
  };

  closeAccountModal = (): void => this.setState({ accountModal: undefined });

  activatePbm = async (recipeData?: RecipeData): Promise<void> => {
    if (!this.isOpen) return;
    this.recipeData = recipeData;
    const { quantity: qty, screenName } = this.owner;
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const units = {
      ...this.codes(),
      cpf: this.state.identifier,
      qty,
      recipeData: recipeData ?? null,
      branchIdBranchStockIdWhenUserOpenApp,
    };
    laboratoryEvents.activationSent();
    await this.whileBusy(async () => {
      const answer = await this.programme.activate(units, screenName);
      if (answer.error) this.handleMutationError(answer.error);
      else await this.handleActivation(answer.data.activatePbm);
    });
  };

  /** What an activation came to: the price, or what the programme still asks for. */
  private async handleActivation(result: PbmActivationResult): Promise<void> {
    this.setState({ requestedData: undefined });
    if (!this.isOpen) return;
    switch (result.status) {
      case PbmStatusType.sucesso:
        this.takeResult(result);
        this.setState({ offersSite: false, identifier: formatCpf(this.session.getUserCPF()) });
        await this.owner.buy?.();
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
        this.refuse(result.message);
    }
  }

  /** Gives up the programme that the cart has, for this one, which has nothing more to ask. */
  handlePbmAlertTap = async (): Promise<void> => {
    const { conflict } = this.state;
    this.closeConflict();
    let isRemoved = false;
    await this.whileBusy(async () => {
      isRemoved = await this.remove();
    });
    if (!isRemoved) return;
    this.givenUp = conflict?.name;
    await this.activatePbm(this.recipeData);
    this.givenUp = undefined;
  };

  closeConflict = (): void => this.setState({ conflict: undefined });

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

  /** Names the doctor who has prescribed the product, which then can be activated. */
  private async signUpPatient({ doctorRegister, doctorState }: PrescriptionData): Promise<void> {
    const { buy } = this.owner;
    const { idPatient, formType } = this.patient;
    const signUp = {
      ...this.codes(),
      doctorName: '',
      boardNumber: doctorRegister,
      boardType: PbmBoardType.crm,
      doctorState,
      cpf: this.state.identifier,
      idPatient,
    };
    const answer = await this.programme.signUpProductPatientPbmFlow(signUp, buy && formType);
    if (answer?.signUpPbm.status === PbmStatusType.sucesso) await this.activatePbm();
    else if (!answer || buy) this.setState({ requestedData: undefined });
  }

  /** On the programme's site or in the app. */
  private signUp(result: PbmActivationResult): void {
    const { product, buy } = this.owner;
    if (siteOf(product)) this.setState({ offersSite: true });
    else openSignUp(result, product, this.state.identifier, buy && (() => void this.activatePbm()));
  }

  openSite = (): void => {
    openSite(this.owner.product);
    this.setState({ offersSite: false });
  };

  /** Gives the discount back. */
  deactivatePbm = async (): Promise<void> => {
    this.setState({ isRemoving: true });
    if (await this.remove()) this.setIdentifier('');
    this.setState({ isRemoving: false });
  };

  private async remove(): Promise<boolean> {
    const { product, screenName } = this.owner;
    laboratoryEvents.deactivationSent();
    const answer = await this.programme.deactivate(product, screenName);
    this.programme.setState({ isLoadingRemoveBenefit: false });
    if (answer.error) {
      this.handleMutationError(answer.error);
      return false;
    }
    const result = answer.data.deactivatePbm;
    const isRemoved = result.status === PbmStatusType.sucesso;
    if (isRemoved) this.takeResult(result);
    else showRefusal(result.message);
    return isRemoved;
  }

  private takeResult(result: PbmActivationResult): void {
    this.owner.onChange(result);
    this.programme.handleActivatePbmDiscount(result);
  }

  /** Who gave a discount up for one that they don't get has neither. */
  private refuse(message?: string | null): void {
    const loss = this.givenUp && Localized.strings.pbm.conflict.givenUp(this.givenUp);
    showRefusal([message, loss].filter(Boolean).join(' '));
  }

  private handleMutationError({ message, isInDoubt, isForNobody }: RequestFailure): void {
    this.setState({ requestedData: undefined });
    if (isForNobody) return;
    this.refuse(message);
    if (!isInDoubt) return;
    this.owner.onDoubt();
    this.programme.readCart();
  }

  private logIn(initialData?: { cpf: string }): void {
    const props = { initialData, onSuccess: () => void this.activatePbm() };
    Container.get(AuthProvider).navigateToLogin({ props });
  }

  private codes() {
    const { sku, skuString } = this.owner.product;
    return { sku, skuString };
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
