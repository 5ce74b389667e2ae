/*
 * Turns one answer of the service into entries for the conversation. The lines are first split
 * into plain texts and named payloads; then texts come first, a form or buttons from the
 * configuration second, and stores or orders from the payloads last. A payload that isn't an
 * array, including one that failed to parse, adds nothing, so the rest of the answer survives it.
 */
import { Localized } from '~/app/core/texts';
import { linkFinder } from './chatLinks';
import { type ChatAnswer, ChatMessageKind, type ChatStoreCard, type ChatSuggestion } from './chatTypes';

export interface AnswerEntry {
  instanceId: ChatMessageKind;
  content: unknown;
  index?: number;
  textKeyWord?: string;
  linkWeb?: string;
}

interface StorePayload {
  aberto?: string;
  atendimento?: string;
  coordenadas?: { latitude: number; longitude: number };
  distancia?: number;
  endereco?: string;
  enderecoSimples?: string;
  fg_aberta_24h?: boolean;
  fg_entrega_turbo?: boolean;
  fg_estacionamento?: boolean;
  fg_farmacia_popular?: boolean;
  funcionamento?: string;
  nome?: string;
  telefone?: string;
  telefoneVoz?: string;
}

interface OrderPayload {
  orderNumber: string | number;
  orderNumberShort: string;
  creationDate: string;
}

const ACTION = '$customAction::';

/** Takes the payloads that an answer carries out of its lines. */
function separatePayloads(lines: readonly string[]) {
  const texts: string[] = [];
  const payloads = new Map<string, unknown>();
  // Names announced by an action line that still wait for their payload; the lines that follow are
  // matched to them by position.
  let pending: string[] = [];
  for (const line of lines) {
    const name = pending[0];
    if (line.startsWith(ACTION)) {
      // "$customAction::stores::ordersCard" leaves ["stores", "ordersCard"]. A further action line
      // replaces names that are still waiting, so their payloads are not looked for any more.
      pending = line.split('::').slice(1);
    } else if (name !== undefined) {
      pending = pending.slice(1);
      // A repeated name keeps its first place in the map but takes the later payload.
      payloads.set(name, parse(line));
    } else {
      texts.push(line);
    }
  }
  return { texts, payloads };
}

/** What can't be read counts as an error of the service's. */
function parse(line: string): unknown {
  try {
    return JSON.parse(line);
  } catch {
    return { error: true };
  }
}

const toStoreCard = (store: StorePayload): ChatStoreCard => ({
  open: store.aberto,
  attendance: store.atendimento,
  coordinates: store.coordenadas,
  distance: store.distancia,
  address: store.endereco,
  simpleAddress: store.enderecoSimples,
  fg_open_24h: store.fg_aberta_24h,
  fg_delivery_turbo: store.fg_entrega_turbo,
  fg_parking: store.fg_estacionamento,
  fg_popular_pharmacy: store.fg_farmacia_popular,
  functioning: store.funcionamento,
  nameStore: store.nome,
  phone: store.telefone,
  phoneVoice: store.telefoneVoz,
});

function toOrderEntries(orders: readonly OrderPayload[]): AnswerEntry[] {
  const { lastOrders, listOrder, selectOrder, dontKnowMyOrder } = Localized.strings.chat.orders;
  // List and buttons count from 1 over the same array, so "Compra 2" on a button is the second
  // order in the list.
  const list = orders.map((order, index) => listOrder(index + 1, order.orderNumberShort, order.creationDate));
  const buttons: ChatSuggestion[] = orders.map(({ orderNumber }, index) => ({
    orderId: String(orderNumber),
    value: Localized.strings.chat.orders.purchase(index + 1),
  }));
  // With no orders, the list is empty and the single button left is the one for customers who
  // don't know their order; it sends its own caption as `orderId`.
  return [
    {
      instanceId: ChatMessageKind.MESSAGE,
      content: lastOrders(orders.length) + list.join('\n'),
      index: 0,
    },
    { instanceId: ChatMessageKind.MESSAGE, content: selectOrder, index: 1 },
    {
      instanceId: ChatMessageKind.SUGGESTIONS,
      content: [...buttons, { orderId: dontKnowMyOrder, value: dontKnowMyOrder }],
    },
  ];
}

function toTextEntry(line: string, index: number): AnswerEntry {
  // Further links of the line stay in `content` with their markup; just the first gets its words
  // and address stored separately.
  const [first] = linkFinder(line) ?? [];
  const text = { instanceId: ChatMessageKind.MESSAGE, content: line, index };
  if (!first) return text;
  const { innerText: words, innerUrl } = first;
  return { ...text, textKeyWord: words.trim(), linkWeb: innerUrl };
}

/** What an answer of the service adds to the conversation, in its order. */
export function readAnswer({ converseResponse = {} }: ChatAnswer): AnswerEntry[] {
  const { response = [], responseConfig } = converseResponse;
  const { texts, payloads } = separatePayloads(response);
  // `map` hands over the position among the texts, so action and payload lines leave no gaps in
  // `index`.
  const entries = texts.map(toTextEntry);
  // A form takes precedence: buttons sent along with it are not shown.
  if (responseConfig?.form) {
    entries.push({ instanceId: ChatMessageKind.FORM, content: responseConfig.form });
  } else if (responseConfig?.buttons) {
    entries.push({ instanceId: ChatMessageKind.SUGGESTIONS, content: responseConfig.buttons });
  }
  for (const [name, payload] of payloads) {
    // Guards the `map` calls below, since `parse` returns an object for unreadable lines and JSON
    // may hold other types. Names other than the two below are passed over.
    if (!Array.isArray(payload)) continue;
    if (name === 'stores') {
      entries.push({ instanceId: ChatMessageKind.CARDS, content: payload.map(toStoreCard) });
    } else if (name === 'ordersCard') {
      entries.push(...toOrderEntries(payload));
    }
  }
  return entries;
}
