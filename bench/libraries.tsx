// The least that an app of the same libraries has to do: five tabs, and one question to the back end.
import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, type RootTag, Text } from 'react-native';

const client = new ApolloClient({ link: new HttpLink({ uri: '/graphql' }), cache: new InMemoryCache() });
const categories = gql`
  query ListCategory {
    listCategory {
      id
      name
    }
  }
`;

const Page = () => {
  const { loading } = useQuery(categories);
  return <Text>{loading ? 'Carregando' : 'Olá'}</Text>;
};

const Tab = createBottomTabNavigator();
const TabBar = () => (
  <Tab.Navigator>
    {['Início', 'Categorias', 'Ofertas', 'Pedidos', 'Mais'].map(name => (
      <Tab.Screen key={name} name={name} component={Page} />
    ))}
  </Tab.Navigator>
);

const Stack = createStackNavigator();
const Libraries = () => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="TabBar" component={TabBar} options={{ headerShown: false }} />
      </Stack.Navigator>
    </NavigationContainer>
  </ApolloProvider>
);

AppRegistry.registerComponent('libraries', () => Libraries);
const rootTag = document.getElementById('root') as unknown as RootTag;
AppRegistry.runApplication('libraries', { initialProps: {}, rootTag });
