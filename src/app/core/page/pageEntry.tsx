import type { ComponentType, ReactNode } from 'react';
import { loadStrings } from '../texts';
import { LazyPage, type PageSource } from './LazyPage';
import type { OpenedWith, PageName, PageParams } from './Pages';
import { AppPageNavigationType, type PageOptions } from './pageOptions';

export interface GuardParams {
  /** Leave for the tab bar when the page may not be shown. */
  popOnUnauthorized?: boolean;
  /** Close only the page itself. */
  dismissOnUnauthorized?: boolean;
  /** What comes in the page's place, such as the login; called once the page has been left. */
  afterLeaving?: () => void;
  [name: string]: unknown;
}

/** Decides whether a page may be shown. It only answers; the shell leaves the page. */
export type PageGuard = ComponentType<{
  children: (authorized: boolean, params?: GuardParams) => ReactNode;
}> & {
  /** Whether it would show the page now. */
  isOpen?: () => boolean;
};

/** Called as the page begins to slide in. It is drawn afterwards, but may ask for what it will show. */
interface Prepared<Params> {
  prepare?(params?: Params): unknown;
}

// biome-ignore lint/suspicious/noExplicitAny: each page has params of its own
export type PageComponent = ComponentType<any> & Prepared<any> & { options?: PageOptions };

/** A component that takes a page's parameters. */
type PageOf<Name extends PageName> = ComponentType<OpenedWith<PageParams<Name>>> & Prepared<PageParams<Name>>;

export interface PageEntry {
  component: PageComponent;
  options: PageOptions;
  navigateFunction?: PageGuard;
}

/** A feature's list of pages. */
export interface PageList {
  register(): PageEntry[];
}

/** Whether the page lies over the one before, which stays in view. */
export const isSheet = ({ navigation, isWholePage }: PageOptions): boolean =>
  navigation === AppPageNavigationType.Overlay && !isWholePage;

/** Whether the page has no header with a way back but its own. */
export const hasOwnBar = ({ navigation, topBar, screenOptions }: PageOptions): boolean =>
  navigation === AppPageNavigationType.Overlay ||
  topBar?.isVisible === false ||
  screenOptions?.headerShown === false;

/** Fetches a page, or the file that exports it under the page's name. */
export type PageLoader<Name extends PageName> = () => Promise<PageOf<Name> | Record<Name, PageOf<Name>>>;

async function loadPage<Name extends PageName>(name: Name, load: PageLoader<Name>): Promise<PageOf<Name>> {
  const [found] = await Promise.all([load(), loadStrings()]);
  return name in found ? (found as Record<Name, PageOf<Name>>)[name] : (found as PageOf<Name>);
}

/** An entry whose options are there at start and whose page loads when it is first opened. */
export function page<Name extends PageName>(
  options: PageOptions & { name: Name },
  load: PageLoader<NoInfer<Name>>,
  navigateFunction?: PageGuard,
): PageEntry {
  const source: PageSource = {
    load: () => loadPage(options.name, load),
    isOverlay: isSheet(options),
    hasOwnBar: hasOwnBar(options),
  };
  const prepare = async (params?: object) => {
    // What can't be loaded is tried again, and told, in the page's place.
    source.loaded ??= await source.load().catch(() => undefined);
    source.loaded?.prepare?.(params);
  };
  const component = (props: object) => <LazyPage source={source} pageProps={props} />;
  return {
    component: Object.assign(component, { options, displayName: options.name, prepare }),
    options,
    navigateFunction,
  };
}
