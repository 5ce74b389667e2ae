/*
 * Gives rewards for points, and lists, shows and cancels what was given. An exchange starts from
 * the member's bag or from a single sku, passes the check of trust, and is then tested for
 * availability, price, points and card before anything is booked. Once through, it is recorded in
 * the account with one voucher for each piece, and the points are moved. Orders and vouchers are
 * two views of the same records, so a cancelled item shows in both. The posts read their body
 * first and do the rest inside answerOnce.
 */
import type { Exchange, ExchangedItem, ItemState } from '../data/loyalty/accounts.ts';
import type { Route } from '../http/Route.ts';
import { accountOf, movePoints } from './accounts.ts';
import { inReais, offerOf, toBag, toVariant } from './bag.ts';
import { type Proof, refuseUntrusted } from './codeCheck.ts';
import { answerOnce, forMembers, type MemberCall, refuse, toPage } from './services.ts';
import { rewardPicture, toProduct, toSku } from './toProduct.ts';

/**
 * For each state of an item, the status code it has in orders, the one it has in vouchers, and the
 * text that both show. The voucher list is filtered by the voucher code.
 */
const labels: Record<ItemState, { order: string; voucher: string; text: string }> = {
  new: { order: 'DELIVERY_IN_PROGRESS', voucher: 'ORA_VOUC_STATUS_AVLBL', text: 'Disponível para retirada' },
  used: { order: 'COMPLETED_SHIPMENT', voucher: 'ORA_VOUC_STATUS_USED', text: 'Retirado' },
  expired: { order: 'EXPIRED_VOUCHER', voucher: 'ORA_VOUC_STATUS_EXPR', text: 'Expirado' },
  cancelled: { order: 'CANCELLED_SUBORDER_CLIENT', voucher: 'ORA_VOUC_STATUS_CANC', text: 'Cancelado' },
};

/**
 * One new item is enough, so an order with one cancelled and one new item is still recent.
 */
const isRecent = ({ items }: Exchange) => items.some(({ state }) => state === 'new');

/** What an item looks like in lists of orders and of vouchers alike */
function toItem(
  { voucherNumber, reward, sku, points, state, phone }: ExchangedItem,
  exchange: Exchange,
  origin: string,
) {
  const picture = rewardPicture(reward);
  return {
    VoucherNumber: voucherNumber,
    Description: reward.name,
    LongDescription: toProduct(reward, origin).longDescription,
    VoucherCustomStatus: labels[state].text,
    CreationDate: new Date(exchange.at).toISOString(),
    ProductNumber: reward.id,
    productNumber: reward.id,
    SkuId: sku.id,
    variant: toVariant(reward, sku),
    PartnerName: sku.partner,
    VoucherImage: picture && origin + picture,
    VoucherImage_c: picture && origin + picture,
    TransactionPartnerID: `TP${voucherNumber}`,
    TransactionPartnerID_c: `TP${voucherNumber}`,
    CurrencyAmount: points,
    AlreadyRequestedCancellation: state === 'cancelled',
    Phone: phone ?? null,
  };
}

const toOrderItem = (item: ExchangedItem, exchange: Exchange, origin: string) => ({
  ...toItem(item, exchange, origin),
  StatusCode: labels[item.state].order,
});

/**
 * The expiry is reckoned as 90 days after the exchange and doesn't change the item's state.
 * slice(3) takes 'VCH' off the number, so VCH1024 gives '6036 0000 1024'.
 */
const toVoucher = (item: ExchangedItem, exchange: Exchange, origin: string) => ({
  ...toItem(item, exchange, origin),
  StatusCode: labels[item.state].voucher,
  /** The partner's own number, which is at the same time the code to show there */
  VoucherPartnerID_c: item.reward.category.name === 'Solidariedade' ? null : `${item.voucherNumber}-ZLT`,
  SerialNumber_c: item.reward.brand === 'Hostra' ? `6036 0000 ${item.voucherNumber.slice(3)}` : null,
  ExpirationDate: new Date(exchange.at + 90 * 86_400_000).toISOString(),
});

/**
 * The part paid by card is taken off the points: an exchange for 5,000 points with 1,250 of them
 * by card shows 3,750 points and 13 reais.
 */
const toOrder = (exchange: Exchange, origin: string) => ({
  OrderNumber: exchange.orderNumber,
  occOrderId: `o${exchange.orderNumber.slice(2)}`,
  CreationDate: new Date(exchange.at).toISOString(),
  totalItems: exchange.items.length,
  totalCurrencyAmount:
    exchange.items.reduce((sum, { points }) => sum + points, 0) - (exchange.byCard?.points ?? 0),
  totalCashAmount: exchange.byCard?.reais ?? 0,
  Items: exchange.items.map(item => toOrderItem(item, exchange, origin)),
});

