import { createContext, type Dispatch, type ReactNode, use, useReducer } from 'react';
import type { Credentials } from './service';
import type { CardStyles } from './styles';

export interface CardConfiguration {
  environment?: string;
  credentials?: Credentials;
  memberNumber?: string;
  styles?: Partial<CardStyles>;
  darkStyles?: Partial<CardStyles>;
}

/** What the parts of the card have in common. It wins over their own props. */
export const ZoltContext = createContext<CardConfiguration | undefined>(undefined);

type Required = 'environment' | 'credentials' | 'memberNumber';

/** The configuration of one part; it can't do without what is named. */
export function useConfiguration<Name extends Required>(
  own: CardConfiguration,
  required: Name[],
): CardConfiguration & { [Field in Name]-?: NonNullable<CardConfiguration[Field]> } {
  const shared = use(ZoltContext) ?? {};
  const given = Object.entries(shared).filter(([, value]) => value !== undefined);
  const configuration = { ...own, ...Object.fromEntries(given) };
  const missing = required.find(name => !configuration[name]);
  if (missing) throw new Error(`${missing} must be provided by either context or parameters.`);
  return configuration as never;
}

export const internalContextInitial = { transactionId: '', pin: '' };
type InternalState = typeof internalContextInitial;

interface InternalAction {
  type: 'set:transaction' | 'set:pin';
  payload: string;
}

export function internalContextReducer(
  state: InternalState,
  { type, payload }: InternalAction,
): InternalState {
  const field = type === 'set:transaction' ? 'transactionId' : 'pin';
  return state[field] === payload ? state : { ...state, [field]: payload };
}

interface Internal {
  state: InternalState;
  update: Dispatch<InternalAction>;
}

export const ZoltInternalContext = createContext<Internal | undefined>(undefined);

/** Lets the parts of a flow know the code that was sent, and the PIN. */
export function ZoltInternalContextProvider({ children }: { children: ReactNode }) {
  const [state, update] = useReducer(internalContextReducer, internalContextInitial);
  return <ZoltInternalContext value={{ state, update }}>{children}</ZoltInternalContext>;
}
