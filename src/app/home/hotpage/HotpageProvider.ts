import { dataOf, type QueryData, query } from '~/app/core/graphql';

export type Hotpage = NonNullable<QueryData<'find-hotpage-by-url'>['findHotpageByUrl']>;

/** The campaigns' pages, as the back end puts them together. */
export class HotpageProvider {
  /** Nothing where the address has no page; fails when it can't be asked for. */
  async findHotpageByUrl(url: string): Promise<Hotpage | undefined> {
    return dataOf(await query('find-hotpage-by-url', { url })).findHotpageByUrl ?? undefined;
  }

  /** Sorts the list itself. */
  sortByOrder = <Module extends { order: number }>(modules: Module[]): Module[] =>
    modules.sort((one, other) => one.order - other.order);
}
