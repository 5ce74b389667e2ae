import { useSyncExternalStore } from 'react';
import { watchMember } from '../core/member';
import { parseJson, storage } from '../core/storage';
import { bag, type CartItem, emptyBag } from './bag';
import { balance, noBalance } from './balance';
import { configFeatureReducer, initialFeatures } from './configFeature';
import { type Action, workers } from './workers';

let state = { bag: emptyBag, balance: noBalance, configFeatureReducer: initialFeatures };

export type State = typeof state;

const listeners = new Set<() => void>();

function setState(next: State): void {
  state = next;
  for (const listener of [...listeners]) listener();
}

/** The latest request of each type. Only its answer counts. */
const latest = new Map<Action['type'], object>();
/** Rewards go into the bag one after the other, and none gets lost. */
let adding: Promise<unknown> = Promise.resolve();

async function work(action: Action): Promise<void> {
  const worker = workers[action.type] as
    | ((payload: unknown, held: readonly CartItem[]) => Promise<Action>)
    | undefined;
  if (!worker) return;
  const run = () => worker(action.payload, state.bag.data);
  const isSameMember = watchMember();
  latest.set(action.type, action);
  const isAdding = action.type === '@bag/ADD_ITEM_TO_CART';
  const running = isAdding ? adding.then(run) : run();
  if (isAdding) adding = running;
  const result = await running;
  if (isSameMember() && (isAdding || latest.get(action.type) === action)) dispatch(result);
}

/** The bag, the balance and the programme's switches. They outlast the programme's pages, until another member comes. */
export function dispatch(action: Action): void {
  const next = {
    bag: bag(state.bag, action),
    balance: balance(state.balance, action),
    configFeatureReducer: configFeatureReducer(state.configFeatureReducer, action),
  };
  const { configFeature } = next.configFeatureReducer;
  const hasNewFeatures = configFeature !== state.configFeatureReducer.configFeature;
  setState(next);
  if (hasNewFeatures) storedFeatures.setItem(JSON.stringify({ configFeature })).catch(() => {});
  void work(action);
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const getState = (): State => state;

/** Redraws the component when this part changes. The selector gives back what the state holds, no new object. */
export function useSelector<Selected>(select: (state: State) => Selected): Selected {
  const snapshot = () => select(state);
  return useSyncExternalStore(subscribe, snapshot, snapshot);
}

const storedFeatures = storage('root');
let restored: Promise<void> | undefined;

/** Gives back the switches of the last visit, before the first screen. */
export const persistor = {
  restore(): Promise<void> {
    restored ??= storedFeatures.getItem().then(
      text => {
        const { configFeature } = Object(parseJson(text));
        const all = { ...initialFeatures.configFeature, ...configFeature };
        setState({ ...state, configFeatureReducer: { ...initialFeatures, configFeature: all } });
      },
      () => {},
    );
    return restored;
  },
};
