import { type Analytics, captureException, isSessionOver, type Navigator } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  type EmbeddedNavigation,
  type GetStatusFlagController,
  type GetStatusFlagRepository,
  type GetUserInfoRepository,
  type LoyaltyStatusFlag,
  type OldRegisterController,
  type OldRegisterObserver,
  type OldRegisterRepository,
  ONECLICK_STATUS,
  type RegisterOneClickController,
  type RegisterOneClickObserver,
  type RegisterOneClickRepository,
  type StatusFlagObserver,
} from '../../contracts';
import { readMember } from '../readMember';
import { ObserverSlot } from './ObserverSlot';

const { RECEIVED, ERROR } = ONECLICK_STATUS;

export class GetStatusFlagControllerImpl implements GetStatusFlagController {
  private readonly observer = new ObserverSlot<StatusFlagObserver>();

  constructor(
    private readonly users: UserRepository,
    private readonly repository: GetStatusFlagRepository,
    private readonly navigator: Navigator,
  ) {}

  subscribeStatusFlagReducer = (observer: StatusFlagObserver) => this.observer.set(observer);
  unsubscribeStatusFlagReducer = () => this.observer.set();
  goBack = () => this.navigator.goBack();

  async getStatusFlag(): Promise<LoyaltyStatusFlag | null> {
    const flag = await this.observer.ask(
      async () => this.repository.getStatusFlag((await this.users.getCurrentUser()).token),
      (observer, answer) => observer.onStatusFlagSuccess(answer),
      observer => observer.onStatusFlagError(null),
    );
    return flag ?? null;
  }

  navigateToLoyalty(): void {
    this.navigator.navigate('loyalty/oneclick');
  }
}

const feedback = 'loyalty/oneclick-feedback';

export class RegisterOneClickControllerImpl implements RegisterOneClickController {
  private observer?: RegisterOneClickObserver;

  constructor(
    private readonly users: UserRepository,
    private readonly customers: GetUserInfoRepository,
    private readonly repository: RegisterOneClickRepository,
    private readonly navigator: Navigator,
    private readonly analytics: Analytics,
  ) {}

  subscribeOneClickRegisterReducer(observer: RegisterOneClickObserver): void {
    this.observer = observer;
  }

  unsubscribeOneClickRegisterReducer(): void {
    this.observer = undefined;
  }

  goBack(): void {
    this.navigator.goBack();
  }

  async registerUserOneClick(): Promise<void> {
    const asker = this.navigator.topKey();
    const code = await this.register().catch(error => {
      if (isSessionOver(error)) return undefined;
      captureException(error);
      return ERROR;
    });
    if (code === undefined) return;
    // The terms give way to what came of them, unless the customer has left them.
    this.navigator.endFlow(asker, [feedback], feedback, { oneclickStatusCode: code });
    if (code === ERROR) this.observer?.onRegisterOneClickError(code);
    else this.observer?.onRegisterOneClickSuccess(code);
  }

  /** A request that is granted at once counts as received, like all others: the programme needs a while. */
  private async register(): Promise<ONECLICK_STATUS> {
    const user = await this.users.getCurrentUser();
    const member = await readMember(user, this.customers);
    const code = await this.repository.registerUserOneClick(user.token, member);
    void this.analytics.logEvent('zolt_oneclick_cadastrar', {
      screenName: '/OneClick',
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
      eventLabel: 'zolt_oneClick_cadastrar',
    });
    return code === ERROR ? ERROR : RECEIVED;
  }
}

/** Joins by the programme's flag, and goes on in the programme's own app. */
export class OldRegisterControllerImpl implements OldRegisterController {
  private readonly observer = new ObserverSlot<OldRegisterObserver>();

  constructor(
    private readonly repository: OldRegisterRepository,
    private readonly users: UserRepository,
    private readonly embedded: EmbeddedNavigation,
    private readonly navigator: Navigator,
  ) {}

  subscribeState = (observer: OldRegisterObserver) => this.observer.set(observer);
  unsubscribeState = () => this.observer.set();

  async oldRegisterUser(): Promise<void> {
    const asker = this.navigator.topKey();
    await this.observer.ask(
      async () => {
        await this.repository.oldRegisterUser((await this.users.getCurrentUser()).token);
        this.embedded.navigateToZoltEmbedded(asker, ['loyalty/oneclick', 'loyalty/old-register']);
      },
      observer => observer.onOldRegisterReducerSuccess(true),
      observer => observer.onOldRegisterReducerOnError(null),
    );
  }
}
