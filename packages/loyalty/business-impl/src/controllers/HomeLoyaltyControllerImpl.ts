import type { Analytics, Navigator } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import type {
  AcceleratorItem,
  AcceleratorsRepository,
  BalanceObserver,
  BalanceRepository,
  HomeLoyaltyController,
  ListObserver,
  Mission,
  MissionsInfo,
  MissionsRepository,
} from '../../contracts';
import { ObserverSlot } from './ObserverSlot';

export class HomeLoyaltyControllerImpl implements HomeLoyaltyController {
  private readonly balanceObserver = new ObserverSlot<BalanceObserver>();
  private readonly acceleratorsObserver = new ObserverSlot<ListObserver<AcceleratorItem[]>>();
  private readonly missionsObserver = new ObserverSlot<ListObserver<MissionsInfo | null>>();

  constructor(
    private readonly navigator: Navigator,
    private readonly accelerators: AcceleratorsRepository,
    private readonly users: UserRepository,
    private readonly balances: BalanceRepository,
    private readonly analytics: Analytics,
    private readonly missions: MissionsRepository,
  ) {}

  subscribeBalance = (observer: BalanceObserver) => this.balanceObserver.set(observer);
  unsubscribeBalanceHome = () => this.balanceObserver.set();
  unsubscribeBalance(): void {}
  subscribeAccelerator = (observer: ListObserver<AcceleratorItem[]>) =>
    this.acceleratorsObserver.set(observer);
  unsubscribeAccelerator = () => this.acceleratorsObserver.set();
  subscribeMission = (observer: ListObserver<MissionsInfo | null>) => this.missionsObserver.set(observer);

  async getBalance(): Promise<void> {
    await this.balanceObserver.ask(
      async () => {
        await this.users.getCurrentUser();
        return (await this.balances.getBalance()) || '0';
      },
      (observer, balance) => observer.onBalanceSuccess(balance),
      observer => observer.onBalanceError(null),
    );
  }

  async getAccelerators(): Promise<void> {
    await this.acceleratorsObserver.ask(
      async () => (await this.accelerators.getAccelerators(await this.getToken())) ?? [],
      (observer, list) => observer.onSuccess(list),
      observer => observer.onError(null),
    );
  }

  async getMissionsInfo(): Promise<void> {
    await this.missionsObserver.ask(
      async () => this.missions.getMissionsInfo(await this.getToken()),
      (observer, info) => observer.onSuccess(info),
      observer => observer.onError(null),
    );
  }

  async activate(missions: Mission[]): Promise<void> {
    const ids = missions.map(({ id }) => id);
    await this.missionsObserver.ask(
      async () => this.missions.startMissions(await this.getToken(), ids),
      () => {},
      observer => observer.onError(null),
    );
  }

  goToRegulation(): void {
    this.tell('visualizar_regulamento_do_programa', 'regulamento');
    this.navigator.navigate('loyalty/regulation');
  }

  goToFaq(): void {
    this.tell('visualizar_perguntas_frequentes', 'faq');
    this.navigator.navigate('loyalty/faq');
  }

  goToContact(): void {
    this.tell('visualizar_fale_com_a_gente', 'contato');
    this.navigator.navigate('loyalty/contact');
  }

  private async getToken(): Promise<string | null | undefined> {
    return (await this.users.getCurrentUser()).token;
  }

  private tell(name: string, eventLabel: string): void {
    void this.analytics.logEvent(name, {
      screenName: '/zolt/seus_pontos',
      eventCategory: 'mais_informacoes',
      eventAction: 'clicou',
      eventLabel,
    });
  }
}
