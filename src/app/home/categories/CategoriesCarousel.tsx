import { CardCategory, ThemeProvider } from '@zq-bc/design-system';
import { memo, useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { Category } from '~/app/catalogue';
import {
  CategoriesProvider,
  HorizontalCarousel,
  labelOf,
  openCategory,
  useCategoryTint,
} from '~/app/catalogue/shared';
import { useLeadingPress } from '~/app/components/button';
import { SparedCells } from '~/app/components/lazy-section';
import { Shimmer } from '~/app/components/shimmer';
import { NewHomePageAnalytics, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId, removeSpecialCaracters } from '~/app/core/format';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';

const DOUBLE_TAP = 200;

function openAtHome(category: Category): void {
  const { id, label } = category;
  const analytics = Container.get(NewHomePageAnalytics);
  const screenName = `/${removeSpecialCaracters(label.toLowerCase())}`;
  analytics.sendScreenViewAnalytics(screenName, PriorityLevelEvent.LEVEL_3);
  if (label === 'Black Friday') analytics.handleCategoryBlackFriday('/home');
  analytics.handleRvCategory(id, label);
  openCategory(category);
}

const seeAll = () => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' });

/** The categories as a row of cards. */
export const CategoriesCarousel = memo(function CategoriesCarousel() {
  const customer = useCustomer()?.id;
  const listCategories = useContainer(CategoriesProvider, state => state.listCategories);
  const isLoading = useContainer(CategoriesProvider, state => state.isLoading);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a customer may have categories of their own
  useEffect(() => void Container.get(CategoriesProvider).getCategories(), [customer]);

  const error = useContainer(CategoriesProvider, state => state.error);
  useRetryOnReturn(error && Container.get(CategoriesProvider).getCategories);

  const { categories, showCase, automationTestId } = Localized.strings;
  if (isLoading && listCategories.length === 0) return <CategoriesShimmer />;
  return (
    <SparedCells>
      <HorizontalCarousel
        data={listCategories}
        widthSeparatorSize={12}
        title={{
          text: showCase.categorySectionTitle,
          linkText: categories.seeMore,
          onTap: seeAll,
          ...addTestId(automationTestId.buyPage.links.categoryMore),
        }}
        renderItem={({ item }) => <CategoryCard category={item} />}
      />
    </SparedCells>
  );
});

function CategoryCard({ category }: { category: Category }) {
  const tint = useCategoryTint();
  const { fontScale } = useWindowDimensions();
  const open = useLeadingPress(() => openAtHome(category), DOUBLE_TAP);
  return (
    <View style={{ width: 96 * Math.max(fontScale, 1) }}>
      <ThemeProvider theme="calmiquor">
        <CardCategory
          styleType="home"
          color={tint ?? category.newColor ?? undefined}
          label={labelOf(category)}
          icon={{ name: category.newIcon ?? 'zqicon-default' }}
          onPress={open}
        />
      </ThemeProvider>
    </View>
  );
}

const CategoriesShimmer = () => (
  <Shimmer style={{ flexDirection: 'row', gap: 12, overflow: 'hidden', padding: 24, paddingTop: 60 }}>
    <Shimmer.Box width={96} height={120} />
    <Shimmer.Box width={96} height={120} />
    <Shimmer.Box width={96} height={120} />
    <Shimmer.Box width={96} height={120} />
  </Shimmer>
);
