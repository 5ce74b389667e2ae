import { chance, choose } from '../chance.ts';
import type { Customer } from '../customers.ts';
import { pointsFor, type Reward, type RewardSku, rewards } from './rewards.ts';

const DAY = 86_400_000;

export type ItemState = 'new' | 'used' | 'expired' | 'cancelled';

/** One reward that a member got for points */
export interface ExchangedItem {
  voucherNumber: string;
  reward: Reward;
  sku: RewardSku;
  points: number;
  phone?: string;
  state: ItemState;
}

export interface Exchange {
  orderNumber: string;
  /** In milliseconds */
  at: number;
  items: ExchangedItem[];
  /** What a card has paid: so many points less were taken. */
  byCard?: { points: number; reais: number };
}

/** A movement of points: what came in is above 0. */
export interface Activity {
  at: number;
  points: number;
  partner: string;
  title: string;
  description?: string;
  isCancelled?: true;
  isAtTill?: true;
}

export interface BagItem {
  id: string;
  sku: string;
  quantity: number;
  phone?: string;
}

/** What the programme keeps of a member; their points stand with the customer. */
export interface LoyaltyAccount {
  activities: Activity[];
  /** The newest first */
  exchanges: Exchange[];
  bag: BagItem[];
  pin?: string;
  kepCoins: number;
  /** What the member has changed in the programme's own record */
  changes: Record<string, string | boolean | null>;
  /** Points sent today */
  sent: number;
}

const shops = ['Calmitov', 'Calmi Quor', 'Pomar Doce', 'Ultri', 'Vendro', 'Casteli'];

function pastExchanges(): Exchange[] {
  const affordable = rewards.filter(
    ({ skus, marks }) => !marks.has('celular') && (pointsFor(skus[0] ?? ({} as RewardSku)) ?? 1e9) <= 5000,
  );
  return Array.from({ length: 16 }, (_, index) => {
    const items = Array.from({ length: index % 4 === 1 ? 3 : 1 + (index % 2) }, (_, place) => {
      const reward =
        index === 0 && place === 0
          ? rewards.find(({ name }) => name.includes('Passeio de barco'))
          : undefined;
      const chosen = reward ?? choose(affordable, 'exchange', index, place);
      const sku = chosen.skus[0] as RewardSku;
      const old: ItemState = choose(['used', 'used', 'used', 'expired', 'cancelled'], index, place, 'state');
      return {
        voucherNumber: `VCH${70_000 + index * 10 + place}`,
        reward: chosen,
        sku,
        points: pointsFor(sku) ?? 0,
        state: index < 3 ? ('new' as const) : old,
      };
    });
    return { orderNumber: `ZL${50_300 - index}`, at: Date.now() - (2 + index * 17) * DAY, items };
  });
}

/** What came in over the months, so that with what went out it makes today's balance */
function earnings(total: number): Activity[] {
  const count = 26;
  const parts = Array.from({ length: count }, (_, index) => 40 + Math.floor(chance('earned', index) * 60));
  const sum = parts.reduce((one, other) => one + other);
  const points = parts.map(part => Math.floor((total * part) / sum));
  points[count - 1] = total - points.slice(0, -1).reduce((one, other) => one + other, 0);
  return points.map((amount, index) => {
    const partner = choose(shops, 'earned at', index);
    const isAtTill = index % 5 === 2;
    return {
      at: Date.now() - (1 + index * 11) * DAY,
      points: amount,
      partner,
      title: index === count - 1 ? 'Bônus de boas-vindas' : `Compra em ${partner}`,
      ...(isAtTill && { isAtTill }),
    };
  });
}

const spentOn = ({ at, items, orderNumber }: Exchange): Activity[] =>
  items.map(({ reward, points, sku, state }) => ({
    at,
    points: -points,
    partner: sku.partner,
    title: `Troca: ${reward.name}`,
    description: `Pedido ${orderNumber}`,
    ...(state === 'cancelled' && { isCancelled: true }),
  }));

/** Caetano has used the programme for a while; all others have just begun. */
export function createAccount({ user, loyalty }: Customer): LoyaltyAccount {
  const points = loyalty?.points ?? 0;
  const account = { bag: [], kepCoins: 0, changes: {}, sent: 0 };
  if (user.cpf !== '27182818205') {
    const welcome = { at: Date.now() - DAY, points, partner: 'Zolt', title: 'Bônus de boas-vindas' };
    return { ...account, activities: points > 0 ? [welcome] : [], exchanges: [] };
  }
  const exchanges = pastExchanges();
  const spent = exchanges.flatMap(spentOn);
  const total = spent.reduce((sum, { points: out, isCancelled }) => (isCancelled ? sum : sum - out), points);
  const activities = [...spent, ...earnings(total)].sort((one, other) => other.at - one.at);
  return { ...account, activities, exchanges, pin: '2580', kepCoins: 36 };
}
