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

export const ProductsNavigation: PageList = {
  register: () => [...searchPages, ratingsPage],
};
