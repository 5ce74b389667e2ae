import type { Analytics } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  type GetStatusFlagRepository,
  type LoyaltyStatusFlag,
  type LoyaltyTaggingController,
  ONECLICK_STATUS,
} from '../../contracts';

/** Tells from where customers enter the programme, and how far they have come with joining it. */
export class LoyaltyTaggingControllerImpl implements LoyaltyTaggingController {
  constructor(
    private readonly analytics: Analytics,
    private readonly users: UserRepository,
    private readonly flags: GetStatusFlagRepository,
  ) {}

  async taggingStatusUser(origin: string): Promise<void> {
    const flag = await this.getFlag();
    const code = flag?.oneclickStatusCode;
    if (code === ONECLICK_STATUS.RECEIVED) this.send(`zolt_oneClick_${origin}_ver_status`, origin);
    else if (code === ONECLICK_STATUS.ERROR) this.send(`zolt_oneClick_${origin}_negado`, origin);
    else this.sendRegistration(flag, origin);
  }

  async taggingPopUpregister(origin: string): Promise<void> {
    this.sendRegistration(await this.getFlag(), origin);
  }

  taggingYourPointsIsNotRegistered(): void {
    this.sendFromHome('home_seus_pontos', 'onboarding_zolt', 'logado_sem_cadastro');
  }

  taggingYourPointsIsRegistered(): void {
    this.sendFromHome('home_seus_pontos', 'onboarding_zolt', 'logado_com_cadastro');
  }

  taggingChangePoints(): void {
    this.sendFromHome('zolt_home_trocar_pontos', 'fidelizacao', 'zolt_trocar_pontos');
  }

  taggingGoToZolt(): void {
    this.sendFromHome('area_zolt_entrar', 'fidelizacao', 'area_zolt');
  }

  private async getFlag(): Promise<LoyaltyStatusFlag | null> {
    const { token } = await this.users.getCurrentUser();
    return this.flags.getStatusFlag(token);
  }

  private sendRegistration(flag: LoyaltyStatusFlag | null, origin: string): void {
    this.send(`zolt_${origin}_cadastrar${flag?.optInFlag ? '_pre' : ''}`, origin);
  }

  private send(name: string, origin: string): void {
    void this.analytics.logEvent(name, {
      screenName: `/${origin}`,
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
      eventLabel: 'participar_programa',
    });
  }

  private sendFromHome(name: string, eventCategory: string, eventLabel: string): void {
    const event = { screenName: '/home', eventCategory, eventAction: 'clicou', eventLabel };
    void this.analytics.logEvent(name, event);
  }
}
