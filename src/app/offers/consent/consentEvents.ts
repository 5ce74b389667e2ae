import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { ZqMcpProvider } from '~/app/core/campaign';
import { Container } from '~/app/core/container';
import { consentNames, type LgpdRecord } from './LgpdProvider';

const { HELP, LGPD } = ANALYTICS_STRINGS.MORE;
const labels = ANALYTICS_STRINGS.AGREEMENTS_DATA;

function labelOf(name: keyof LgpdRecord): string {
  if (name === 'pbm') return labels.PBM;
  return name === 'site_app_farmacia' ? labels.SITE_APP_FARMACIA : name.toUpperCase() + labels.COMMUNICATION;
}

/** What analytics hears of what customers say may be done with their data. */
export const consentEvents = {
  pageOpened: () => sendEvent(LGPD.OPEN_SCREEN),

  /** The customer accepts everything at once. */
  allAccepted(): void {
    const press = { eventCategory: 'lgpd', eventAction: 'clicou', eventLabel: 'aceito_uso_dados-lgpd' };
    sendEvent(LGPD.LPGD_ACEITE, { screenName: '/lgpd', ...press });
  },

  acceptedForOffers: () =>
    sendEvent(LGPD.ACEITO_LGPD_OFERTAS, {
      screenName: '/sugestoes_pra_voce',
      eventCategory: 'lgpd',
      eventAction: 'clicou',
      eventLabel: 'aceito_lgpd_ofertas',
    }),

  saved(record: Required<LgpdRecord>): void {
    Container.get(ZqMcpProvider).trackActionLgpd(record);
    for (const name of consentNames) {
      sendEvent('interaction', {
        screenName: '/privacidade_de_dados',
        eventCategory: 'privacidade_de_dados',
        eventAction: record[name] === 'S' ? 'aceito' : 'nao_aceito',
        eventLabel: labelOf(name),
      });
    }
    sendEvent(LGPD.SHARE_LGPD);
  },

  policyOpened(): void {
    sendEvent(HELP.TERMS_CLICK);
    const screenName = '/privacidade_dados/politica_privacidade';
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
};
