import { useEffect } from 'react';
import { Accordion, AccordionGroup } from '~/app/components/accordion';
import { DividerGray, Root, Scroll } from '~/app/components/layout';
import { SendEventScreen } from '~/app/core/analytics';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { catalogueEvents } from '../catalogueEvents';
import { AccordionHeader } from '../search/filters/AccordionHeader';
import { AccordionInnerItem } from '../search/filters/AccordionInnerItem';
import { BannerMenu } from './BannerMenu';
import type { Category, SubCategory } from './CategoriesProvider';
import { openSubCategory, openSubSubCategory } from './openCategory';

interface SubCategoryRowProps {
  category: Category;
  subCategory: SubCategory;
}

function SubCategoryRow({ category, subCategory }: SubCategoryRowProps) {
  const { label, subsubcategories } = subCategory;
  const testId = Localized.strings.automationTestId.categoryPage.subCategory;
  const isLeaf = subsubcategories.length === 0;
  return (
    <Accordion
      hasDivisor
      hideIcon={isLeaf}
      header={() => <AccordionHeader title={label} />}
      onHeaderTap={isLeaf ? () => openSubCategory(category, subCategory) : undefined}
      {...addTestId(testId(label))}
    >
      {subsubcategories.map(each => (
        <AccordionInnerItem
          key={each.id}
          title={each.label}
          onItemTap={() => openSubSubCategory(category, subCategory, each)}
          {...addTestId(testId(each.label))}
        />
      ))}
      {!isLeaf && <DividerGray />}
    </Accordion>
  );
}

/** The second and third level of the category tree. */
export function SubCategoriesPage({ route }: PageProps<'SubCategoriesPage'>) {
  const category = route.params?.category;
  useEffect(() => {
    // A link can't bring a category along.
    if (!category) Navigation.replace('CategoryPage');
    else Navigation.mergeOptions({ topBar: { title: { text: category.label } } });
  }, [category]);
  useVisitEffect(() => catalogueEvents.subCategoriesViewed());
  if (!category) return null;
  return (
    <Root>
      <SendEventScreen eventScreen="/menucategoria/" />
      <Scroll>
        <AccordionGroup hasDivisor>
          {category.subcategories.map(subCategory => (
            <SubCategoryRow key={subCategory.id} {...{ category, subCategory }} />
          ))}
        </AccordionGroup>
        <BannerMenu category={category} />
      </Scroll>
    </Root>
  );
}
