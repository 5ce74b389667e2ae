import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { getNavigationRef, Navigation, TAB_BAR } from '../navigation';
import { PageFocus } from './PageFocus';
import { useIsBuried, useScreensWithin } from './useIsBuried';

const Stack = createStackNavigator();
const { navigationRef } = getNavigationRef(false);

const Home = () => <Text>{useIsBuried() ? 'buried' : 'drawn'}</Text>;
const Page = () => null;
let openScreen: () => void;
function Programme() {
  const [screens, setScreens] = useState(1);
  openScreen = () => setScreens(screens + 1);
  useScreensWithin(screens);
  return null;
}

test('a page is buried while two pages hide it, and is back before the last of them goes', async () => {
  jest.useFakeTimers();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator
        screenLayout={({ route, children }) => (
          <PageFocus isOverlay={route.name === 'Sheet'}>{children}</PageFocus>
        )}
      >
        <Stack.Screen name={TAB_BAR} component={Home} />
        <Stack.Screen name="Page" component={Page} />
        <Stack.Screen name="Sheet" component={Page} />
        <Stack.Screen name="Programme" component={Programme} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const isDrawnWith = async (change: () => void) => {
    await act(async () => change());
    await act(async () => jest.advanceTimersByTime(5000));
    return Boolean(screen.queryByText('drawn', { includeHiddenElements: true }));
  };
  expect(await isDrawnWith(() => Navigation.push({ name: 'Sheet' }))).toBe(true);
  expect(await isDrawnWith(() => Navigation.push({ name: 'Page' }))).toBe(true);
  expect(await isDrawnWith(() => Navigation.push({ name: 'Page' }))).toBe(false);
  expect(await isDrawnWith(() => navigationRef.goBack())).toBe(true);

  // The screens of another app within this one hide each other, too.
  expect(await isDrawnWith(() => Navigation.replace({ name: 'Programme' }))).toBe(true);
  expect(await isDrawnWith(() => openScreen())).toBe(false);
});
