import type { IconName } from '../../kit/KitIcon';
import { ZoltThemeDefault } from '../../kit/theme';

const { brands, greys } = ZoltThemeDefault.colorsZolt;

export interface MenuEntry {
  Id: number;
  /** The programme's rule that opens the entry */
  name: string;
  icon: IconName;
  title: string;
  /** What the card is read as, where the title doesn't say it */
  titleHint?: string;
  color: string;
  navigateTo: string;
  /** Greyed out for visitors */
  notLoggedDisabled: boolean;
  hint?: string;
  testID?: string;
  isNew?: boolean;
  /** Of the bank whose points can be transferred: its page and its logo */
  partner?: string;
  imageLink?: string;
}

/** What the home offers, in this order */
export const service: readonly MenuEntry[] = [
  {
    Id: 1,
    name: 'MenuAccrualZoltEnabled',
    icon: 'wallet',
    title: 'Juntar\n zolt',
    color: brands.green,
    navigateTo: 'JoinZolt',
    notLoggedDisabled: false,
    hint: 'Juntar zolt, [botão]',
    testID: 'Juntar Zolt',
    isNew: false,
  },
  {
    Id: 9,
    name: 'MenuKepCoinWelcomeEnabled',
    icon: 'coins',
    title: 'Converter \n em KEP',
    color: brands.yellowDark,
    navigateTo: 'KepCoinWelcome',
    notLoggedDisabled: true,
    hint: 'Converter em kep, [botão]',
    testID: 'Converter em KEP',
  },
  {
    Id: 2,
    name: 'MenuRedempZoltEnabled',
    icon: 'gift',
    title: 'Trocar\n zolt',
    color: brands.primary,
    navigateTo: 'Catalog',
    notLoggedDisabled: false,
    hint: 'Trocar zolt, [botão]',
    testID: 'Trocar Zolt',
    isNew: false,
  },
  {
    Id: 3,
    name: 'MenuMyVouchersEnabled',
    icon: 'box-open',
    title: 'Minhas Trocas',
    color: greys.grey5,
    navigateTo: 'MyExchanges',
    notLoggedDisabled: true,
    hint: 'Minhas trocas, [botão]',
    testID: 'Minhas Trocas',
    isNew: false,
  },
  {
    Id: 4,
    name: 'MenuP2PEnabled',
    icon: 'paper-plane',
    title: 'Enviar\n zolt',
    color: greys.grey5,
    navigateTo: 'P2PPresentation',
    notLoggedDisabled: true,
    hint: 'Enviar zolt, [botão]',
    testID: 'Enviar Zolt',
    isNew: false,
  },
  {
    Id: 5,
    name: 'MenuTransfVunnEnabled',
    icon: 'exchange-alt',
    title: 'Transferir pontos Bexo',
    color: greys.grey5,
    navigateTo: 'PartnerDetail',
    notLoggedDisabled: true,
    hint: 'Transferir pontos Bexo, [botão]',
    testID: 'Transferir pontos Bexo',
    isNew: false,
    partner: 'vunn-bexo',
    imageLink: '/file/general/logo-bexo_300x300px-01.png',
  },
  {
    Id: 6,
    name: 'MenuZoltPDVEnabled',
    icon: 'store',
    title: 'PagZolt',
    titleHint: 'Paguizolt',
    color: greys.grey5,
    navigateTo: 'PDV',
    notLoggedDisabled: true,
    hint: 'Paguizolt, [botão]',
    testID: 'PagZolt',
    isNew: true,
  },
  {
    Id: 7,
    name: 'MenuRequestVoucherEnabled',
    icon: 'money-check',
    title: 'Pegar\n vale-\ncompra',
    color: greys.grey5,
    navigateTo: 'ShoppingVouchers',
    notLoggedDisabled: true,
    hint: 'Pegar vale-compras, [botão]',
    testID: 'Pegar vale-compra',
    isNew: false,
  },
  {
    Id: 8,
    name: 'MGMEnabled',
    icon: 'user-friends',
    title: 'Indicar amigos',
    color: greys.grey5,
    navigateTo: 'MGM',
    notLoggedDisabled: true,
    hint: 'Indicar amigos, [botão]',
    testID: 'Indicar amigos',
    isNew: false,
  },
];

/** What the page of an entry's partner is opened with */
export const partnerPage = ({ title, imageLink, partner }: MenuEntry) => ({
  partner: { title, imageLink, linkUrl: partner },
});
