import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { ZqMcpProvider } from '~/app/core/campaign';
import { Container } from '~/app/core/container';
import { consentNames, type LgpdRecord } from './LgpdProvider';

const { HELP, LGPD } = ANALYTICS_STRINGS.MORE;
const labels = ANALYTICS_STRINGS.AGREEMENTS_DATA;

const send = (name: string, params?: object, level?: PriorityLevelEvent) =>
  Container.get(AnalyticsService).sendEvent(name, params, level);

function labelOf(name: keyof LgpdRecord): string {
  if (name === 'pbm') return labels.PBM;
  return name === 'site_app_farmacia' ? labels.SITE_APP_FARMACIA : name.toUpperCase() + labels.COMMUNICATION;
}

/** What analytics hears of what customers say may be done with their data. */
export const consentEvents = {
  pageOpened: () => send(LGPD.OPEN_SCREEN),

  /** The customer accepts everything at once. */
  allAccepted(): void {
    const press = { eventCategory: 'lgpd', eventAction: 'clicou', eventLabel: 'aceito_uso_dados-lgpd' };
    send(LGPD.LPGD_ACEITE, { screenName: '/lgpd', ...press });
  },

  acceptedForOffers: () =>
    send(LGPD.ACEITO_LGPD_OFERTAS, {
      screenName: '/sugestoes_pra_voce',
      eventCategory: 'lgpd',
      eventAction: 'clicou',
      eventLabel: 'aceito_lgpd_ofertas',
    }),

  saved(record: Required<LgpdRecord>): void {
    Container.get(ZqMcpProvider).trackActionLgpd(record);
    for (const name of consentNames) {
      send('interaction', {
        screenName: '/privacidade_de_dados',
        eventCategory: 'privacidade_de_dados',
        eventAction: record[name] === 'S' ? 'aceito' : 'nao_aceito',
        eventLabel: labelOf(name),
      });
    }
    send(LGPD.SHARE_LGPD);
  },

  policyOpened(): void {
    send(HELP.TERMS_CLICK);
    const screenName = '/privacidade_dados/politica_privacidade';
    send('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
};
