import { CardCategory } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { setTagifyOptions } from '~/app/core/analytics';
import { addTestId } from '~/app/core/format';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CategoryList } from './CategoryList';
import { openCategory } from './openCategory';

/** The first level of the category tree. */
export class CategoriesPage extends AppPageComponent {
  private visits?: Subscription;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    setTagifyOptions({ eventScreen: '/menucategoria/' });
  }

  override render() {
    const { categoryPage } = Localized.strings.automationTestId;
    return (
      <Page>
        <CategoryList>
          {categories => (
            <Scroll>
              <Grid>
                {categories.map(category => (
                  <Cell key={category.id}>
                    <CardCategory
                      styleType="search"
                      color={category.newColor ?? undefined}
                      label={category.label}
                      icon={{ name: category.newIcon ?? 'zqicon-default' }}
                      onPress={() => openCategory(category)}
                      {...addTestId(categoryPage.category(category.label))}
                    />
                  </Cell>
                ))}
              </Grid>
            </Scroll>
          )}
        </CategoryList>
      </Page>
    );
  }
}

const Page = styled(View)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
const Grid = styled(View)(theme => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  rowGap: theme.spacing.medium,
  paddingVertical: theme.spacing.medium,
  paddingHorizontal: theme.spacing.small,
}));
const Cell = styled(View)(theme => ({ width: '50%', paddingHorizontal: theme.spacing.small }));
