/** Ids of elements without a spoken text of their own: "address-buttonNewAddress". */
export function ids<const Name extends string>(group: string, ...names: Name[]): { [Key in Name]: string } {
  return Object.fromEntries(names.map(name => [name, `${group}-${name}`])) as { [Key in Name]: string };
}

export const by = (group: string) => (label: string | number) => `${group}-${label}`;

/** Those that the first screen has, and the headers of pages that are still to load. */
export const firstTestIds = {
  backButton: 'Voltar',
  closeModal: 'Fechar',
  login: {
    ...ids('login', 'buttonLoginOrSignUp', 'logoutButton', 'signInButton'),
    buttonCloseLogin: 'Fechar',
    checkEmailOrCpf: ids('login', 'inputCpfOrEmailLogin'),
  },
  newHomePage: {
    cartButton: 'Abrir cesta',
    searchBar: by('searchBar'),
    searchButton: 'searchButton',
    banners: { richBanners: 'home-richBanners' },
    links: { showcaseMore: by('home-showcaseMore'), pbmMore: 'home-pbmMore' },
  },
};
