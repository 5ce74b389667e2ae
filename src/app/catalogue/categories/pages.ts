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

const categoriesPage = () => import('./CategoriesPage').then(module => module.CategoriesPage);

export const categoriesTab = page(
  { name: 'CategoryPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  categoriesPage,
);

const categoryPage = page(
  {
    name: 'CategoryPage',
    navigation: AppPageNavigationType.Stack,
    showBottomBar: true,
    header: { showLogo: true },
    topBar: { title: { text: pageTitles.categories } },
  },
  categoriesPage,
);

const subCategoriesPage = page(
  { name: 'SubCategoriesPage', navigation: AppPageNavigationType.Stack, showBottomBar: true },
  () => import('./SubCategoriesPage'),
);

const simpleWebViewPage = page(
  { name: 'SimpleWebViewPage', navigation: AppPageNavigationType.Stack },
  () => import('./SimpleWebViewPage'),
);

export const CategoryNavigation: PageList = {
  register: () => [categoryPage, subCategoriesPage, simpleWebViewPage],
};
