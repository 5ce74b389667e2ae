import { addScreens, type PackageMain } from '@zq-bc/ports';

const main: PackageMain = container =>
  addScreens(container, () => import('./screens'), [
    ['store/store-screen', 'StoreScreen', 'Lojas'],
    ['store/filter-screen', 'FilterScreen', 'Filtrar lojas'],
    ['store/detail-screen', 'DetailScreen', 'Detalhe da loja', { flowStart: 'store/store-screen' }],
  ]);

export default main;
