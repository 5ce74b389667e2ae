import { stores } from '../data/stores.ts';
import { orderToday } from '../orders/progress.ts';
import type { Context } from '../resolvers/Context.ts';
import { ordersOfCustomer } from '../resolvers/orders.ts';
import { issueToken, tokenSubject } from '../tokens.ts';

/** What the app says in a "webIn". */
interface Incoming {
  input: string;
  sessionToken?: string | null;
  additionalContext?: { userWebId?: string };
  form?: { data?: Record<string, string> };
}

export interface ChatEvent {
  name: 'webOut' | 'updateSessionToken';
  data: unknown;
}

const DAY = 86_400_000;
const topics = {
  orders: 'Meus pedidos',
  stores: 'Lojas perto de mim',
  returns: 'Trocas e devoluções',
  person: 'Falar com uma pessoa',
};
const suggestions = { buttons: Object.values(topics).map(name => ({ name, value: name })) };

const contactForm = {
  id: 'atendimento',
  data: [
    { title: 'Nome', required: true, errorMessage: 'Conte como podemos chamar você.' },
    { title: 'Telefone com DDD', required: true, errorMessage: 'Informe um telefone.' },
    {
      title: 'Número do pedido',
      validation: true,
      regexpPattern: '^\\d+$',
      errorMessage: 'O número do pedido só tem algarismos.',
    },
  ],
};

const say = (response: string[], responseConfig?: object): ChatEvent => ({
  name: 'webOut',
  data: { converseResponse: { response, responseConfig }, agentAvailable: false },
});

const sayAsPerson = (...response: string[]): ChatEvent => ({
  name: 'webOut',
  data: { converseResponse: { response, agentName: 'Paula' }, agentAvailable: true },
});

function listOrders(customerId: number, context: Context): ChatEvent {
  if (!customerId) {
    return say(['Para ver seus pedidos, <a href="">faça o seu login</a> e volte aqui.']);
  }
  const orders = ordersOfCustomer(customerId, context).slice(0, 3);
  if (orders.length === 0) return say(['Você ainda não tem pedidos.'], suggestions);
  const cards = orders.map(({ order, placedAt }) => ({
    orderNumber: order.idString,
    orderNumberShort: order.idString.slice(-4),
    creationDate: new Date(placedAt).toLocaleDateString('pt-BR', { timeZone: 'America/Sao_Paulo' }),
  }));
  return say(['Certo! Vou procurar.', '$customAction::ordersCard', JSON.stringify(cards)]);
}

function listStores(): ChatEvent {
  const cards = stores.slice(0, 4).map((store, index) => ({
    aberto: store.fullTime || index % 3 !== 2 ? 'Aberta' : 'Fechada',
    coordenadas: { latitude: store.latitude, longitude: store.longitude },
    distancia: Math.round((0.4 + index * 0.9) * 10) / 10,
    endereco: `${store.street}, ${store.number} - ${store.district}`,
    funcionamento: store.fullTime ? 'aberta 24 horas' : 'das 7h às 22h',
    nome: store.name,
    telefone: store.phone,
  }));
  return say(['Estas são as lojas mais perto:', '$customAction::stores', JSON.stringify(cards)], suggestions);
}

function tellOrder(idString: string, customerId: number, context: Context): ChatEvent | undefined {
  const placed = ordersOfCustomer(customerId, context).find(({ order }) => order.idString === idString);
  if (!placed) return undefined;
  const { title } = orderToday(placed, context.state.settings.orderStepTime).currentStatus;
  const app = `app.${context.state.brand}.example`;
  return say(
    [
      `O pedido ${idString} está assim: ${title}.`,
      `Para ver os detalhes, <a href="https://${app}/orderdetail?id=${idString}">abra o pedido</a>.`,
    ],
    suggestions,
  );
}

/** The automatic assistant, until a person takes over. */
export function answerChat(message: string, context: Context): ChatEvent[] {
  const { input, sessionToken, additionalContext, form }: Incoming = JSON.parse(message);
  const { attendedChats } = context.state;
  const customerId = Number(additionalContext?.userWebId) || 0;
  const isKnown = Boolean(sessionToken && tokenSubject('chat', sessionToken));

  if (input === 'welcome' || !isKnown) {
    const welcome = say(
      [`Olá! Sou a assistente virtual da ${context.state.brandName}.`, 'Como posso ajudar?'],
      suggestions,
    );
    const token = issueToken('chat', String(context.state.nextId()), DAY);
    return [{ name: 'updateSessionToken', data: token }, welcome];
  }
  if (attendedChats.has(sessionToken ?? '')) return [sayAsPerson('Entendi. Vou verificar e já volto.')];
  if (form?.data?.Nome) {
    attendedChats.add(sessionToken ?? '');
    return [sayAsPerson(`Olá, ${form.data.Nome}! Aqui é a Paula, do atendimento.`, 'Como posso ajudar?')];
  }
  switch (input) {
    case topics.orders:
      return [listOrders(customerId, context)];
    case topics.stores:
      return [listStores()];
    case topics.returns:
      return [
        say(
          [
            'Você pode trocar em até 30 dias ou devolver em até 7 dias, com a nota fiscal.',
            'Prefere escrever? Nosso e-mail é <a href="mailto:atendimento@calmiquor.example">atendimento@calmiquor.example</a>.',
          ],
          suggestions,
        ),
      ];
    case topics.person:
      return [say(['Pronto! Preencha os seus dados e já chamo alguém.'], { form: contactForm })];
    default:
      return [
        tellOrder(input, customerId, context) ??
          say(['Desculpe! Ainda não sei responder a isso.', 'Posso ajudar com:'], suggestions),
      ];
  }
}
