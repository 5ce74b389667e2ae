import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Loading } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { styled } from '~/app/core/theme';
import { type Category, useCategories } from './useCategories';

/** Loads the categories for whoever shows them, and says so when they can't be had. */
export function CategoryList({ children }: { children: (categories: Category[]) => ReactNode }) {
  const { categories, failed, reload } = useCategories();
  if (failed) return <Placeholder type={Placeholder.Type.Generic} onTap={reload} />;
  if (categories) return children(categories);
  return (
    <Centre>
      <Loading />
    </Centre>
  );
}

const Centre = styled(View)(theme => ({ flex: 1, justifyContent: 'center', padding: theme.spacing.xLarge }));
