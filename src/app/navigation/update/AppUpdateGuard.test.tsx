import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Container } from '~/app/core/container';
import {
  AppInfoService,
  type AppUpdateInfo,
  AppUpdateService,
  type DocumentSnapshot,
  FirestoreService,
} from '~/app/core/environment';
import { getNavigationRef, Navigation, TAB_BAR } from '~/app/core/navigation';
import type { PageComponent } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { AppUnavailable } from './AppUnavailable';
import { AppUnavailableProvider } from './AppUnavailableProvider';
import { AppUpdateGuard } from './AppUpdateGuard';
import { AppUpdateProvider } from './AppUpdateProvider';
import { ForceUpdatePage } from './ForceUpdatePage';

const Stack = createStackNavigator();
const Empty = () => null;
const GuardedTabs = AppUpdateGuard(() => <Text>Abas</Text>);
const { navigationRef } = getNavigationRef(false);

let publish: (info: Partial<AppUpdateInfo>) => void;
let availability: Record<string, unknown>;
let publishAvailability: ((changed: typeof availability) => void) | undefined;
const documentOf = (fields: typeof availability) =>
  ({ get: (field, read) => read(fields[field]) }) as DocumentSnapshot;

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
    get: async () => documentOf(availability),
    listen: (_collection, _document, callback) => {
      publishAvailability = changed => callback(documentOf(changed));
      return () => {
        publishAvailability = undefined;
      };
    },
    read: async () => availability,
  } as FirestoreService);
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
        <Stack.Screen name="ForceUpdatePage" component={ForceUpdatePage as PageComponent} />
        <Stack.Screen name="AppUnavailablePage" component={AppUnavailable as PageComponent} />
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

test('customers come back in as soon as a wrong version or availability is mended', async () => {
  availability = { active: 'True', title: 'Volte logo' };
  await start();
  await settle(() => publish({ minVersion: '5.0.0' }));
  expect(stack()).toEqual([TAB_BAR, 'AppUnavailablePage']);
  await settle(() => publishAvailability?.({ active: 'false' }));
  expect(publishAvailability).toBeUndefined();
  expect(stack()).toEqual([TAB_BAR, 'ForceUpdatePage']);
  await settle(() => publish({ minVersion: '4.0.0' }));
  expect(stack()).toEqual([TAB_BAR]);
  expect(screen.getByText('Abas')).toBeTruthy();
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
