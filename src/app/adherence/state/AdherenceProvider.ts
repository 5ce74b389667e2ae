import type { Dose } from '@zq-bc-adherence/business-impl/contracts';
import { toDoses } from '@zq-bc-adherence/business-impl/rules';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { type Ask, type MutationVariables, mutate, query } from '~/app/core/graphql';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { LiveQuery } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AnalyticsStartedAdherence } from '../analytics';
import { DosesToRing } from '../notices/DosesToRing';
import { saysNone } from '../notices/fetchReminders';
import {
  type AdherenceState,
  type Care,
  type DoseList,
  type FoundProduct,
  initialState,
  type MemberMedication,
} from './AdherenceState';
import { CareList } from './CareList';
import { findMedications } from './findMedications';
import { leadHome } from './leadHome';
import { ProductSearch } from './ProductSearch';
import { registerMedication } from './registerMedication';
import { type ReminderRequest, saveReminder } from './saveReminder';

const FIRST_PAGE = 0;

type RebuyRecord = MutationVariables<'register-repurchase-date'>['data'];
/** What the back end says of a removal. */
const done = { message: 'OK' };

type Flags = Partial<AdherenceState>;

/** The customer's place in the adherence programme, and their treatments. */
export class AdherenceProvider extends CustomerContainer<AdherenceState> {
  state = initialState;

  /** What the phone rings for; for the feature package, too. */
  readonly doses = new DosesToRing(async cpf => {
    const list = await this.listNotifications(cpf);
    return list && toDoses(list.schedules_info);
  });

  private readonly userProvider = Container.get(UserProvider);
  private readonly analyticsAdherence = AnalyticsStartedAdherence();
  private readonly membership = new LiveQuery('adherence-customer', { fetchPolicy: 'no-cache' });
  private readonly coverage = new LiveQuery('check-customer-is-in-cities-coverages', {
    fetchPolicy: 'no-cache',
  });
  private readonly terms = new LiveQuery('opt-in-terms', { fetchPolicy: 'no-cache' });
  /** Quiet, since the back end may object to a list without any. The pages say when it can't be had. */
  private readonly medications = new LiveQuery('member-medication', {
    fetchPolicy: 'no-cache',
    isQuiet: true,
  });
  private readonly orders = new LiveQuery('list-order', { fetchPolicy: 'network-only' });
  private readonly careList = new CareList(this);
  private readonly productSearch = new ProductSearch(this);

  /** Whose treatments they are; nobody's without a login. */
  private readonly ofCustomer = () => {
    const { user } = this.userProvider.state;
    return user ? { cpf: user.cpf } : null;
  };

  private get cpf(): string {
    return this.userProvider.state.user?.cpf ?? '';
  }

  /** Tells whether the customer is in the programme, as far as that is known. */
  async AdherenceCustomerGet(): Promise<boolean | undefined> {
    this.setState({ loadingCustomer: true });
    const answer = await this.membership.ask(this.ofCustomer);
    if (answer && !answer.error) {
      const status = answer.data.adherenceCustomer?.status;
      const isMember = status !== 'OPTOUT' && status !== null;
      this.setState({ adherenceUserExists: isMember, isAdherence: isMember });
    }
    this.setState({ loadingCustomer: this.membership.state.loading });
    return this.state.adherenceUserExists;
  }

  async StartedAdherence(): Promise<void> {
    const asker = Navigation.topKey();
    this.setState({ loadingStartedAdherence: true });
    const data = { cpf: this.cpf };
    const hasJoined = await mutate(
      'opt-in-adherence',
      { data },
      {
        async whenLost(ask) {
          const { adherenceCustomer: member } = await ask('adherence-customer', data);
          return member?.status === 'OPTIN' ? { optInAdherence: member } : undefined;
        },
      },
    );
    this.setState({ loadingStartedAdherence: false });
    if (!hasJoined) return;
    this.analyticsAdherence.concludedOnboardingAdherence();
    this.setState({ adherenceUserExists: true, isAdherence: true });
    // The invitation is over, and "back" leads past it.
    Navigation.endFlow(asker, ['OnboardingWelcome', 'OnboardingInfo', 'OnboardingStart'], 'HomeAdherence');
  }

