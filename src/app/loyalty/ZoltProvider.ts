import type { LoyaltyStatusFlag } from '@zq-bc-loyalty/business-impl/contracts';
import * as rules from '@zq-bc-loyalty/business-impl/rules';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutate, type QueryData } from '~/app/core/graphql';
import { refreshToken } from '~/app/core/graphql/refreshToken';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { LiveQuery } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { singleFlight } from '~/app/core/singleFlight';
import { StatusCode, ZoltOneClickType } from './codes';
import { programmeEvents } from './programmeEvents';
import { toProgramme } from './toProgramme';

interface ZoltState {
  /** Whether the customer has opted in; null until the programme has answered, as with the two below. */
  zoltAppFlag: boolean | null;
  statusCode: StatusCode | null;
  statusOneClick: ZoltOneClickType;
  /** A notification has told `statusOneClick`: it counts until the customer has seen it. */
  pushOneClick: boolean;
  /** The customer was sent to log in from the loyalty card, and goes on to the programme afterwards. */
  fromZoltCard: boolean;
  /** Where the customer entered the programme from. */
  lastScreen?: 'home' | 'HomePage' | 'menu' | 'sucesso' | 'zivo';
  /** What the programme knows of the customer. */
  zoltUser: QueryData<'get-zolt-customer-data'>['getZoltCustomerData'] | null;
  /** The programme didn't answer the last question. */
  zoltError: boolean;
  /** The code for partners' tills. */
  pinCode: string | null;
  /** Whether one tap is enough to join. */
  enableOneClick: boolean;
  /** The points of a member, with dots between the thousands; three dots until they are known. */
  balance: string;
  /** What the banners show is on its way. */
  loadingBanner: boolean;
  /** The products whose purchase brings more points */
  arraySkuVerify: (string | number)[];
}

const unknown: ZoltState = {
  zoltAppFlag: null,
  statusCode: null,
  statusOneClick: ZoltOneClickType.REGISTER,
  pushOneClick: false,
  fromZoltCard: false,
  lastScreen: undefined,
  zoltUser: null,
  zoltError: false,
  pinCode: null,
  enableOneClick: false,
  balance: '...',
  loadingBanner: true,
  arraySkuVerify: [],
};

/** The programme knows men as 0, customer records as 2. */
const isMale = (gender: unknown) => ['0', '2'].includes(String(gender));

/** Where the customer stands in the loyalty programme, and the way into it. */
export class ZoltProvider extends CustomerContainer<ZoltState> {
  state: ZoltState = unknown;
  private readonly session = Container.get(UserProvider);
  private readonly flags = new LiveQuery('new-check-zolt-flag', { fetchPolicy: 'no-cache' });
  private readonly balances = new LiveQuery('get-zolt-balance', { fetchPolicy: 'no-cache' });
  private readonly people = new LiveQuery('get-zolt-customer-data', { fetchPolicy: 'no-cache' });
  private readonly pins = new LiveQuery('get-zolt-pin-code', { fetchPolicy: 'no-cache' });
  private readonly tags = new LiveQuery('get-zolt-tag-product', { fetchPolicy: 'network-only' });
  private readonly allowed = new LiveQuery('check-cpf', { fetchPolicy: 'network-only' });
  private askFlags = singleFlight(() => this.loadFlags());
  private isTokenRefused = false;

  override reset(): void {
    for (const question of [this.balances, this.people, this.pins, this.allowed, this.tags]) question.reset();
    this.forgetFlags();
    this.isTokenRefused = false;
    this.setState(unknown);
  }

  /** Asks where the customer stands, unless an active member is known. */
  FlagZoltAppResponse = async (): Promise<ZoltOneClickType> => {
    const { zoltAppFlag, statusCode, pushOneClick } = this.state;
    if (!pushOneClick && (zoltAppFlag === null || statusCode === null)) await this.askFlags();
    return this.state.statusOneClick;
  };

  /** Loads what the banners show. */
  loadBanner = async (): Promise<void> => {
    const customer = this.session.getCustomerId();
    await this.FlagZoltAppResponse();
    if (this.isMember()) {
      const answer = await this.balances.ask();
      if (answer?.error) this.setState({ zoltError: true });
      else if (answer) {
        const balance = (answer.data.getZoltBalance.score ?? 0).toLocaleString('pt-BR');
        this.setState({ zoltError: false, balance });
      }
    }
    if (this.session.getCustomerId() === customer) this.setState({ loadingBanner: false });
  };

  isActive = (): boolean => rules.isActive(this.getStanding());
  isMember = (): boolean => rules.isMember(this.getStanding());

  /** Whether an offer may invite them to join; nobody while the programme doesn't answer. */
  isInvited = (): boolean =>
    !this.state.loadingBanner && !this.state.zoltError && rules.isInvited(this.getStanding());

