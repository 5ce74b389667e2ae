import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { formatEventLabelName } from '~/app/core/format';

const { ATIVAR_BENEFICIO_PDP, BENEFITS, BENVIRA } = ANALYTICS_STRINGS;
const { DETAIL_PAGE, LIST_PAGE, PLACEHOLDER } = BENEFITS;
const { BENEFIT, CHECKOUT, LISTDISCOUNT, LOGIN } = BENVIRA;
const { STATUS } = BENEFIT;

const inList = { screenName: '/meus_beneficios', eventAction: 'clicou' };
const inDetails = { screenName: '/detalhes_beneficio', eventAction: 'clicou' };

/** Of the card's company. */
type Company = string | null | undefined;

const sendLogin = (name: string, eventLabel: string) =>
  sendEvent(name, { eventCategory: 'benvira', eventAction: 'login_elegibilidade', eventLabel });

const sendDiscounts = (name: string, eventLabel: string) =>
  sendEvent(name, { eventCategory: 'benvira', eventAction: 'listDiscount', eventLabel });

function sendInDetails(name: string, label: string, activeCompany: Company): void {
  const company = formatEventLabelName(activeCompany);
  const params = { ...inDetails, eventCategory: 'benvira', eventLabel: `${label}_${company}` };
  sendEvent(name, company ? params : undefined);
}

/** What analytics hears of the customer's benefit cards. */
export const benefitEvents = {
  /** Without cards nobody is told to have one switched off. */
  statusKnown(hasCards: boolean, hasActiveCard: boolean): void {
    const status = hasActiveCard ? STATUS.ACTIVE : STATUS.INACTIVE;
    Container.get(AnalyticsService).setUserProperty(STATUS.TYPE, hasCards ? status : 'null');
  },
  cardsFound: () => sendLogin(LOGIN.SUCCESS, 'sucesso_login'),
  cardsFailed: () => sendLogin(LOGIN.ERROR, 'erro_login'),
  discountsFound: () => sendDiscounts(LISTDISCOUNT.GETLIST.SUCCESS, 'sucesso_getService'),
  discountsFailed: () => sendDiscounts(LISTDISCOUNT.GETLIST.ERROR, 'error_getService'),

  /** A card that has no company isn't told. */
  toggled(name: string, params: object, isOn: boolean, ofCompany: Company): void {
    const company = formatEventLabelName(ofCompany);
    if (!company) return;
    const eventLabel = `${isOn ? 'ativar' : 'desativar'}_${company}`;
    sendEvent(name, { eventCategory: 'benvira', eventLabel, ...params });
  },
  switchPressed(place: 'list' | 'details', isOn: boolean, company: Company): void {
    const { DISABLE_BENEFIT, ENABLE_BENEFIT } =
      place === 'list' ? LIST_PAGE.CLICK : DETAIL_PAGE.APP_STORE.CLICK;
    const params = place === 'list' ? inList : inDetails;
    benefitEvents.toggled(isOn ? ENABLE_BENEFIT : DISABLE_BENEFIT, params, isOn, company);
  },
  activated(company: Company): void {
    const params = { eventAction: 'sucesso_ativou_beneficio' };
    benefitEvents.toggled(BENEFIT.ACTIVATION.SUCCESS, params, true, company);
  },
  activationFailed(company: Company): void {
    const params = { eventAction: 'erro_ativou_beneficio' };
    benefitEvents.toggled(BENEFIT.ACTIVATION.ERROR, params, true, company);
  },
  deactivated(company: Company): void {
    const params = { eventAction: 'sucesso_desativou_beneficio' };
    benefitEvents.toggled(BENEFIT.DEACTIVATION.SUCCESS, params, false, company);
  },
  deactivationFailed(company: Company): void {
    const params = { eventAction: 'erro_desativou_beneficio' };
    benefitEvents.toggled(BENEFIT.DEACTIVATION.ERROR, params, false, company);
  },

  openedFromHome(): void {
    const press = { eventCategory: 'home', eventAction: 'clicou', eventLabel: 'ver_beneficios_benvira' };
    sendEvent('home_benvira', press, PriorityLevelEvent.LEVEL_5);
  },

  listOpened(): void {
    sendEvent(LIST_PAGE.OPEN_SCREEN);
    sendEvent('screenView', { screenName: inList.screenName });
  },
  listHelpPressed(hasCards: boolean): void {
    const name = hasCards ? LIST_PAGE.CLICK.HELP : PLACEHOLDER.NOT_BENEFITS.CLICK.HELP;
    sendEvent(name, { ...inList, eventCategory: 'benvira', eventLabel: 'ajuda_nao_encontrou_beneficio' });
  },
  cardPressed: (isForOnline: boolean) =>
    sendEvent(isForOnline ? LIST_PAGE.CLICK.APP_STORE_CARD : LIST_PAGE.CLICK.STORE_CARD),

  detailsOpened(): void {
    sendEvent(DETAIL_PAGE.OPEN_SCREEN);
    sendEvent('screenView', { screenName: inDetails.screenName });
  },
  detailsOpenedFromOrder(): void {
    const { SCREEN_VIEW, FUNNEL_SUCCESS_CHECK_BENEFIT } = CHECKOUT.SUCCESS;
    sendEvent(SCREEN_VIEW, { ...FUNNEL_SUCCESS_CHECK_BENEFIT });
  },
  shopPressed: (activeCompany: Company) =>
    sendInDetails(DETAIL_PAGE.APP_STORE.CLICK.SHOW_PROMOTIONS, 'comprar_com_beneficio', activeCompany),
  storesPressed: () => sendEvent(DETAIL_PAGE.STORE.CLICK.SHOW_STORES),
  detailsHelpPressed(isForOnline: boolean, activeCompany: Company): void {
    const { APP_STORE, STORE } = DETAIL_PAGE;
    sendInDetails((isForOnline ? APP_STORE : STORE).CLICK.HELP, 'abrir_ajuda_beneficio', activeCompany);
  },

  activatedOnProduct(): void {
    const { EVENT, EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = ATIVAR_BENEFICIO_PDP;
    sendEvent(EVENT, {
      screenName: '/produto',
      eventCategory: EVENT_CATEGORY,
      eventAction: EVENT_ACTION,
      eventLabel: EVENT_LABEL,
    });
  },
  failureReadOnProduct(): void {
    const { EVENT, EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = ATIVAR_BENEFICIO_PDP.ERROR_MODAL;
    sendEvent(EVENT, {
      screenName: '/produto',
      eventCategory: EVENT_CATEGORY,
      eventAction: EVENT_ACTION,
      eventLabel: EVENT_LABEL.PRIMARY_BTN,
    });
  },
};
