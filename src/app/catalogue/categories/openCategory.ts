import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { validString } from '~/app/core/validation';
import { toCategorySlug } from '../list-analytics/screenNames';
import type { Category, SubCategory } from './CategoriesProvider';

/** The category's path as analytics knows it: "/category/higiene/cabelo/". */
const toBreadCrumb = (...labels: string[]) =>
  validString({ value: `/category/${labels.join('/')}/`, validate: labels });

/** Opens a category's own categories, or its products where it has none. */
export function openCategory(category: Category): void {
  const { id, label, subcategories } = category;
  Container.get(AnalyticsService).sendEvent('screenView', { screenName: `/${toCategorySlug(label)}` });
  if (subcategories.length > 0) {
    Navigation.navigate('SubCategoriesPage', { category });
    return;
  }
  const params = { categoryName: label.toLowerCase(), categoryId: id, breadCrumb: toBreadCrumb(label) };
  Navigation.navigate('SearchResultsPage', params);
}

export function openSubCategory(category: Category, { id, label }: SubCategory): void {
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
    breadCrumb: toBreadCrumb(category.label, parent.label, label),
  });
}
