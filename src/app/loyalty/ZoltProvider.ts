import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutate, query } from '~/app/core/graphql';
import { prefer, toPackage, toPage } from '~/app/core/navigation';
import { Question } from '~/app/core/question';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';

/** The back end's codes for a request to join with one tap. */
export enum ZoltOneClickType {
  RECEIVED = 60,
  CONCLUDED = 61,
  ERROR = 62,
}

/** The programme's code for an active member. */
const ACTIVE = 'ORA_MEM_STATUS_ACTIVE';

interface ZoltState {
  /** The customer was sent to log in from the loyalty card, and goes on to the programme afterwards. */
  fromZoltCard: boolean;
  /** Whether the customer has opted in; null until the programme has answered, as with the two below. */
  zoltAppFlag: boolean | null;
  statusCode: string | null;
  statusOneClick: ZoltOneClickType | null;
  /** The programme didn't answer the last question. */
  zoltError: boolean;
  /** The points of a member, with dots between the thousands. */
  balance: string;
  /** What the banners show is on its way. */
  loadingBanner: boolean;
  /** Where the customer entered the programme from. */
  lastScreen?: 'home' | 'menu' | 'sucesso' | 'zivo';
}

const unknown = {
  fromZoltCard: false,
  zoltAppFlag: null,
  statusCode: null,
  statusOneClick: null,
  zoltError: false,
  balance: '0',
  loadingBanner: true,
};

const profileEvents: Record<string, [name: string, label: string]> = {
  EmbeddedZolt: ['perfil_pre_cadastrar_zolt', 'pre_cadastro_zolt'],
  HomePageZolt: ['perfil_acessar_zolt', 'acessar_zolt'],
  ZoltModalPage: ['perfil_cadastrar_zolt', 'cadastrar_zolt'],
  OneClickPage: ['perfil_cadastrar_zolt', 'cadastrar_zolt'],
};

/** Where the customer stands in the loyalty programme, and the way into it. */
export class ZoltProvider extends CustomerContainer<ZoltState> {
  state: ZoltState = unknown;
  private readonly flags = new Question('new-check-zolt-flag', { fetchPolicy: 'no-cache' });
  private readonly balances = new Question('get-zolt-balance', { fetchPolicy: 'no-cache' });

  override reset(): void {
    this.flags.reset();
    this.balances.reset();
    this.setState(unknown);
  }

  navigateZolt(): void {
    prefer(
      isOn('enable_micro_4x_zolt'),
      toPackage('loyalty/home', 'GetStatusFlagController', programme => programme.navigateToLoyalty()),
      toPage('OneClickPage'),
    )?.();
  }

  /** Asks where the customer stands, unless an active member is known. */
  FlagZoltAppResponse = async (): Promise<ZoltOneClickType | null> => {
    const { zoltAppFlag, statusCode } = this.state;
    if (zoltAppFlag === null || statusCode === null) {
      const answer = await this.flags.ask();
      if (answer) this.setState({ zoltError: Boolean(answer.error) });
      if (answer?.data) {
        // The programme has no record of those who have never asked to join.
        const { optInFlag, zoltFlag, oneclickStatusCode } = answer.data.newCheckZoltFlag ?? {};
        this.setState({
          zoltAppFlag: Boolean(optInFlag),
          statusCode: zoltFlag ? ACTIVE : null,
          statusOneClick: oneclickStatusCode ?? null,
        });
      }
    }
    return this.state.statusOneClick;
  };

  /** Loads what the banners show. */
  loadBanner = async (): Promise<void> => {
    await this.FlagZoltAppResponse();
    if (this.hasBalance()) {
      const answer = await this.balances.ask();
      const score = answer?.data?.getZoltBalance.score ?? 0;
      if (answer) this.setState({ zoltError: Boolean(answer.error), balance: score.toLocaleString('pt-BR') });
    }
    this.setState({ loadingBanner: false });
  };

  /** Whether there are points to show. */
  hasBalance(): boolean {
    const { statusOneClick, zoltAppFlag } = this.state;
    return statusOneClick === ZoltOneClickType.CONCLUDED || Boolean(zoltAppFlag && this.isMember());
  }

  /** Asks to join, with what the programme knows of the customer already. */
  async registerOneClick(): Promise<void> {
    const { name = '', gender } = Container.get(UserProvider).state.user ?? {};
    const [firstName = '', ...others] = name.split(' ');
    const answer = await query('get-zolt-customer-data', undefined, { fetchPolicy: 'no-cache' });
    const { email, phone, dateOfBirth, zipcode } = answer?.getZoltCustomerData ?? {};
    const user = {
      firstName,
      lastName: others.join(' ') || name,
      gender: Number(gender) === 0 ? 'MASCULINE' : 'FEMININE',
      ...{ email, phone, dateOfBirth, zipcode },
    };
    const isReceived = await mutate(
      'update-zolt-one-click',
      { user },
      {
        async whenLost(ask) {
          const { oneclickStatusCode } = (await ask('new-check-zolt-flag')).newCheckZoltFlag ?? {};
          const isHeld = oneclickStatusCode && oneclickStatusCode !== ZoltOneClickType.ERROR;
          return isHeld ? { updateZoltOneClick: { oneclickStatusCode } } : undefined;
        },
      },
    );
    this.setState({ statusOneClick: isReceived ? ZoltOneClickType.RECEIVED : ZoltOneClickType.ERROR });
  }

  /** Whether the offers may invite the customer to join. */
  async getEnablePopUpRegister(): Promise<boolean> {
    return isOn('enable_zivo_zolt_pop_up');
  }

  /** Whether the More menu may mark the programme as new. */
  getEnableZoltTagNew(): boolean {
    return isOn('enable_tag_new_menu_zolt');
  }

  /** Whether an order may invite to join with the next one. */
  getEnableZoltNextBuy(): boolean {
    return isOn('enable_zolt_next_buy');
  }

  isMember = (): boolean => this.state.statusCode === ACTIVE;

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
