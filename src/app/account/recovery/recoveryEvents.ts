import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { ForgotPasswordProvider, type RecoveryChannel } from './ForgotPasswordProvider';

const { FAIL, OPEN_SCREEN, SUBMIT_CLICK } = ANALYTICS_STRINGS.LOGIN.FORGOT_PASSWORD;
const contactsScreen = '/redefinir_senha_sac';
const codeScreen = '/inserir_codigo_verificacao';
const newPasswordScreen = '/definir_nova_senha';
const successScreen = '/senha_alterada';

const clicked = (eventLabel: string) => ({
  eventCategory: 'redefinir_senha',
  eventAction: 'clicou',
  eventLabel,
});

/** A tap on a screen of the recovery by a code. */
function tap(name: string, screenName: string, eventLabel: string): void {
  const recovery = Container.get(ForgotPasswordProvider);
  sendEvent(recovery.tag(name), { screenName: recovery.tag(screenName), ...clicked(eventLabel) });
}

const view = (screenName: string, name = 'screenView') =>
  sendEvent(name, { screenName: Container.get(ForgotPasswordProvider).tag(screenName) });

function wantEmail(): void {
  const click = { eventCategory: 'resgatar_senha', eventAction: 'clicou', eventLabel: 'enviar_senha' };
  sendEvent('resgatar_senha', { screenName: '/resgatar_senha', ...click }, PriorityLevelEvent.LEVEL_5);
}

/** What analytics hears of a forgotten password. */
export const recoveryEvents = {
  channelChosen(channel: RecoveryChannel): void {
    tap(`nova_senha_continuar_${channel}`, '/nova_senha_escolha', `receber_codigo_por_${channel}`);
  },
  codeAsked: () => view(codeScreen),
  codeGivenUp: () => tap('redefinir_senha_voltar_tela', codeScreen, 'voltar_tela_redefinir_senha'),
  codeResent: () => tap('redefinir_senha_reenviar_codigo', codeScreen, 'reenviar_codigo'),
  newPasswordAsked: () => view(newPasswordScreen, 'ScreenView'),
  newPasswordTyped(): void {
    tap('redefinir_senha_clicou_sucesso', newPasswordScreen, 'redefinir_senha_sucesso');
  },
  succeeded: () => view(successScreen),
  wentToLogin: () => tap('redefinir_senha_alterada', successScreen, 'continuar_sucesso_redefinir_senha'),

  /** The customer has set a new password by a link, and is logged in with it. */
  loggedInByLink(): void {
    const event = { screenName: successScreen, ...clicked('continuar_sucesso_redefinir_senha') };
    sendEvent('redefinir_senha_alterada', event);
  },

  serviceCalled: () => tap('redefinir_senha_ligar_sac', contactsScreen, 'ligar_sac'),
  serviceWritten: () => tap('redefinir_senha_atendimento', contactsScreen, 'enviar_email_sac'),

  /** The older way, by a link in an e-mail */
  emailPageOpened(): void {
    sendEvent('screenView', { screenName: '/resgatar_senha' }, PriorityLevelEvent.LEVEL_3);
    sendEvent(OPEN_SCREEN);
  },
  emailWanted: wantEmail,
  emailFailed: (error: Error) => sendEvent(FAIL, { error: JSON.stringify(error) }),
  emailSent: () => sendEvent(SUBMIT_CLICK),
  emailSentShown: () => view('/redefinir_senha_app_pronto'),
  inboxOpened(): void {
    wantEmail();
    sendEvent(SUBMIT_CLICK);
  },
};