/** Whether somebody wants just what is in the bag now. */
const isBag = (bag: SentItem[], sent: SentItem[] = []) =>
  sent.length === bag.length &&
  bag.every(item =>
    sent.some(one => one.commerceItemId === item.commerceItemId && Number(one.quantity) === item.quantity),
  );

interface SentItem {
  commerceItemId: string;
  quantity: number | string;
}

/**
 * One piece, not one line: a line of the bag with quantity 3 becomes three of these, and so three
 * vouchers.
 */
interface Wanted {
  sku: string;
  phone?: string;
}

/** For the part that the points don't cover */
interface Card {
  Token: string;
  /**
   * In whole reais and compared strictly, so it must be a number equal to what inReais gives.
   */
  Value: number;
}

/** Gives rewards for points: all of them, or none. */
function exchange({ state, customer, url }: MemberCall, wanted: Wanted[], seenTotal: unknown, card?: Card) {
  // Offers are looked up afresh, so the prices are those of this moment and not of when the bag
  // was filled. All refusals come before the first movePoints, which leaves points, account and
  // bag as they were.
  const offers = wanted.map(({ sku, phone }) => ({ phone, offer: offerOf(state, sku) }));
  const items = offers.flatMap(({ phone, offer }) => (offer?.isAvailable ? [{ ...offer, phone }] : []));
  if (items.length < wanted.length)
    return refuse(409, 'ZL0033', 'Um dos prêmios não está mais disponível. Seus pontos continuam com você.');
  const total = items.reduce((sum, { points }) => sum + points, 0);
  // seenTotal is the total that the request names. When it is left out, the price isn't compared.
  if (seenTotal !== undefined && Number(seenTotal) !== total)
    return refuse(409, 'ZL0032', 'O preço mudou. Confira o novo total antes de trocar.');
  const missing = total - (customer.loyalty?.points ?? 0);
  const byCard = missing > 0 ? { points: missing, reais: inReais(missing) } : undefined;
  if (byCard) {
    if (!card) return refuse(400, 'ZL0031', 'Você não tem pontos suficientes para esta troca.');
    if (card.Value !== byCard.reais)
      return refuse(409, 'ZL0032', 'O valor no cartão mudou. Confira o novo total antes de trocar.');
    // An unknown token gives undefined, which isn't false, so it is refused just as a card ending
    // in 0002 is.
    const isGood = state.cardTokens.get(card.Token)?.lastNumbers.endsWith('0002') === false;
    if (!isGood) return refuse(400, 'ZL0037', 'Seu cartão não foi aceito. Seus pontos continuam com você.');
    // Books the missing points in before the rewards are booked out. With 3,750 points and a total
    // of 5,000 that makes +1,250 and then -5,000 altogether, so the member gives the 3,750.
    movePoints(state, customer, { points: missing, partner: 'Zolt', title: 'Complemento no cartão' });
  }

  const account = accountOf(state, customer);
  // The sku and its points are kept as they are now, so a later change of price touches neither
  // the record nor the refund.
  const done: Exchange = {
    orderNumber: `ZL${state.nextId()}`,
    at: Date.now(),
    items: items.map(({ reward, sku, points, phone }) => ({
      voucherNumber: `VCH${state.nextId()}`,
      reward,
      sku,
      points,
      state: 'new',
      ...(phone && { phone }),
    })),
    ...(byCard && { byCard }),
  };
  account.exchanges.unshift(done);
  for (const { reward, sku, points } of done.items)
    movePoints(state, customer, {
      points: -points,
      partner: sku.partner,
      title: `Troca: ${reward.name}`,
      description: `Pedido ${done.orderNumber}`,
    });
  return {
    voucherNumber: done.items[0]?.voucherNumber,
    ...toOrder(done, url.origin),
  };
}

interface Cancellation extends Proof {
  VoucherNumber: string;
}

function cancel({ state, customer }: MemberCall, { VoucherNumber }: Cancellation) {
  const items = accountOf(state, customer).exchanges.flatMap(({ items }) => items);
  const item = items.find(({ voucherNumber }) => voucherNumber === VoucherNumber);
  if (!item) return refuse(404, 'ZL0404', 'Troca não encontrada');
  // An item must still be new to be cancelled. Once its state is changed below, a second request
  // ends here, so the points come back once.
  if (item.state !== 'new' || item.reward.category.name === 'Solidariedade')
    return refuse(400, 'ZL0041', 'Esta troca não pode mais ser cancelada');
  item.state = 'cancelled';
  movePoints(state, customer, {
    points: item.points,
    partner: item.sku.partner,
    title: `Estorno: ${item.reward.name}`,
  });
  return { VoucherNumber, CurrencyAmount: item.points };
}