  /** Tells whether the customer is out. */
  async optOut(): Promise<boolean> {
    const isPageOpen = Navigation.watchTop();
    const variables = { cpf: this.cpf };
    const hasLeft = await mutate('unsubscribe-adherence', variables, {
      async whenLost(ask) {
        const { adherenceCustomer: member } = await ask('adherence-customer', variables);
        return member?.status === 'OPTOUT' ? { unsubscribeCustomerAdherence: true } : undefined;
      },
    });
    if (!hasLeft) {
      void this.doses.renew();
      return false;
    }
    await this.doses.silence();
    if (isPageOpen()) Navigation.navigate('BottomBar', { screen: 'NewHomePage' });
    this.setState({ adherenceUserExists: false, isAdherence: false, memberMedications: [] });
    FlashMessageService.show({
      message: Localized.strings.adherence.unsubscribeAdherence.flashMessage,
      type: FlashMessageType.Success,
      typeOfLayout: FlashMessageLayoutType.MODERN,
      icon: 'icon.atomic.checkCircle',
      offsetHeight: 0,
    });
    return true;
  }

  async optInTerms(): Promise<string> {
    this.setState({ loadingTermsOfUse: true });
    const answer = await this.terms.ask();
    if (answer && !answer.error) this.setState({ termsOfUse: answer.data.optInTerms.content });
    this.setState({ loadingTermsOfUse: this.terms.state.loading });
    return this.state.termsOfUse;
  }

  async checkCustomerIsInCitiesCoverages(): Promise<void> {
    const answer = await this.coverage.ask(() => (this.userProvider.isLogged() ? {} : null));
    if (!answer || answer.error) return;
    this.setState({ isCustomerInCitiesCoverages: answer.data.checkCustomerIsInCitiesCoverages ?? false });
  }

  async memberMedication(): Promise<MemberMedication[]> {
    this.setState({ loadingMemberMedications: true });
    const answer = await this.medications.ask(this.ofCustomer);
    if (answer) this.setState({ errorMemberMedications: Boolean(answer.error && !saysNone(answer.error)) });
    if (answer && !this.state.errorMemberMedications) {
      const memberMedications = answer.error ? [] : answer.data.memberMedication?.member_medications_info;
      this.setState({ memberMedications: memberMedications ?? [], knowsMedications: true });
    }
    this.setState({ loadingMemberMedications: this.medications.state.loading });
    return this.state.memberMedications;
  }

  async removeTreatment(id: number | string): Promise<AdherenceState> {
    this.setState({ loadingRemove: true });
    const data = { cpf: this.cpf, idTreatment: Number(id) };
    const isIt = ({ member_medication_id }: MemberMedication) => member_medication_id === data.idTreatment;
    const whenLost = this.whenGone(isIt, { removeTreatment: done });
    const answer = await mutate('remove-treatment', { data }, { whenLost });
    await this.ring(answer, ({ medication }) => medication === String(id));
    return this.finish({ loadingRemove: false, modalRemoveTreatment: false, homeGoBack: Boolean(answer) });
  }

  async removeSchedule(id: number | string): Promise<AdherenceState> {
    this.setState({ loadingRemoveSchedule: true });
    const data = { cpf: this.cpf, idSchedule: Number(id) };
    const hasIt = ({ schedule_info }: MemberMedication) => schedule_info?.id === data.idSchedule;
    const whenLost = this.whenGone(hasIt, { removeSchedule: done });
    const answer = await mutate('remove-schedule', { data }, { whenLost });
    await this.ring(answer, ({ reminder }) => reminder === String(id));
    return this.finish({
      loadingRemoveSchedule: false,
      modalRemoveSchedule: false,
      homeGoBack: Boolean(answer),
    });
  }

