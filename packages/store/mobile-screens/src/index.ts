import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';

const store = lazyScreen(() => import('./screens/StoreScreen').then(module => module.StoreScreen));
const filter = lazyScreen(() => import('./screens/FilterScreen').then(module => module.FilterScreen));
const detail = lazyScreen(() => import('./screens/DetailScreen').then(module => module.DetailScreen));

const group = 'default';

const main: PackageMain = container => {
  container
    .inject('NavigationMapWriter')
    .addScreen(new ScreenInfo('store/store-screen', store, 'Lojas', group, true))
    .addScreen(new ScreenInfo('store/filter-screen', filter, 'Filtrar lojas', group, true))
    .addScreen(new ScreenInfo('store/detail-screen', detail, 'Detalhe da loja', group, true));
};

export default main;
