import { CardCategory } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { SendEventScreen } from '~/app/core/analytics';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import { catalogueEvents } from '../catalogueEvents';
import type { Category } from './CategoriesProvider';
import { CategoryList } from './CategoryList';
import { labelOf } from './frequentlyBuyTitle';
import { openCategory } from './openCategory';
import { useCategoryTint } from './useCategoryTint';

/** The first level of the category tree. */
export function CategoriesPage() {
  return (
    <Page>
      <SendEventScreen eventScreen="/menucategoria/" />
      <CategoryList>
        {categories => (
          <Scroll>
            <Grid>
              {categories.map(category => (
                <CategoryCard key={category.id} category={category} />
              ))}
            </Grid>
          </Scroll>
        )}
      </CategoryList>
    </Page>
  );
}

function open(category: Category): void {
  catalogueEvents.categoryOpened(category.label);
  openCategory(category);
}

function CategoryCard({ category }: { category: Category }) {
  const tint = useCategoryTint();
  const isLarge = useLargeText();
  const { newColor, newIcon, label } = category;
  return (
    <Cell style={{ width: isLarge ? '100%' : '50%' }}>
      <CardCategory
        styleType="search"
        color={tint ?? newColor ?? undefined}
        label={labelOf(category)}
        icon={{ name: newIcon ?? 'zqicon-default' }}
        onPress={() => open(category)}
        {...addTestId(Localized.strings.automationTestId.categoryPage.category(label))}
      />
    </Cell>
  );
}

const Page = styled(View)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
const Grid = styled(View)(theme => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  rowGap: theme.spacing.medium,
  paddingVertical: theme.spacing.medium,
  paddingHorizontal: theme.spacing.small,
}));
const Cell = styled(View)(theme => ({ paddingHorizontal: theme.spacing.small }));
