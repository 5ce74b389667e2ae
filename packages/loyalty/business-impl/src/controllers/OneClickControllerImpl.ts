import type { Analytics, FeatureFlag, Navigator } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  type EmbeddedNavigation,
  type GetUserInfoRepository,
  type LoyaltyStatusFlag,
  ONECLICK_STATUS,
  type OneClickController,
  type OneClickRepository,
  type TermsObserver,
} from '../../contracts';
import { canJoinWithOneTap, isActive } from '../../rules';
import { readMember } from '../readMember';
import { ObserverSlot } from './ObserverSlot';

/** Gives way to what the customer has come to. */
const entry = ['loyalty/oneclick'] as const;

const closingEvents = new Map<number | null, [name: string, label: string]>([
  [ONECLICK_STATUS.RECEIVED, ['zolt_oneClick_aguardando_sair', 'oneClick_aguardando_sair']],
  [ONECLICK_STATUS.CONCLUDED, ['zolt_oneClick_sair', 'oneClick_sair']],
  [ONECLICK_STATUS.ERROR, ['zolt_oneClick_error_sair', 'zolt_oneClick_error_sair']],
  [null, ['zolt_optin_oneClick_sair_home', 'cadastrar_oneClick']],
]);

export class OneClickControllerImpl implements OneClickController {
  private readonly observer = new ObserverSlot<TermsObserver>();

  constructor(
    private readonly navigator: Navigator,
    private readonly users: UserRepository,
    private readonly customers: GetUserInfoRepository,
    private readonly embedded: EmbeddedNavigation,
    private readonly repository: OneClickRepository,
    private readonly analytics: Analytics,
    private readonly flags: FeatureFlag,
  ) {}

  subscribeTerms = (observer: TermsObserver) => this.observer.set(observer);
  unsubscribeReducer = () => this.observer.set();

  async resolveNavigate(flag: LoyaltyStatusFlag | null, asker = this.navigator.topKey()): Promise<void> {
    if (isActive(flag)) {
      this.navigator.endFlow(asker, entry, 'loyalty/home');
      return;
    }
    const member = await readMember(await this.users.getCurrentUser(), this.customers);
    const isOn = this.flags.get('enable_one_click').asBoolean;
    if (isOn && canJoinWithOneTap(member)) this.oneClickNavigate(flag, asker);
    else this.withoutOneClickNavigate(flag, asker);
  }

  oneClickNavigate(flag: LoyaltyStatusFlag | null, asker = this.navigator.topKey()): void {
    const oneclickStatusCode = flag?.oneclickStatusCode ?? null;
    this.navigator.endFlow(asker, entry, 'loyalty/oneclick-feedback', { oneclickStatusCode });
  }

  /** Who has opted in goes on in the programme's own app. */
  withoutOneClickNavigate(flag: LoyaltyStatusFlag | null, asker = this.navigator.topKey()): void {
    if (flag?.optInFlag) this.embedded.navigateToZoltEmbedded(asker, entry);
    else this.navigator.endFlow(asker, entry, 'loyalty/old-register');
  }

  resetNavigation(): void {
    this.navigator.goBack();
  }

  goBackOneClick(): void {
    this.navigator.goBack();
  }

  goBackTagOneClick(code: number | null): void {
    this.goBackOneClick();
    this.pressButtonClose(code);
  }

  pressButtonClose(code: number | null): void {
    const event = closingEvents.get(code);
    if (event) this.analyticsButtonClose(...event);
  }

  analyticsButtonClose(name: string, eventLabel: string): void {
    void this.analytics.logEvent(name, {
      screenName: '/home',
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
      eventLabel,
    });
  }

  async terms(): Promise<void> {
    await this.observer.ask(
      () => this.repository.terms(),
      (observer, text) => observer.onTermsSuccess(text),
      observer => observer.onTermsError(''),
    );
  }
}