  async removeRepurchase(id: number | string): Promise<AdherenceState> {
    this.setState({ loadingRemoveRepurchase: true });
    const data = { cpf: this.cpf, idMemberMedication: Number(id) };
    const hasIt = ({ member_medication_id, repurchase_date }: MemberMedication) =>
      member_medication_id === data.idMemberMedication && Boolean(repurchase_date);
    const whenLost = this.whenGone(hasIt, { removeRepurchase: done });
    const answer = await mutate('remove-repurchase', { data }, { whenLost });
    return this.finish({
      loadingRemoveRepurchase: false,
      modalRemoveSchedule: false,
      homeGoBack: Boolean(answer),
    });
  }

  /** The doses that come next; nothing when they couldn't be fetched. */
  async listNotifications(cpf: string): Promise<DoseList | undefined> {
    const answer = await query('list-notifications', { cpf }, { fetchPolicy: 'no-cache', isQuiet: true });
    if (cpf !== this.cpf) return undefined;
    if (answer.error) return saysNone(answer.error) ? { schedules_info: [] } : undefined;
    this.setState({ notifications: answer.data });
    return answer.data.listNotifications;
  }

  getMotives(): Promise<Care[]> {
    return this.careList.first();
  }

  searchForTreatments(term: string): Promise<Care[]> {
    return this.careList.search(term);
  }

  fetchMoreTreatments(): Promise<Care[]> {
    return this.careList.more();
  }

  async updateMedication(id: number | string): Promise<void> {
    const { selectedCare } = this.state;
    if (selectedCare === null) return;
    const isPageOpen = Navigation.watchTop();
    const data = { cpf: this.cpf, care_id: String(selectedCare) };
    const answer = await mutate(
      'update-reason-medication',
      { medicationId: Number(id), data },
      { fetchPolicy: 'no-cache', whenLost: 'repeat' },
    );
    if (leadHome(this, isPageOpen) && answer) Navigation.showOverlay('UpdatedMotivationBottomSheet');
  }

  fetchSearch(searchText: string): Promise<FoundProduct[]> {
    return this.productSearch.start(searchText);
  }

  fetchMoreResultsSearch(): Promise<FoundProduct[]> {
    return this.productSearch.more();
  }

  async listOrders(): Promise<AdherenceState['ordersResult']> {
    this.setState({ errorOrders: false });
    const pagination = new PaginationToGraphQLMapper().map(FIRST_PAGE);
    const answer = await this.orders.ask(() => (this.userProvider.isLogged() ? { pagination } : null));
    if (answer?.error) this.setState({ errorOrders: true });
    else if (answer) this.setState({ ordersResult: answer.data.listOrder.orders });
    return this.state.ordersResult;
  }

  addMedication({ careID }: { careID: Care['id'] | null }): Promise<void> {
    return registerMedication(this, careID === null ? null : String(careID));
  }

  addMedicationInExistentMotive(careID: Care['id']): Promise<void> {
    return registerMedication(this, String(careID));
  }

  /** Gives the state as it is while the request is on its way. */
  async RegisterReminder(request: ReminderRequest): Promise<AdherenceState> {
    void saveReminder(this, request);
    return this.state;
  }

  /** Comes with a dose reminder, whose success is what the customer is told. */
  async registerRepurchase(data: RebuyRecord, id: number | string): Promise<void> {
    this.setState({ loadingRegisterRepurchaseDate: true });
    const variables = { data, id: Number(id) };
    void mutate('register-repurchase-date', variables, { whenLost: 'repeat' }).then(answer =>
      this.setState({ loadingRegisterRepurchaseDate: false, ...(answer && { homeGoBack: true }) }),
    );
  }

  /** After a failure the back end alone knows which doses are left. */
  private async ring(hasChanged: unknown, isGone: (dose: Dose) => boolean): Promise<void> {
    if (hasChanged) await this.doses.change(isGone);
    else void this.doses.renew();
  }

  private finish(outcome: Flags): AdherenceState {
    this.setState(outcome);
    return this.state;
  }

  /** What was removed is gone from the treatments. */
  private whenGone<Data>(isHeld: (medication: MemberMedication) => boolean, answer: Data) {
    const { cpf } = this;
    return async (ask: Ask) => ((await findMedications(ask, cpf)).some(isHeld) ? undefined : answer);
  }
}
