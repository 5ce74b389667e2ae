import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Spared, useIsCovered } from './Spared';

const Stack = createStackNavigator();
const navigationRef = createNavigationContainerRef();

const Below = () => (
  <Spared isCovered={useIsCovered()}>
    <Text testID="card">A reward</Text>
  </Spared>
);

test('a card goes once its screen has been covered for a while, and is back with it', async () => {
  jest.useFakeTimers();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Below" component={Below} />
        <Stack.Screen name="Above">{() => <Text>Above</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const card = () => screen.queryByTestId('card', { includeHiddenElements: true });
  const layout = { width: 156, height: 248 };
  await fireEvent(screen.getByTestId('card'), 'layout', { nativeEvent: { layout } });
  await act(() => navigationRef.navigate('Above' as never));
  expect(card()).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(2500));
  expect(card()).toBeNull();
  await act(() => navigationRef.goBack());
  expect(card()).toBeOnTheScreen();
  jest.useRealTimers();
});
