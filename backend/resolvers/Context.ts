import type { State } from '../state.ts';

/** What every resolver gets besides its arguments. */
export interface Context {
  state: State;
  /** Where the request came to, for addresses in the answer. */
  origin: string;
  /** The shopping session, in which the app may ask without saying where it is. */
  sessionId?: string;
}

/** One function for each field of a root type. */
export type Resolvers<Root> = {
  [Field in keyof Root]-?: (args: never, context: Context) => Root[Field] | Promise<Root[Field]>;
};
