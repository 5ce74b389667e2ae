import { Navigation } from '~/app/core/navigation';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { searchPages } from './search/pages';

const { Stack, TabBar } = AppPageNavigationType;

export const categoriesTab = page(
  { name: 'CategoryPage', navigation: TabBar, header: { showLogo: true } },
  () => import('./CategoriesPage').then(module => module.CategoriesPage),
);

const ratingsPage = page(
  { name: 'RatingsPage', navigation: Stack, topBar: { title: { text: 'Avaliações' } } },
  () => import('./ratings/RatingsPage').then(module => module.RatingsPage),
);

const discountComboPage = page(
  {
    name: 'DiscountComboPage',
    navigation: Stack,
    topBar: {
      title: { text: 'Combo de desconto' },
      leftButtons: [{ id: 'closeOrBack', icon: 'icon.atomic.close', onTap: () => Navigation.pop() }],
      isVisibleCartButton: true,
    },
  },
  () => import('./combos/DiscountComboPage').then(module => module.DiscountComboPage),
);

export const ProductsNavigation: PageList = {
  register: () => [...searchPages, ratingsPage, discountComboPage],
};
