import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Container } from '~/app/core/container';
import {
  AppInfoService,
  type AppUpdateInfo,
  AppUpdateService,
  FirestoreService,
} from '~/app/core/environment';
import { getNavigationRef, Navigation, TAB_BAR } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { AppUnavailableProvider } from './AppUnavailableProvider';
import { AppUpdateGuard } from './AppUpdateGuard';
import { AppUpdateProvider } from './AppUpdateProvider';

const Stack = createStackNavigator();
const Empty = () => null;
const GuardedTabs = AppUpdateGuard(() => <Text>Abas</Text>);
const { navigationRef } = getNavigationRef(false);

let publish: (info: Partial<AppUpdateInfo>) => void;
let availability: Record<string, unknown>;

beforeEach(() => {
  jest.useFakeTimers();
  Container.clear();
  availability = {};
  Container.set(AppUpdateService, {
    onAppUpdateChange(callback) {
      const nothing = { latestVersion: null, minVersion: null, androidStoreLink: null, iosStoreLink: null };
      publish = info => callback({ ...nothing, ...info });
      return () => {};
    },
  });
  Container.set(FirestoreService, {
    get: async () => ({ get: (field: string) => availability[field] }),
  } as unknown as FirestoreService);
  jest.spyOn(AppInfoService, 'getVersion').mockReturnValue('4.9.3');
});

async function settle(change: () => void = () => {}) {
  await act(async () => change());
  await act(async () => jest.runAllTimers());
}

async function start() {
  Container.get(AppUpdateProvider);
  Container.get(AppUnavailableProvider);
  await renderComponent(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={TAB_BAR} component={GuardedTabs} />
        <Stack.Screen name="ForceUpdatePage" component={Empty} />
        <Stack.Screen name="AppUnavailablePage" component={Empty} />
        <Stack.Screen name="CartPage" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await settle();
}
const stack = () => navigationRef.getRootState()?.routes.map(route => route.name);

test.each([
  ['4.10.0', true],
  ['4.9.3', false],
  ['4.9', false],
  ['4.9.3.1', true],
  ['mais nova', false],
  [null, false],
])('oldest version %s: update forced %s', (minVersion, forced) => {
  const provider = Container.get(AppUpdateProvider);
  publish({ minVersion });
  expect(provider.state.forceUpdate).toBe(forced);
});

test('a forced update covers the app the moment that its document changes, and stays on top', async () => {
  await start();
  expect(stack()).toEqual([TAB_BAR]);
  await settle(() => publish({ minVersion: '5.0.0' }));
  expect(stack()).toEqual([TAB_BAR, 'ForceUpdatePage']);
  await settle(() => Navigation.pop());
  await settle(() => Navigation.push('CartPage'));
  expect(stack()).toEqual([TAB_BAR, 'ForceUpdatePage']);
});

test('what was known before the navigator is there opens its page too', async () => {
  Container.get(AppUpdateProvider);
  publish({ minVersion: '5.0.0' });
  await start();
  expect(stack()).toEqual([TAB_BAR, 'ForceUpdatePage']);
});

test('an app that is switched off shows only its notice', async () => {
  availability = { active: true, title: 'Volte\\nlogo', body: 'Um.\\nDois.' };
  Container.get(AppUpdateProvider);
  publish({ minVersion: '5.0.0' });
  await start();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'AppUnavailablePage',
    params: { title: 'Volte\\nlogo', body: 'Um.\nDois.', footer: '' },
  });
  expect(screen.queryByText('Abas')).toBeNull();
});

test('a suggestion that was declined comes back only when it had ended', async () => {
  const { title, buttons } = Localized.strings.placeholder.softUpdate;
  await start();
  await settle(() => publish({ latestVersion: '4.10.0' }));
  expect(screen.getByText(title)).toBeTruthy();
  await fireEvent.press(screen.getByText(buttons.decline));
  await settle(() => publish({ latestVersion: '4.11.0' }));
  expect(screen.queryByText(title)).toBeNull();
  await settle(() => publish({ latestVersion: '4.9.3' }));
  await settle(() => publish({ latestVersion: '4.10.0' }));
  expect(screen.getByText(title)).toBeTruthy();
});
