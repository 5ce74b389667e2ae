import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';

const globalAddress = lazyScreen(() =>
  import('./screens/GlobalAddressSheet').then(module => module.GlobalAddressSheet),
);
const selectZipCode = lazyScreen(() =>
  import('./screens/SelectZipCodeSheet').then(module => module.SelectZipCodeSheet),
);

const main: PackageMain = container => {
  const sheet = (name: string, screen: typeof globalAddress, title: string) =>
    new ScreenInfo(`delivery/${name}`, screen, title, 'overlay', false);
  container
    .inject('NavigationMapWriter')
    .addScreen(sheet('global-address-bottom-sheet', globalAddress, 'Endereço de entrega'))
    .addScreen(sheet('select-zipcode-bottom-sheet', selectZipCode, 'Consultar frete'));
};

export default main;
