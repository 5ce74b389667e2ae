import { AppPageNavigationType, page } from '~/app/core/page';

export const categoriesTab = page(
  { name: 'CategoryPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  () => import('./CategoriesPage').then(module => module.CategoriesPage),
);
