import { LatestOnly } from '@zq-bc/ports';
import { findDocumentText, loadDocuments } from '~/app/data/graphql/documents';
import { Container } from '../container';
import {
  type Answered,
  type QueryData,
  type QueryName,
  type QueryVariables,
  query,
  type RequestFailure,
} from '../graphql';
import { PriceProvider } from '../region';
import { StateContainer } from '../StateContainer';
import { UserProvider } from '../session';
import { takeAhead } from './askAhead';
import type { GivesPrices } from './GivesPrices';

export interface Answer<Data> {
  data?: Data;
  error?: RequestFailure;
  loading: boolean;
}

interface LiveQueryState<Data> extends Answer<Data> {
  /** Tells what the answer is about. */
  key?: string;
}

export interface LiveQueryOptions {
  fetchPolicy?: 'cache-first' | 'network-only' | 'no-cache';
  /** The last data stay until there are new ones, also when those are about something else. */
  keepsLast?: boolean;
  /** The customer hears nothing of a failure, unless from the page. */
  isQuiet?: boolean;
}

interface Renewal {
  /**
   * Called for another region's or benefit card's prices, from the first question until `reset`. `null` when they are
   * followed in another way, or not shown.
   */
  renew: (() => unknown) | null;
}

/** A container that asks for prices says how it gets new ones. */
export type OptionsOf<Name extends QueryName> =
  GivesPrices<QueryData<Name>> extends true
    ? [options: LiveQueryOptions & Renewal]
    : [options?: LiveQueryOptions];

/** What is asked; `null` when there is nothing to ask. Only a query that needs no variables may go without. */
export type Asked<Name extends QueryName, Rest extends unknown[] = []> =
  Record<never, never> extends QueryVariables<Name>
    ? [variables?: QueryVariables<Name> | null, ...rest: Rest]
    : [variables: QueryVariables<Name> | null, ...rest: Rest];

type ReadVariables<Name extends QueryName> = () => Asked<Name>[0];

/**
 * A named query that is asked again and again; only the last question counts. When what a function gives as its
 * variables changes while it is open, or the customer whom it is about, it is asked anew.
 */
export class LiveQuery<Name extends QueryName> extends StateContainer<LiveQueryState<QueryData<Name>>> {
  state: LiveQueryState<QueryData<Name>> = { loading: false };
  private readonly last = new LatestOnly();
  private read?: ReadVariables<Name>;
  private customer?: string;
  private document?: string;
  private readonly options: LiveQueryOptions & Partial<Renewal>;
  private unfollowPrices?: () => void;

  constructor(
    private readonly name: Name,
    ...[options = {}]: OptionsOf<Name>
  ) {
    super();
    this.options = options;
  }

  /** Whether the document knows this variable or field. */
  private has(word: string): boolean {
    this.document ??= findDocumentText(`${this.name}.query`);
    return this.document?.includes(word) ?? false;
  }

  /** Gives the data or the error; nothing when a later question or `reset` has taken this one's place. */
  ask(...[variables]: Asked<Name> | [ReadVariables<Name>]): Promise<Answered<QueryData<Name>> | undefined> {
    const isFunction = typeof variables === 'function';
    return this.run(isFunction ? (variables as ReadVariables<Name>) : () => variables);
  }

  /** Asks the last question once more. */
  retry = async (): Promise<Answered<QueryData<Name>> | undefined> =>
    this.read ? this.run(this.read) : undefined;

  /** Forgets the answer, and the one that is on its way. */
  reset(): void {
    this.last.forget();
    this.unfollowPrices?.();
    this.unfollowPrices = undefined;
    this.read = undefined;
    this.setState({ key: undefined, data: undefined, error: undefined, loading: false });
  }

  /** Whether this was asked last, with an answer or not yet. */
  isAbout(variables: QueryVariables<Name>): boolean {
    return this.state.key === this.keyOf(variables);
  }

  keyOf(variables: unknown): string {
    const isPriced = this.has('oldPrice') || this.has('$branchIdBranchStockId');
    const prices = isPriced ? Container.get(PriceProvider).getPriceKey() : undefined;
    return JSON.stringify([this.findCustomer(), variables, prices]);
  }

  private findCustomer() {
    return this.has('$token') ? Container.get(UserProvider).getCustomerId() : undefined;
  }

  private async run(read: ReadVariables<Name>): Promise<Answered<QueryData<Name>> | undefined> {
    const isLast = this.last.begin();
    this.read = read;
    const { fetchPolicy, keepsLast, renew, isQuiet } = this.options;
    if (renew) this.unfollowPrices ??= Container.get(PriceProvider).followPrices(renew);
    const key = `${this.name}.query`;
    if (!findDocumentText(key)) {
      this.setState({ loading: true });
      await loadDocuments(key).catch(() => {}); // The query tells of the failure.
      if (!isLast()) return undefined;
    }
    while (true) {
      const variables = read();
      if (variables === null) {
        this.reset();
        return undefined;
      }
      const key = this.keyOf(variables);
      const customer = this.findCustomer();
      const isKept = key === this.state.key || (keepsLast && customer === this.customer);
      const held = isKept ? this.state.data : undefined;
      this.customer = customer;
      this.setState({ key, data: held, error: undefined, loading: true });

      const answer =
        (await takeAhead(this.name, variables)) ??
        (await query(this.name, variables, { fetchPolicy, isQuiet }));
      if (!isLast()) return undefined;
      if (key !== this.keyOf(read())) continue;
      const { error, data = keepsLast ? held : undefined } = { data: undefined, ...answer };
      this.setState({ data, error, loading: false });
      return answer;
    }
  }
}
