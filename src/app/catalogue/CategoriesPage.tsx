import { Icon } from '@zq-bc/design-system';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Body2, BodyBold } from '~/app/components/typography';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { styled, useTheme } from '~/app/core/theme';
import { CategoryList } from './CategoryList';
import type { Category } from './useCategories';

interface CategoriesParams {
  /** The category that is open at first. */
  categoryId?: number;
}

function CategoryRow({ category, isOpenAtFirst }: { category: Category; isOpenAtFirst: boolean }) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  const { color } = useTheme();
  return (
    <>
      <Row aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Icon symbol={category.newIcon ?? 'zqicon-default'} size="medium" color={color.primary} />
        <Label>{category.label}</Label>
        <Icon symbol={isOpen ? 'zqicon-chevron-up' : 'zqicon-chevron-down'} colorName="colorContent500" />
      </Row>
      {isOpen &&
        category.subcategories.map(({ id, label, subsubcategories }) => (
          <SubCategory key={id}>
            <BodyBold>{label}</BodyBold>
            <Body2 type="grayDark">{subsubcategories.map(each => each.label).join(', ')}</Body2>
          </SubCategory>
        ))}
    </>
  );
}

/** The category tree. */
export class CategoriesPage extends AppPageComponent<PageProps<CategoriesParams>> {
  override render() {
    const opened = this.props.route.params?.categoryId;
    return (
      <CategoryList>
        {categories => (
          <Page key={opened}>
            {categories.map(category => (
              <CategoryRow key={category.id} category={category} isOpenAtFirst={category.id === opened} />
            ))}
          </Page>
        )}
      </CategoryList>
    );
  }
}

const Page = styled(ScrollView)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
const Row = styled(Touchable)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  gap: theme.spacing.medium,
  paddingHorizontal: theme.spacing.gutter,
  borderBottomWidth: 1,
  borderBottomColor: theme.color.grayLight,
}));
const Label = styled(Body2)({ flex: 1 });
const SubCategory = styled(View)(theme => ({
  gap: theme.spacing.xSmall,
  padding: theme.spacing.regular,
  paddingLeft: 56,
  backgroundColor: theme.color.grayXLight,
}));
