import type { ReactNode } from 'react';
import type { TabName } from '../navigation/tabs';
import type { TopBarOptions } from './pageOptions';

/**
 * The parameters of every page, by its route name. A feature adds its own where it lists its pages:
 *
 *     declare module '~/app/core/page' {
 *       interface Pages {
 *         RatingsPage: { product: Product };
 *         ContactsPage: undefined;
 *       }
 *     }
 */
export interface Pages {
  BottomBar: { screen?: TabName; params?: object };
}

export type PageName = keyof Pages;

/** What a page is opened with. `topBar` changes its header for this one time. */
export type PageParams<Name extends PageName> = { topBar?: TopBarOptions } & (Pages[Name] extends undefined
  ? unknown
  : Pages[Name]);

/** The second argument of whatever opens a page; it may only be missing where all parameters may. */
export type PageArguments<Name extends PageName> =
  Record<never, never> extends PageParams<Name> ? [params?: PageParams<Name>] : [params: PageParams<Name>];

/** A page as it is opened with such parameters. */
export interface OpenedWith<Params extends object> {
  route: { key: string; name: string; params?: Params };
  guard?: { authorized: boolean; params: Record<string, unknown> };
  children?: ReactNode;
}

/** What a page receives, by its route name. */
export type PageProps<Name extends PageName | undefined = undefined> = OpenedWith<
  Name extends PageName ? PageParams<Name> : Record<string, unknown>
>;
