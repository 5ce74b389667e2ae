import type { TabName } from '~/app/core/navigation';
import { pageTitles } from '~/app/core/texts';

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
    title: pageTitles.home,
    id: 'inicio',
    icon: 'zqicon-home-outline',
    activeIcon: 'zqicon-home-filled',
  },
  {
    name: 'CategoryPage',
    title: pageTitles.categories,
    id: 'categorias',
    icon: 'zqicon-list-bullet',
    activeIcon: 'zqicon-list-bullet-filled',
  },
  {
    name: 'offer',
    title: pageTitles.offers,
    id: 'ofertas_b',
    icon: 'zqicon-tag',
    activeIcon: 'zqicon-tag-filled',
  },
  {
    name: 'OrderListPage',
    title: pageTitles.orders,
    id: 'pedidos_b',
    icon: 'zqicon-bag',
    activeIcon: 'zqicon-bag-filled',
  },
  {
    name: 'MoreMenuPage',
    title: pageTitles.more,
    id: 'menu_mais',
    icon: 'zqicon-more-horizontal',
    activeIcon: 'zqicon-more-horizontal',
  },
];
