import { NewHomePageAnalytics } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { validString } from '~/app/core/validation';
import {
  CategoriesProvider,
  type Category,
  categoriesId,
  categoryMyDrugstoreId,
  type SubCategory,
  subCategoriesId,
} from './CategoriesProvider';

/** The category's path as analytics knows it: "/category/higiene/cabelo/". */
const toBreadCrumb = (...labels: string[]) =>
  validString({ value: `/category/${labels.join('/')}/`, validate: labels });

const compoundedLink = () => Container.get(CategoriesProvider).state.subCategoryManipulatedLink;

/** Opens a category's own categories, or its products where it has none; two entries have pages of their own. */
export function openCategory(category: Category): void {
  const { id, label, subcategories } = category;
  if (id === categoryMyDrugstoreId) {
    Navigation.navigate('FrequentlyBuyPage');
    Container.get(NewHomePageAnalytics).handleAnalyticsCategoryFrequentlyBuy();
  } else if (id === categoriesId.compounded) {
    Navigation.push('SimpleWebViewPage', { url: compoundedLink() });
  } else if (subcategories.length > 0) {
    Navigation.navigate('SubCategoriesPage', { category });
  } else {
    const params = { categoryName: label.toLowerCase(), categoryId: id, breadCrumb: toBreadCrumb(label) };
    Navigation.navigate('SearchResultsPage', params);
  }
}

export function openSubCategory(category: Category, { id, label }: SubCategory): void {
  const isCompounded = category.id === categoriesId.medicines && id === subCategoriesId.manipulated;
  const url = compoundedLink();
  if (isCompounded && url) {
    Navigation.push('SimpleWebViewPage', { url });
    return;
  }
  Navigation.push('SearchResultsPage', {
    fatherCategoryName: category.label,
    categoryName: label,
    categoryId: id,
    breadCrumb: toBreadCrumb(category.label, label),
  });
}

export function openSubSubCategory(
  category: Category,
  parent: SubCategory,
  { id, label }: SubCategory['subsubcategories'][number],
): void {
  Navigation.push('SearchResultsPage', {
    fatherCategoryName: category.label,
    categoryName: label,
    categoryId: id,
    showBanner: true,
    breadCrumb: toBreadCrumb(category.label, parent.label, label),
  });
}
