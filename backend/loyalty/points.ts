import { chance } from '../data/chance.ts';
import type { Activity } from '../data/loyalty/accounts.ts';
import { digitsOf } from '../data/places.ts';
import type { Route } from '../http/Route.ts';
import { toCalendarDay } from '../treatments/calendar.ts';
import { accountOf, movePoints } from './accounts.ts';
import { type Proof, refuseUntrusted } from './codeCheck.ts';
import { answerOnce, forMembers, type MemberCall, refuse, refuseStranger, toPage } from './services.ts';
import { partnerIcon } from './toProduct.ts';

const DAY = 86_400_000;
/** What a member may send in one go, and in all while the server runs */
const MOST_AT_ONCE = 5000;
const MOST_A_DAY = 10_000;

const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

/** Points end on a 30 September: 0 is the next one, -1 the last. */
function endOfPoints(years: number): string {
  const today = toCalendarDay(Date.now());
  const year = Number(today.slice(0, 4)) + years;
  return `${today.slice(5) > '09-30' ? year + 1 : year}-09-30`;
}

function toActivity(activity: Activity, origin: string) {
  const { at, points, partner, title, description, isCancelled, isAtTill } = activity;
  const isEarned = points >= 0;
  return {
    IconUrl: partnerIcon(partner, origin),
    DisplayTransactionType: title,
    DisplayTransactionValue: Math.abs(points),
    StatusCode: isCancelled ? 'ORA_TXN_STAT_CNCL' : 'ORA_TXN_STAT_PROCESSED',
    TypeCode: isEarned ? 'ORA_TXN_ACC' : 'ORA_TXN_RED',
    AccrualItems: isEarned ? { AccrualedValue: points } : null,
    RedemptionItems: isEarned ? null : { Value: -points },
    TxnPartnerSubType_c: isAtTill ? 'TXN_PDV' : null,
    SubTypeMeaning: isAtTill ? 'Compra na loja' : null,
    Description: description ?? null,
    PartyName: partner,
    TransactionDate: new Date(at).toISOString(),
  };
}

const shops = ['Vendro', 'Estante Azul', 'Corre Leve', 'Maciela', 'Vai Junto'];
const provisionStates = ['LOY_PROV_STAT_CRIADA', 'LOY_PROV_STAT_CONFIRMADA', 'LOY_PROV_STAT_CANCELADA'];

/** Purchases on the web whose points are still to come */
const provisions = (origin: string) =>
  Array.from({ length: 15 }, (_, index) => {
    const shop = shops[index % shops.length] ?? '';
    return {
      iconUrl: partnerIcon(shop, origin),
      titleFixed: `Compra em ${shop}`,
      Status: provisionStates[index % 7 === 6 ? 2 : index % 2],
      CalculatedCommission: 20 + Math.floor(chance('provision', index) * 400),
      Description: `Pedido ${40_100 + index}`,
      CreationDate: inDays(-3 - index * 4),
    };
  });

const toShares = (points: number, shares: number[]) => shares.map(share => Math.floor(points * share));

interface Transfer extends Proof {
  MemberNumber: string;
  ToMemberNumber: string;
  Points: string | number;
}

const findReceiver = ({ state, customer }: MemberCall, number: string | null | undefined) =>
  state.customers.find(
    other => other !== customer && other.user.cpf === digitsOf(number) && other.loyalty?.isMember,
  );

function send(call: MemberCall, { ToMemberNumber, Points }: Transfer) {
  const { state, customer } = call;
  const receiver = findReceiver(call, ToMemberNumber);
  const points = Number(Points);
  const account = accountOf(state, customer);
  if (!receiver) return refuse(400, 'ZL0019', 'Quem vai receber ainda não participa da Zolt.');
  if (!Number.isInteger(points) || points <= 0) return refuse(400, 'ZL0018', 'Informe quantos zolt enviar.');
  if (points > (customer.loyalty?.points ?? 0))
    return refuse(400, 'ZL0021', 'Você não tem todos esses zolt. Escolha um valor menor.');
  if (points > MOST_AT_ONCE) return refuse(400, 'ZL0020', 'Você pode enviar até 5.000 zolt de cada vez.');
  if (account.sent + points > MOST_A_DAY)
    return refuse(400, 'ZL0022', 'Você já enviou 10.000 zolt hoje. Tente novamente amanhã.');

  account.sent += points;
  movePoints(state, customer, {
    points: -points,
    partner: 'Zolt',
    title: `Enviados para ${receiver.user.name}`,
  });
  movePoints(state, receiver, { points, partner: 'Zolt', title: `Recebidos de ${customer.user.name}` });
  return { Checked: true };
}

export const pointRoutes: Route[] = forMembers({
  'GET members/:number/activities': ({ state, customer, url }) =>
    toPage(url, accountOf(state, customer).activities, 12, activity => toActivity(activity, url.origin)),

  'GET members/:number/getPointsToExpire': ({ customer: { loyalty } }) =>
    toShares(loyalty?.points ?? 0, [0.12, 0.4])
      .map((points, index) => ({ AccrualedTotal: points, ExpirationDt: endOfPoints(index) }))
      .filter(({ AccrualedTotal }) => AccrualedTotal > 0),

  'GET members/:number/getPointsExpired': ({ state, customer }) =>
    accountOf(state, customer).exchanges.length > 0
      ? [120, 75].map((points, index) => ({ ExpiredValue: points, ExpirationDt: endOfPoints(-1 - index) }))
      : [],

  'GET provisions': ({ state, customer, url }) => {
    const isOwn = url.searchParams.get('MemberNumber') === customer.user.cpf;
    if (!isOwn) return refuseStranger();
    const hasBought = accountOf(state, customer).exchanges.length > 0;
    return toPage(url, hasBought ? provisions(url.origin) : [], 12, provision => provision);
  },

  'GET pointsTransferValidation/:number': call => {
    const receiver = findReceiver(call, call.url.searchParams.get('ToMemberNumber'));
    const [first = '', ...others] = (receiver?.user.name ?? '').split(' ');
    return receiver ? { Checked: true, FirstName: first, LastName: others.join(' ') } : { Checked: false };
  },

  'POST pointsTransfer': async call => {
    const { state, customer, request } = call;
    const body: Transfer = await request.json();
    if (digitsOf(body.MemberNumber) !== customer.user.cpf) return refuseStranger();
    return answerOnce(call, () => refuseUntrusted(state, customer.user.cpf, body) ?? send(call, body));
  },
});
