import { changesOf, findPackageService, LatestOnly } from '@zq-bc/ports';
import { CONSENT_NAMES, toStoredConsents } from '@zq-bc-account/business-impl/rules';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutateOrThrow, query, RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { showError } from '~/app/core/messages';
import { isAccountOn, isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { shouldShowLgpd } from './lastInvitation';

export const consentNames = Object.values(CONSENT_NAMES);

/** The six consents under the back end's names, each "S", "N", or nothing while the customer hasn't answered. */
export type LgpdRecord = Partial<Record<(typeof consentNames)[number], string | null>>;

interface LgpdState extends LgpdRecord {
  hasAcceptedLgpd: boolean | null;
  /** What the back end holds. `error` is an empty text after a good read. */
  resultLGPD: { success?: LgpdRecord | null; error?: string | null; hasAcceptedAllLgpd?: boolean };
  resultLGPDLoading: boolean;
  setAgreementsLoading: boolean;
  loading: boolean;
  /** Customers have to answer before they go on. */
  lgpdIsMandatory: boolean;
  /** Customers are asked at all. */
  showLgpdModal: boolean;
  /** It is a week and more since the customer was asked. */
  showLgpd: boolean;
  /** Nobody has closed the question. */
  isLgpdVisible: boolean;
  lgpdMessageLoading: boolean;
}

const unanswered = {
  sms: null,
  email: null,
  telefone: null,
  notificacao_app: null,
  pbm: null,
  site_app_farmacia: null,
};

export const allGiven = Object.fromEntries(consentNames.map(name => [name, 'S'])) as Record<
  keyof LgpdRecord,
  string
>;

const validateIfHasAcceptedLgpdTerm = (answer?: string | null): boolean => answer === 'S';

const held = (record: LgpdRecord, error: string | null) => ({
  ...unanswered,
  ...record,
  hasAcceptedLgpd: validateIfHasAcceptedLgpdTerm(record.site_app_farmacia),
  resultLGPD: {
    success: record,
    error,
    hasAcceptedAllLgpd: consentNames.every(name => validateIfHasAcceptedLgpdTerm(record[name])),
  },
});

/** What the customer allows the app to do with their data. */
export class LgpdProvider extends CustomerContainer<LgpdState> {
  state: LgpdState = {
    ...unanswered,
    hasAcceptedLgpd: null,
    resultLGPD: {},
    resultLGPDLoading: true,
    setAgreementsLoading: false,
    loading: false,
    lgpdIsMandatory: isOn('lgpd_mandatory_flow'),
    showLgpdModal: isOn('enable_lgpd'),
    showLgpd: false,
    isLgpdVisible: true,
    lgpdMessageLoading: false,
  };
  private readonly session = Container.get(UserProvider);
  /** The customer's last answers. What was read before them no longer counts. */
  private readonly last = new LatestOnly();

  override reset(): void {
    this.last.forget();
    this.setState({ ...unanswered, hasAcceptedLgpd: null, resultLGPD: {} });
  }

  /** Reads the consents; through the account package where that is in charge of them. */
  getClientLgpd = async (): Promise<void> => {
    const repository = this.isPackageInCharge() && (await findPackageService('DataPrivacyRepository'));
    if (!repository) {
      await this.read();
      return;
    }
    if (!this.getCustomer()) return;
    const isOfNow = this.last.join();
    const found = await repository.getUserLgpd().catch(captureException);
    if (!found || !isOfNow()) return;
    this.setState(held(toStoredConsents(found), ''));
  };

  /** Reads the consents for their page, unless they are there. */
  shouldGetClientAgreements = async (): Promise<void> => {
    if (!this.state.resultLGPD.success) {
      this.setState({ resultLGPDLoading: true });
      await this.read();
    }
    this.setState({ resultLGPDLoading: false });
  };

  /** Gives the two consents that the offers ask for. Whether that worked shows in `hasAcceptedLgpd`. */
  updateLgpdZivo = async (): Promise<void> => {
    this.setState({ loading: true });
    const record = await this.withOtherAnswers({ pbm: 'S', site_app_farmacia: 'S' });
    await (record && this.register(record))?.catch((error: Error) => {
      // Whoever sends requests has already told of those that failed.
      if (error instanceof RequestFailure) return;
      showError(error.message);
    });
    this.setState({ loading: false });
  };

  /**
   * These answers with the customer's others, as they are by now: what was taken back on another phone must not be given
   * again. Nothing when those can't be read, of which the customer has been told.
   */
  async withOtherAnswers(given: LgpdRecord): Promise<LgpdRecord | undefined> {
    const others = consentNames.filter(name => !(name in given));
    if (others.length > 0 && !(await this.read(message => showError(message)))) return undefined;
    return { ...given, ...Object.fromEntries(others.map(name => [name, this.state[name]])) };
  }

  /**
   * Registers what the customer has answered otherwise than what was `known`: shown to them, or sent since without an answer.
   * Gives whether it could; fails with the back end's reason when it doesn't take the answers.
   */
  setClientAgreements = async (record: LgpdRecord, known: readonly LgpdRecord[] = [{}]): Promise<boolean> => {
    this.setState({ setAgreementsLoading: true });
    try {
      const answers = await this.withOtherAnswers(changesOf(record, ...known));
      if (answers) await this.register(answers);
      return Boolean(answers);
    } finally {
      this.setState({ setAgreementsLoading: false });
    }
  };

  /** Whether an answer is missing. */
  validateLgpdFormData = (record: LgpdRecord): boolean =>
    consentNames.some(name => typeof record[name] !== 'string');

  validateIfHasAcceptedLgpdTerm = validateIfHasAcceptedLgpdTerm;

  /** Whether offers may be made from the customer's data, as far as that is known. */
  getClientLgpdZivo = (): boolean => {
    if (!this.state.resultLGPD.success) this.getClientLgpd().catch(captureException);
    return validateIfHasAcceptedLgpdTerm(this.state.site_app_farmacia);
  };

  cleanClientAgreements = (): void => this.setState({ resultLGPD: {}, resultLGPDLoading: false });

  shouldShowLgpd = async (): Promise<void> => this.setState({ showLgpd: await shouldShowLgpd() });

  closeLgpd = (): void => this.setState({ isLgpdVisible: false });

  /** Lets the back end know that the customer is asked. */
  getLGPDMessage = async (): Promise<void> => {
    const customer = this.getCustomer();
    if (!customer) return;
    this.setState({ lgpdMessageLoading: true });
    await query('lgpd-message', { idCliente: String(customer.idCliente) });
    this.setState({ lgpdMessageLoading: false });
  };

  isPackageInCharge(): boolean {
    return isAccountOn('enable_micro_4x_account_lgpd');
  }

  private getCustomer(): { idCliente: number; cpf: string } | undefined {
    const { id, cpf } = this.session.state.user ?? {};
    return id && cpf ? { idCliente: Number(id), cpf } : undefined;
  }

  /** Gives whether the answers are known by now. Why the back end doesn't tell them goes to `onRefusal`. */
  private async read(onRefusal?: (reason: string) => void): Promise<boolean> {
    const customer = this.getCustomer();
    if (!customer) return false;
    const isOfNow = this.last.join();
    const answer = await query('lgpd', customer, { fetchPolicy: 'no-cache' });
    if (answer.error) return false;
    const { success, error } = answer.data.listLgpd;
    // Who has never answered may have no record yet.
    const isKnown = Boolean(success || !error?.message);
    if (!isKnown && error?.message) onRefusal?.(error.message);
    if (isKnown && isOfNow()) this.setState(held(success ?? {}, error?.message ?? ''));
    return isKnown;
  }

  private async register(consents: LgpdRecord): Promise<void> {
    const customer = this.getCustomer();
    if (!customer) throw new Error(Localized.strings.placeholder.userLogout.title);
    const isOfNow = this.last.begin();
    const answer = await mutateOrThrow('register-lgpd', { ...customer, consents }, { whenLost: 'repeat' });
    const refusal = answer.registerLgpd.error?.message;
    if (refusal) throw new Error(refusal);
    if (isOfNow()) this.setState(held(consents, null));
  }
}
