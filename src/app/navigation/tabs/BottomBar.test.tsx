import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { BottomBar } from './BottomBar';

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

it('names the tab that another page has led to, and not the one that was pressed', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  jest.useFakeTimers();
  await renderComponent(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator tabBar={props => <BottomBar {...props} />}>
        {['Início', 'Ofertas', 'Pedidos'].map(name => (
          <Tabs.Screen key={name} name={name} component={() => null} options={{ title: name }} />
        ))}
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  const pass = () => act(async () => jest.advanceTimersByTime(1000));
  await pass();
  await act(async () => navigation.navigate('Pedidos'));
  await pass();
  await fireEvent.press(screen.getByRole('button', { name: 'Ofertas' }));
  await pass();
  await act(async () => navigation.navigate('Pedidos'));
  await pass();
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Pedidos', 'Pedidos']);
  jest.useRealTimers();
});
