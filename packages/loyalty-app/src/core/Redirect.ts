/*
 * Turns links from the programme's content into navigation. `read` splits a link and runs the rule
 * of its page, `isValidRoute` judges what the rule gives, and `to` opens the page, ignoring links
 * that aren't valid.
 */
import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { contentPage } from './content';
import { openLink } from './openLink';

/**
 * An object holds the parameters, and false means that the page needs none. Undefined or an empty
 * string makes the link invalid.
 */
type Rule = (argument?: string) => object | string | false | undefined;

const plain: Rule = () => false;
/**
 * Makes a rule for a page that can't do without its argument: `as('id')` turns "123" into { id:
 * '123' }, and a missing or empty argument into undefined.
 */
const as =
  (name: string): Rule =>
  argument =>
    argument ? { [name]: argument } : undefined;

const pageParams: Readonly<Record<string, Rule | undefined>> = {
  Home: plain,
  Catalog: plain,
  Login: plain,
  Explore: plain,
  JoinZolt: plain,
  PartnerDetail: plain,
  Extract: plain,
  P2PPresentation: plain,
  MGM: plain,
  MyAccount: plain,
  About: plain,
  WhoWeAre: plain,
  VoucherDetail: plain,
  Profile: plain,
  MyExchanges: plain,
  ProductDetail: as('id'),
  Search: as('rootCategory'),
  WebView: as('uri'),
  ManualProductRecommendation: as('contentId'),
  PromotionalCategory: as('contentId'),
  CampaignCategory: as('categoryId'),
  // Blanks alone give an empty string, which `isValidRoute` turns down.
  Link: argument => argument?.trim() && argument,
  SearchExpression: as('searchTerm'),
};

/**
 * Visitors who aren't signed in get the welcome screen instead of these.
 */
const forMembers = ['Extract', 'P2PPresentation', 'MGM', 'MyAccount', 'About', 'WhoWeAre', 'MyExchanges'];

/**
 * "ProductDetail::123" gives page "ProductDetail", argument "123" and params { id: '123' }. What
 * follows a second "::" is dropped.
 */
function read(link: string) {
  const [page = '', argument] = link.split('::');
  // Without `hasOwn`, a link such as "constructor" would find an inherited function and pass for a
  // page.
  const rule = Object.hasOwn(pageParams, page) ? pageParams[page] : undefined;
  return { page, argument, params: rule?.(argument) };
}

/** Opens what the programme's content links to: "ProductDetail::123" is a page and its argument. */
export const Redirect = {
  pageParams,

  isValidRoute(link: string): boolean {
    const { params } = read(link);
    return params !== undefined && params !== '';
  },

  to(
    navigation: Pick<NavigationProp<ParamListBase>, 'navigate' | 'dispatch'>,
    link: string,
    titlePage?: string,
    isLogged?: boolean,
    origin?: string,
  ): void {
    if (!Redirect.isValidRoute(link)) return;
    const { page, argument = '', params } = read(link);
    if (page === 'Link') {
      void openLink(argument);
    } else if (page === 'SearchExpression') {
      // "SearchExpression" is no screen of its own: it opens the search with the term filled in.
      navigation.navigate('Search', { searchTerm: argument, setDidSearch: true });
    } else if (!isLogged && forMembers.includes(page)) {
      navigation.navigate('Welcome');
    } else {
      // For plain pages `params` is false, which spreads to nothing, so just the title is left.
      const all = { ...Object(params), titlePage };
      // A search opened from the "not found" page replaces that page, so going back doesn't lead
      // to it again.
      const isOnSearch = page === 'Search' && origin === contentPage.NOT_FOUND_EXPLORE;
      navigation.dispatch(isOnSearch ? StackActions.replace(page, all) : CommonActions.navigate(page, all));
    }
  },
};

const known = [
  'Extract',
  'Explore',
  'JoinZolt',
  'P2PPresentation',
  'MyExchanges',
  'Home',
  'MyAccount',
  'Catalog',
];
/**
 * Narrower than `isValidRoute`: "ProductDetail" is not in this list, though "ProductDetail::123"
 * is a valid link.
 */
export const thisRouteExists = (name: string): boolean => known.includes(name);