  /** Leads to the step of the programme that the customer has come to. */
  navigateZolt(): void {
    const asker = Navigation.topKey();
    this.setState({ fromZoltCard: false });
    const lead = async () => {
      if (this.state.zoltAppFlag === null) await this.FlagZoltAppResponse();
      // That page shows by itself how the customer stands.
      if (!asker || !Navigation.isOpen(asker) || Navigation.isOnTop('OneClickPage')) return;
      if (!Navigation.endFlow(asker, ['ZoltTermsPage'], 'OneClickPage')) toProgramme()?.();
    };
    lead().catch(captureException);
  }

  async getZoltUser(): Promise<void> {
    this.setState({ zoltUser: null });
    const answer = await this.people.ask();
    if (!answer) return;
    const zoltUser = answer.error ? null : (answer.data.getZoltCustomerData ?? null);
    this.setState({ zoltUser, zoltError: Boolean(answer.error) });
  }

  /** Asks to join, with what the programme knows of the customer already. */
  async registerOneClick(): Promise<void> {
    const customer = this.session.getCustomerId();
    if (!this.state.zoltUser) await this.getZoltUser();
    const { name = '', gender } = this.session.state.user ?? {};
    const [firstName = '', ...others] = name.split(' ');
    const { email, phone, dateOfBirth, zipcode } = this.state.zoltUser ?? {};
    const user = {
      firstName,
      lastName: others.join(' ') || name,
      gender: isMale(gender) ? 'MASCULINE' : 'FEMININE',
      ...{ email, phone, dateOfBirth, zipcode },
    };
    const answer = await mutate(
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
    // Whoever has to log in first has asked for nothing yet.
    if (!customer || this.session.getCustomerId() !== customer) return;
    const code = answer?.updateZoltOneClick.oneclickStatusCode ?? ZoltOneClickType.ERROR;
    this.forgetFlags();
    this.setState({
      statusOneClick: code === ZoltOneClickType.ERROR ? ZoltOneClickType.ERROR : ZoltOneClickType.RECEIVED,
    });
    this.navigateZolt();
  }

  /** The token for the programme's own services, from a session that holds. Empty when there is none. */
  async getZoltToken(): Promise<string> {
    const customer = this.session.getCustomerId();
    if (customer && (this.isTokenRefused || this.session.isExpiredSession())) {
      try {
        await refreshToken();
        this.isTokenRefused = false;
      } catch {
        this.setState({ zoltError: true });
      }
    }
    return (customer === this.session.getCustomerId() && this.session.getZoltToken()) || '';
  }

  /** The programme doesn't take its token any more, which may end before the session: the next one is a new one. */
  refuseZoltToken(): void {
    this.isTokenRefused = true;
  }

  async getPinCode(): Promise<string | null> {
    if (!this.state.pinCode) {
      const answer = await this.pins.ask();
      if (answer && !answer.error) this.setState({ pinCode: answer.data.getPinCode?.pinCode ?? null });
    }
    return this.state.pinCode;
  }

  /** Whether the programme takes whoever has this CPF; null without an answer. */
  async checkCpfWhitelistZolt(cpf: string): Promise<boolean | null> {
    const { data } = this.allowed.isAbout({ cpf }) ? this.allowed.state : {};
    if (data) return data.checkCpf ?? null;
    const answer = await this.allowed.ask({ cpf });
    return !answer || answer.error ? null : (answer.data.checkCpf ?? null);
  }

  /** Asks which of these products bring more points. */
  async zoltTagSku(skus: (string | number)[]): Promise<void> {
    this.setState({ arraySkuVerify: [] });
    const answer = await this.tags.ask({ skus: skus.map(String) });
    if (answer && !answer.error) this.setState({ arraySkuVerify: answer.data.verifyZoltTagProduct ?? [] });
  }

  getEnableOneClick(): void {
    this.setState({ enableOneClick: isOn('enable_one_click') });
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

  /** Tells which page of the programme the customer goes to from their profile. */
  sendAnalyticsEventsZolt(routeName: string): void {
    programmeEvents.openedFromProfile(routeName);
  }

  private getStanding(): LoyaltyStatusFlag {
    const { zoltAppFlag, statusCode, statusOneClick } = this.state;
    return {
      optInFlag: zoltAppFlag,
      zoltFlag: statusCode === StatusCode.ACTIVE,
      oneclickStatusCode: statusOneClick,
    };
  }

  /** An answer that is on its way tells of how things stood before. */
  private forgetFlags(): void {
    this.flags.reset();
    this.askFlags = singleFlight(() => this.loadFlags());
  }

  private async loadFlags(): Promise<void> {
    if (!this.session.getCustomerId()) return;
    const answer = await this.flags.ask();
    if (answer) this.setState({ zoltError: Boolean(answer.error) });
    if (!answer || answer.error) return;
    // The programme has no record of those who have never asked to join.
    const { optInFlag, zoltFlag, oneclickStatusCode } = answer.data.newCheckZoltFlag ?? {};
    this.setState({
      zoltAppFlag: Boolean(optInFlag),
      statusCode: zoltFlag ? StatusCode.ACTIVE : null,
      statusOneClick: (oneclickStatusCode ?? ZoltOneClickType.REGISTER) as ZoltOneClickType,
    });
  }
}
