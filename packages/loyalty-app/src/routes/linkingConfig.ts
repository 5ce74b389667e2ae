import {
  getPathFromState,
  type LinkingOptions,
  type ParamListBase,
  type PathConfigMap,
} from '@react-navigation/native';

/** Which paths of a link open which screens of the programme's own app. */
export const linkingConfig = {
  screens: {
    Home: { screens: { HomePage: 'app', MyExchanges: 'vouchers', Explore: 'explore' } },
    ProductDetail: 'product/:id',
    P2PPresentation: 'p2p',
    MGM: 'invitefriends',
    Extract: 'extract',
    MyAccount: 'myaccount',
    JoinZolt: 'joinzolt',
    Login: 'iam',
    Catalog: 'catalog',
    PartnerDetail: 'vunn',
    Search: 'categories/:rootCategory',
  } as PathConfigMap<ParamListBase>,
};

/** Links begin with one of the prefixes and a slash. */
export const linkingFor = (prefixes: string[]): LinkingOptions<ParamListBase> => ({
  prefixes: prefixes.filter(Boolean).map(prefix => `${prefix}/`),
  config: linkingConfig,
  // What a screen is opened with may name the member, and stays out of a browser's address.
  getPathFromState: (state, options) => getPathFromState(state, options).replace(/\?.*/, ''),
});
