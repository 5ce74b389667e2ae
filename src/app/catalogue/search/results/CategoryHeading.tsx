import { TitleFocus } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { CategoriesProvider, type Category } from '../../categories/CategoriesProvider';

interface CategoryHeadingProps {
  categoryId: number | string;
  /** As whoever opened the page calls it; a link doesn't. */
  categoryName?: string;
}

function findLabel(categories: readonly Category[], categoryId: string): string | undefined {
  const ofTree = categories.flatMap(category => [
    category,
    ...category.subcategories.flatMap(section => [section, ...section.subsubcategories]),
  ]);
  return ofTree.find(({ id }) => String(id) === categoryId)?.label;
}

/** Which category the results belong to. It has its line also while that is being found out. */
export function CategoryHeading({ categoryId, categoryName }: CategoryHeadingProps) {
  const label = useContainer(CategoriesProvider, state =>
    findLabel(state.listCategories, String(categoryId)),
  );
  const isLoading = useContainer(CategoriesProvider, state => state.isLoading);
  const name = label ?? categoryName;
  useEffect(() => {
    if (!name) void Container.get(CategoriesProvider).getCategories();
  }, [name]);
  if (name) {
    return (
      <TitleFocus>
        <Heading role="heading">{name}</Heading>
      </TitleFocus>
    );
  }
  return isLoading && <Heading aria-hidden> </Heading>;
}

const Heading = styled(H3)(theme => ({
  paddingTop: theme.spacing.small,
  paddingHorizontal: theme.spacing.gutter,
}));
