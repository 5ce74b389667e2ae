import { Accordion, AccordionGroup } from '~/app/components/accordion';
import { DividerGray, Root, Scroll } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService, setTagifyOptions } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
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
export class SubCategoriesPage extends AppPageComponent<PageProps<{ category?: Category }>> {
  private readonly category = this.props.route.params?.category;
  private visits?: Subscription;

  override componentDidMount() {
    // A link can't bring a category along.
    if (!this.category) Navigation.replace('CategoryPage');
    else Navigation.mergeOptions({ topBar: { title: { text: this.category.label } } });
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    setTagifyOptions({ eventScreen: '/menucategoria/' });
    Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.BUY.CATEGORY.LIST_OPEN_SCREEN);
  }

  override render() {
    const { category } = this;
    if (!category) return null;
    return (
      <Root>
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
}
