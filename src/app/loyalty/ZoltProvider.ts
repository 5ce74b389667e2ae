import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';

/** The back end's codes for a request to join with one tap. */
export enum ZoltOneClickType {
  RECEIVED = 60,
  CONCLUDED = 61,
  ERROR = 62,
}

const ACTIVE_MEMBER = 'ORA_MEM_STATUS_ACTIVE';

interface ZoltState {
  /** The customer was sent to log in from the loyalty card, and goes on to the programme afterwards. */
  fromZoltCard: boolean;
  /** Whether the customer has opted in; null until the programme has answered, as with the two below. */
  zoltAppFlag: boolean | null;
  statusCode: string | null;
  statusOneClick: ZoltOneClickType | null;
  /** Where the customer entered the programme from. */
  lastScreen?: 'home' | 'menu' | 'sucesso';
}

const profileEvents: Record<string, [name: string, label: string]> = {
  EmbeddedZolt: ['perfil_pre_cadastrar_zolt', 'pre_cadastro_zolt'],
  HomePageZolt: ['perfil_acessar_zolt', 'acessar_zolt'],
  ZoltModalPage: ['perfil_cadastrar_zolt', 'cadastrar_zolt'],
  OneClickPage: ['perfil_cadastrar_zolt', 'cadastrar_zolt'],
};

/** The customer's way into the loyalty programme. */
export class ZoltProvider extends StateContainer<ZoltState> {
  state: ZoltState = { fromZoltCard: false, zoltAppFlag: null, statusCode: null, statusOneClick: null };

  navigateZolt(): void {
    Navigation.navigate('OneClickPage');
  }

  /** Whether the More menu may mark the programme as new. */
  getEnableZoltTagNew(): boolean {
    return Container.get(RemoteConfigService).getBoolean('enable_tag_new_menu_zolt');
  }

  /** Whether an order may invite to join with the next one. */
  getEnableZoltNextBuy(): boolean {
    return Container.get(RemoteConfigService).getBoolean('enable_zolt_next_buy');
  }

  isMember = (): boolean => this.state.statusCode === ACTIVE_MEMBER;

  /** Tells which page of the programme the customer goes to from their profile. */
  sendAnalyticsEventsZolt(routeName: string): void {
    const event = profileEvents[routeName];
    if (!event) return;
    const [name, eventLabel] = event;
    const params = {
      screenName: '/perfil_configuracoes',
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
    };
    Container.get(AnalyticsService).sendEvent(name, { ...params, eventLabel }, PriorityLevelEvent.LEVEL_ZOLT);
  }
}
