import { formatToThousand } from '../core/formats';
import { creatorOf, reducerOf } from './slice';

export interface Balances {
  items: { Balance: number | string }[];
}

const initial = { balance: 0, balanceFormated: '', error: false, loading: false };

type BalanceState = typeof initial;

export const BalanceTypes = {
  LOAD_BALANCE: '@balance/LOAD_BALANCE',
  LOAD_BALANCE_SUCCESS: '@balance/LOAD_BALANCE_SUCCESS',
  LOAD_BALANCE_FAILURE: '@balance/LOAD_BALANCE_FAILURE',
  CLEAR_BALANCE: '@balance/CLEAR_BALANCE',
} as const;

export interface BalancePayloads {
  '@balance/LOAD_BALANCE': { memberNumber: string };
  '@balance/LOAD_BALANCE_SUCCESS': { data: Balances };
  '@balance/LOAD_BALANCE_FAILURE': undefined;
  '@balance/CLEAR_BALANCE': undefined;
}

export const balance = reducerOf<BalanceState, BalancePayloads>({
  '@balance/LOAD_BALANCE': () => ({ loading: true }),
  '@balance/LOAD_BALANCE_SUCCESS': ({ data }) => {
    const points = Number.parseInt(String(data.items[0]?.Balance ?? 0), 10);
    return { loading: false, error: false, balance: points, balanceFormated: formatToThousand(points) };
  },
  '@balance/LOAD_BALANCE_FAILURE': () => ({ loading: false, error: true }),
  '@balance/CLEAR_BALANCE': () => initial,
});

export const noBalance: BalanceState = initial;

const create = creatorOf<BalancePayloads>();

export const loadBalance = (memberNumber: string) => create(BalanceTypes.LOAD_BALANCE)({ memberNumber });
export const loadBalanceSuccess = (data: Balances) => create(BalanceTypes.LOAD_BALANCE_SUCCESS)({ data });
export const loadBalanceFailure = () => create(BalanceTypes.LOAD_BALANCE_FAILURE)(undefined);
export const clearBalance = () => create(BalanceTypes.CLEAR_BALANCE)(undefined);
