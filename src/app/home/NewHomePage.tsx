import { Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import { CategoryList, openCategory, Showcases } from '~/app/catalogue';
import { Header } from '~/app/components/header';
import { LazyScrollView } from '~/app/components/lazy-section';
import { Touchable } from '~/app/components/touchable';
import { Body2, BodyBold, Title } from '~/app/components/typography';
import { SendEventScreen } from '~/app/core/analytics';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { styled, useTheme } from '~/app/core/theme';

const greeting = 'O que você procura hoje?';

export function NewHomePage() {
  const name = useContainer(UserProvider, state => state.user?.name?.split(' ')[0]);
  const { color } = useTheme();
  return (
    <Page>
      <SendEventScreen eventScreen="/home/" />
      <Header showLogo showCart showSearch />
      <LazyScrollView>
        <Greeting>
          <Title>{name ? `Olá, ${name}!` : 'Olá!'}</Title>
          <Body2>{greeting}</Body2>
        </Greeting>
        <CategoryList>
          {categories => (
            <Grid>
              {categories.map(category => (
                <Tile key={category.id} onPress={() => openCategory(category)}>
                  <Icon symbol={category.newIcon ?? 'zqicon-default'} size="large" color={color.primary} />
                  <BodyBold>{category.label}</BodyBold>
                </Tile>
              ))}
            </Grid>
          )}
        </CategoryList>
        <Showcases />
      </LazyScrollView>
    </Page>
  );
}

const Page = styled(View)(theme => ({ flex: 1, backgroundColor: theme.color.grayXLight }));
const Greeting = styled(View)(theme => ({ gap: theme.spacing.xSmall, padding: theme.spacing.gutter }));
const Grid = styled(View)(theme => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.spacing.regular,
  padding: theme.spacing.gutter,
  paddingTop: 0,
}));
const Tile = styled(Touchable)(theme => ({
  flexBasis: '45%',
  flexGrow: 1,
  gap: theme.spacing.regular,
  padding: theme.spacing.medium,
  borderRadius: theme.border.radiusLarge,
  backgroundColor: theme.color.white,
}));
