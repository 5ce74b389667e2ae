import type { ReactNode } from 'react';
import { Loading } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { type Category, useCategories } from './useCategories';

/** Loads the categories for whoever shows them, and says so when they can't be had. */
export function CategoryList({ children }: { children: (categories: Category[]) => ReactNode }) {
  const { categories, failed, reload } = useCategories();
  if (failed) return <Placeholder type={Placeholder.Type.Generic} onTap={reload} />;
  return categories ? children(categories) : <Loading />;
}
