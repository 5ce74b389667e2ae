import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { Category } from './CategoriesProvider';

declare module '~/app/core/page' {
  interface Pages {
    CategoryPage: undefined;
    SubCategoriesPage: { category?: Category };
    SimpleWebViewPage: { url?: string };
  }
}

const { Stack, TabBar } = AppPageNavigationType;
const loadCategories = () => import('./CategoriesPage').then(module => module.CategoriesPage);

export const categoriesTab = page(
  { name: 'CategoryPage', navigation: TabBar, header: { showLogo: true } },
  loadCategories,
);

export const CategoryNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'CategoryPage',
        navigation: Stack,
        showBottomBar: true,
        header: { showLogo: true },
        topBar: { title: { text: pageTitles.categories } },
      },
      loadCategories,
    ),
    page(
      { name: 'SubCategoriesPage', navigation: Stack, isPublic: true, showBottomBar: true },
      () => import('./SubCategoriesPage'),
    ),
    page({ name: 'SimpleWebViewPage', navigation: Stack }, () => import('./SimpleWebViewPage')),
  ],
};
