import { chance } from '../data/chance.ts';
import { termsOfKepCoins } from '../data/loyalty/texts.ts';
import type { Route } from '../http/Route.ts';
import { accountOf, movePoints } from './accounts.ts';
import { answerOnce, forMembers, json, type MemberCall, refuse } from './services.ts';

const FEE = 2;
/** A point is worth a cent. */
const POINTS_A_REAL = 100;

const TEN_MINUTES = 600_000;

/** In reais; it moves a little every ten minutes. */
function priceAt(time: number) {
  const moment = Math.floor(time / TEN_MINUTES);
  return {
    price: 0.25 + Math.round(chance('price', moment) * 4) / 100,
    datePrice: new Date(moment * TEN_MINUTES).toISOString(),
  };
}
const currentPrice = () => priceAt(Date.now());

/** A price holds as long again as it was the current one. */
const isValid = ({ cryptoCurrencyValueMoment: price, cryptoCurrencyDateMoment: date }: Order) =>
  [Date.now(), Date.now() - TEN_MINUTES]
    .map(priceAt)
    .some(known => known.price === Number(price) && known.datePrice === date);

interface Order {
  conversionType: 'PTSKEP' | 'KEPPTS';
  cryptoCurrencyValueMoment: number;
  cryptoCurrencyDateMoment: string;
  amountZoltPoints: number | null;
  kepCoinAmount: number | null;
}

function convert({ state, customer }: MemberCall, order: Order) {
  if (!isValid(order)) return refuse(409, 'KEP003', 'O valor da Kepcoin mudou. Confira antes de converter.');
  const account = accountOf(state, customer);
  const pointsACoin = Number(order.cryptoCurrencyValueMoment) * POINTS_A_REAL;
  const amount = Number(order.amountZoltPoints ?? order.kepCoinAmount);
  const isToCoins = order.conversionType === 'PTSKEP';
  const has = isToCoins ? (customer.loyalty?.points ?? 0) : account.kepCoins;
  if (!Number.isInteger(amount) || amount <= 0 || (isToCoins && amount < 1000))
    return refuse(400, 'KEP001', 'Valor inválido');
  if (amount > has) return refuse(400, 'KEP002', 'Saldo insuficiente');

  const kept = 1 - FEE / 100;
  const points = isToCoins ? amount : Math.floor(amount * pointsACoin * kept);
  const coins = isToCoins ? Math.floor((amount / pointsACoin) * kept) : amount;
  account.kepCoins += isToCoins ? coins : -coins;
  movePoints(state, customer, {
    points: isToCoins ? -points : points,
    partner: 'Zolt',
    title: isToCoins ? 'Convertidos em Kepcoin' : 'Convertidos de Kepcoin',
  });
  return { orderId: `K${state.nextId()}`, amountZoltPoints: points, kepCoinAmount: coins };
}

const created = (answer: unknown) => (answer instanceof Response ? answer : json(answer, 201));

export const kepCoinRoutes: Route[] = [
  ...forMembers(
    {
      'POST orders': async call => {
        const order: Order = await call.request.json();
        return created(await answerOnce(call, () => convert(call, order)));
      },
      'GET orders/fees': () => ({
        convertFeePercentage: FEE,
        deconvertFeePercentage: FEE,
        showKepcoinAsUnit: true,
      }),
      'POST agreements': () => json({}, 201),
      'GET agreements/terms/latest': () => ({ version: '3', text: termsOfKepCoins }),
      'GET member/:number/balance': ({ state, customer }) => {
        const { kepCoins } = accountOf(state, customer);
        const value = Number((kepCoins * currentPrice().price).toFixed(2));
        return {
          balance: { kepCoinAmount: kepCoins, kepCoinCurrencyValue: value },
          millisecondsToRefresh: '60000',
        };
      },
    },
    '/crypto/v1/api/v1/',
  ),
  ...forMembers({ 'GET prices': currentPrice }, '/'),
];
