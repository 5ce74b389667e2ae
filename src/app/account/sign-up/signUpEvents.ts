import { ANALYTICS_STRINGS, PriorityLevelEvent, sendAttributionEvent, sendEvent } from '~/app/core/analytics';
import { Localized } from '~/app/core/texts';

const { ACCOUNT_AVAILABLE_CHANNELS, LOGIN } = ANALYTICS_STRINGS;
const screenName = '/cadastro';
const choiceScreen = '/confirmar_cadastro_app_escolha';
const codeScreen = '/inserir_codigo_verificacao_cadastro';

/** Taps where the contacts are shown as the back end masks them have names of their own. */
const masked = (name: string, isMasked?: boolean) => (isMasked ? `${name}_mask` : name);
const clicked = (eventLabel: string) => ({
  eventCategory: 'confirmacao_cadastro',
  eventAction: 'clicou',
  eventLabel,
});
const tagging = () => Localized.strings.login.alert.tagging;

/** What analytics and the attribution service hear of a new account, up to its confirmation. */
export const signUpEvents = {
  opened(): void {
    sendEvent(LOGIN.SIGN_UP.OPEN_SCREEN);
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_3);
  },
  submitted(): void {
    const click = { eventCategory: 'cadastro', eventAction: 'clicou', eventLabel: 'finalizar_cadastro' };
    sendEvent('cadastro_finalizar', { screenName, ...click }, PriorityLevelEvent.LEVEL_3);
  },
  succeeded(): void {
    sendEvent(LOGIN.SIGN_UP.SUCCESS);
    sendEvent('ativar_cadastro_email', { ...clicked('confirmar_cadastro_email'), eventAction: 'outros' });
    void sendAttributionEvent('af_complete_registration', { screenName });
  },

  channelsShown: () => sendEvent(ACCOUNT_AVAILABLE_CHANNELS.EVENT_NAME, { screenName: choiceScreen }),
  channelChosen(isMasked: boolean): void {
    const name = masked('Confirmar_cadastro_continuar_sms', isMasked);
    sendEvent(name, { screenName: choiceScreen, ...clicked('confirmar_cadastro_sms') });
  },
  codeAsked: () => sendEvent('inserir_codigo_verificacao_cadastro', { screenName: codeScreen }),
  codeGivenUp(isMasked?: boolean): void {
    const name = masked('Cancelar_confirmar_cadastro_sms', isMasked);
    sendEvent(name, { screenName: codeScreen, ...clicked('confirmar_cadastro_sms') });
  },
  codeResent(isMasked?: boolean): void {
    const name = masked('Confirmar_cadastro_reenviar_codigo', isMasked);
    sendEvent(name, { screenName: codeScreen, ...clicked('reenviar_codigo') });
  },

  inboxOpened(isMasked?: boolean): void {
    const { confirmRegistrationOpenEmail, confirmRegistrationOpenEmailMask, openEmail } = tagging();
    sendEvent(isMasked ? confirmRegistrationOpenEmailMask : confirmRegistrationOpenEmail, clicked(openEmail));
  },
  emailResent(isMasked?: boolean): void {
    const { confirmRegistrationResendEmail, confirmRegistrationResendEmailMask, resendEmail } = tagging();
    sendEvent(
      isMasked ? confirmRegistrationResendEmailMask : confirmRegistrationResendEmail,
      clicked(resendEmail),
    );
  },
  confirmed: () => sendEvent(tagging().confirmRegistrationLoginAccount, clicked(tagging().loginAccount)),
};
