import { type ConversionType, KepCoinConversionType } from '../../providers/KepCoinProvider';

/** A point is worth a cent. */
const POINTS_A_REAL = 100;

/** What a conversion goes by */
export interface Means {
  points: number;
  coins: number;
  /** Of a token, in reais; 0 while it isn't known */
  price: number;
  /** In per cent; null while it isn't known */
  fee: number | null;
  /** Tokens are shown without a fraction. */
  inWholeCoins: boolean;
}

interface Direction {
  radio: string;
  label: string;
  maxLength: number;
  gives: string;
  receives: string;
  showGiven(amount: string): string;
  showReceived(amount: string): string;
  /** What is wrong with an amount, whoever wants to convert it */
  findProblem(amount: number): string | undefined;
  has(means: Means): number;
  /** Before the fee */
  convert(amount: number, price: number): number;
}

const asPoints = (amount: string) => `${amount} pts`;
const asCoins = (amount: string) => `KEP ${amount}`;

export const directions: Record<ConversionType, Direction> = {
  [KepCoinConversionType.ZOLT_TO_KEP_COIN]: {
    radio: 'De zolt para Kepcoin',
    label: 'Zolt',
    maxLength: 7,
    gives: 'Você vai converter zolt',
    receives: 'Você receberá em Kepcoins',
    showGiven: asPoints,
    showReceived: asCoins,
    findProblem(amount) {
      if (amount < 1000) return 'Limite mínimo de 1.000 zolt';
      return amount > 500_000 ? 'Limite máximo de 500.000 zolt' : undefined;
    },
    has: ({ points }) => points,
    convert: (amount, price) => amount / (price * POINTS_A_REAL),
  },
  [KepCoinConversionType.KEP_COIN_TO_ZOLT]: {
    radio: 'De Kepcoin para zolt',
    label: 'Kepcoin',
    maxLength: 11,
    gives: 'Você vai converter Kepcoins',
    receives: 'Você receberá em zolt',
    showGiven: asCoins,
    showReceived: asPoints,
    findProblem: amount => (amount <= 0 ? 'Limite mínimo de 1 KEP' : undefined),
    has: ({ coins }) => coins,
    convert: (amount, price) => amount * price * POINTS_A_REAL,
  },
};

/** Whether this much can be converted now. */
export function canConvert(type: ConversionType, amount: number, means: Means): boolean {
  const { findProblem, has } = directions[type];
  return !findProblem(amount) && amount <= has(means) && Boolean(means.fee) && Boolean(means.price);
}

/** What arrives for an amount; 0 while price or fee aren't known. */
export function findReceivable(type: ConversionType, amount: number, means: Means): number | string {
  const { price, fee, inWholeCoins } = means;
  if (!price || fee === null) return 0;
  const received = directions[type].convert(amount, price) * (1 - fee / 100);
  const isWhole = inWholeCoins || type === KepCoinConversionType.KEP_COIN_TO_ZOLT;
  return isWhole ? Math.floor(received) : received.toFixed(2).replace('.', ',');
}
