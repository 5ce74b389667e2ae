import { type ReactNode, useEffect } from 'react';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { CategoriesProvider, type Category } from './CategoriesProvider';

/** Loads the categories for whoever shows them, and says so when they can't be had. */
export function CategoryList({ children }: { children: (categories: readonly Category[]) => ReactNode }) {
  const { listCategories, isLoading, error } = useContainer(CategoriesProvider, state => state);
  const { getCategories } = Container.get(CategoriesProvider);
  useEffect(() => void getCategories(), [getCategories]);
  useRetryOnReturn(error && getCategories);
  if (listCategories.length > 0) return children(listCategories);
  if (isLoading) {
    return <LoadingView />;
  }
  if (error) return <Placeholder type={Placeholder.Type.Generic} onTap={getCategories} />;
  const { title, description, button } = Localized.strings.placeholder.emptyCategories;
  return (
    <Placeholder
      type={Placeholder.Type.EmptySearch}
      title={title}
      description={description}
      buttonText={button}
      onTap={getCategories}
    />
  );
}