export const exchangeRoutes: Route[] = forMembers({
  'GET member/:number/orders': ({ state, customer, url }) => {
    // Any other status, or none, lists the orders without a new item.
    const wantsRecent = url.searchParams.get('status') === 'RECENT';
    const found = accountOf(state, customer).exchanges.filter(one => isRecent(one) === wantsRecent);
    return toPage(url, found, 10, one => toOrder(one, url.origin));
  },

  'GET member/:number/orders/quantity': ({ state, customer }) => ({
    quantity: accountOf(state, customer).exchanges.filter(isRecent).length,
  }),

  'POST member/:number/orders': async call => {
    const { state, customer, request } = call;
    const body: Proof & { Items?: SentItem[]; Points?: number; Card?: Card } = await request.json();
    return answerOnce(call, () => {
      const { items } = toBag(state, customer);
      if (items.length === 0) return refuse(400, 'ZL0035', 'Sua sacola está vazia');
      // Comes before the check of trust, since a right code is used up there and would be wasted
      // on a bag that has changed.
      if (!isBag(items, body.Items))
        return refuse(409, 'ZL0038', 'Sua sacola mudou. Confira os prêmios antes de trocar.');
      const refusal = refuseUntrusted(state, customer.user.cpf, body);
      if (refusal) return refusal;
      // A quantity of 3 gives three entries, each with the line's phone. Spreading null adds
      // nothing.
      const wanted = items.flatMap(({ catRefId, quantity, additionalInfo }) =>
        Array.from({ length: quantity }, () => ({ sku: catRefId, ...additionalInfo })),
      );
      const answer = exchange(call, wanted, body.Points, body.Card);
      // A Response is a refusal and leaves the bag as it was. Anything else means that the
      // exchange is recorded, so the bag is emptied.
      if (!(answer instanceof Response)) accountOf(state, customer).bag = [];
      return answer;
    });
  },

  'GET members/:number/voucher': ({ state, customer, url }) => {
    // Reads q in the form 'StatusCode=ORA_VOUC_STATUS_USED'. With any other form there is no
    // filter, and all vouchers are listed.
    const status = /^StatusCode=(.*)$/.exec(url.searchParams.get('q') ?? '')?.[1];
    const found = accountOf(state, customer)
      .exchanges.flatMap(one => one.items.map(item => toVoucher(item, one, url.origin)))
      .filter(({ StatusCode }) => !status || StatusCode === status);
    return toPage(url, found, 20, voucher => voucher);
  },

  'GET members/:number/voucher/:id': ({ state, customer, url, parameters }) => {
    for (const one of accountOf(state, customer).exchanges) {
      const item = one.items.find(({ voucherNumber }) => voucherNumber === parameters.id);
      if (!item) continue;
      const { reward, sku } = item;
      return {
        voucher: toVoucher(item, one, url.origin),
        skuDetails: {
          ...toSku(reward, sku, url.origin),
          productVariantOptions: toVariant(reward, sku),
        },
        transactionDetailsSet: {
          TransactionNumber: `TP${item.voucherNumber}`,
          TransactionDate: new Date(one.at).toISOString(),
          StatusCode: item.state === 'cancelled' ? 'ORA_TXN_STAT_CNCL' : 'ORA_TXN_STAT_PROCESSED',
          TypeCode: 'ORA_TXN_RED',
          Points: item.points,
        },
      };
    }
    return refuse(404, 'ZL0404', 'Troca não encontrada');
  },

  'POST members/:number/voucher': async call => {
    const body: Proof & { SkuId: string; Phone?: string; Points?: number } = await call.request.json();
    // Exchanges one sku at once, without touching the bag. No card is passed on, so a member who
    // is short of points is refused.
    return answerOnce(
      call,
      () =>
        refuseUntrusted(call.state, call.customer.user.cpf, body) ??
        exchange(call, [{ sku: body.SkuId, phone: body.Phone }], body.Points),
    );
  },

  'POST members/:number/voucher/cancel': async call => {
    const body: Cancellation = await call.request.json();
    return answerOnce(
      call,
      () => refuseUntrusted(call.state, call.customer.user.cpf, body) ?? cancel(call, body),
    );
  },
});
