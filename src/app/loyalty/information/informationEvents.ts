import { PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const faqScreen = '/seus_pontos/perguntas_frequentes';
const contactScreen = '/seus_pontos/fale_com_a_gente';
const screenOf = (question: string) => `/perguntas_frequentes/${question}`;

const send = (name: string, params: object) => sendEvent(name, params, PriorityLevelEvent.LEVEL_ZOLT);

const sendPress = (name: string, screenName: string, eventCategory: string, eventLabel: string) =>
  send(name, { screenName, eventCategory, eventAction: 'clicou', eventLabel });

/** What analytics hears of members who look something up. */
export const informationEvents = {
  faqSeen: () => send('screenView', { screenName: faqScreen }),
  questionPressed: (question: string) => sendPress('ver_pergunta', faqScreen, 'perguntas', question),

  answerSeen: (question: string) => send('screenView', { screenName: screenOf(question) }),
  voted(question: string, isUseful: boolean): void {
    const name = isUseful ? 'opiniao_util_positiva' : 'opiniao_util_negativa';
    sendPress(name, screenOf(question), 'opiniao_pergunta_util', isUseful ? 'sim' : 'nao');
  },

  contactsSeen: () => send('screenView', { screenName: contactScreen }),
  phonePressed: () => sendPress('ligar_atendimento', contactScreen, 'atendimento', 'telefone'),
  emailPressed: () => sendPress('email_atendimento', contactScreen, 'atendimento', 'email'),
};
