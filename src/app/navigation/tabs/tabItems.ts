import type { TabName } from '~/app/core/navigation';

export interface TabItem {
  name: TabName;
  title: string;
  /** For automated tests. */
  id: string;
  icon: string;
  activeIcon: string;
}

export const tabItems: readonly TabItem[] = [
  {
    name: 'NewHomePage',
    title: 'Início',
    id: 'inicio',
    icon: 'zqicon-home-outline',
    activeIcon: 'zqicon-home-filled',
  },
  {
    name: 'CategoryPage',
    title: 'Categorias',
    id: 'categorias',
    icon: 'zqicon-list-bullet',
    activeIcon: 'zqicon-list-bullet-filled',
  },
  { name: 'offer', title: 'Ofertas', id: 'ofertas_b', icon: 'zqicon-tag', activeIcon: 'zqicon-tag-filled' },
  {
    name: 'OrderListPage',
    title: 'Pedidos',
    id: 'pedidos_b',
    icon: 'zqicon-bag',
    activeIcon: 'zqicon-bag-filled',
  },
  {
    name: 'MoreMenuPage',
    title: 'Mais',
    id: 'menu_mais',
    icon: 'zqicon-more-horizontal',
    activeIcon: 'zqicon-more-horizontal',
  },
];
