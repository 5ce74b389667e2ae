import { act, render, screen } from '@testing-library/react-native';
import { ThemeLayer } from '@zq-bc/design-system';
import { ScreenInfo } from '@zq-bc/ports';
import { Text } from 'react-native';
import { FlashMessageService } from '~/app/core/messages';
import { calmitovTheme } from '~/app/core/theme';
import { BottomNavFactory } from './BottomNavFactory';
import { NavDefaultTree } from './NavDefaultTree';
import { NavigatorImpl } from './NavigatorImpl';
import { ScreenFactoryFactory } from './ScreenFactoryFactory';
import { ScreenGroups } from './ScreenGroups';

function Shown({ route }: { route: { name: string; params?: object } }) {
  return <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>;
}

const groups = new ScreenGroups().setGroupInitialRoute('default', 'root');
for (const [route, group] of [
  ['root', 'default'],
  ['benefit/faq', 'default'],
  ['prime/my-prime', 'default'],
  ['prime/onboarding-optin', 'default'],
  ['hub/home-screen', 'Home'],
  ['help/help-home', 'tabs'],
  ['store/store-screen', 'tabs'],
] as const) {
  groups.addScreen(new ScreenInfo(route, Shown, route, group, false));
}
const factory = new ScreenFactoryFactory().register('tabs', BottomNavFactory);
const navigator = new NavigatorImpl(groups);
const routes = () => NavigatorImpl.navigationRef.getRootState()?.routes.map(({ name }) => name);

async function go(step: () => void) {
  await act(async () => step());
  await act(async () => jest.runAllTimers());
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  navigator.navigate('prime/my-prime');
  await render(<ThemeLayer theme={calmitovTheme}>{new NavDefaultTree().create(factory, groups)}</ThemeLayer>);
});

it('opens a screen in the root stack with its parameters, and drops a call that came too early', async () => {
  expect(routes()).toEqual(['root']);
  await go(() => navigator.navigate('benefit/faq', { step: 1 }));
  expect(screen.getByText('benefit/faq {"step":1}')).toBeTruthy();
  await go(() => navigator.goBack());
  expect(routes()).toEqual(['root']);
});

it('opens a screen of a group with tabs on its tab', async () => {
  await go(() => navigator.navigate('store/store-screen', { filters: [] }));
  expect(routes()).toEqual(['root', 'tabs']);
  expect(screen.getByText('store/store-screen {"filters":[]}')).toBeTruthy();
});

it('opens a screen of a group that nobody gave a navigator', async () => {
  await go(() => navigator.navigate('hub/home-screen'));
  expect(routes()).toEqual(['root', 'hub/home-screen']);
});

it('shows the app’s messages over a package’s screen, once', async () => {
  await go(() => navigator.navigate('benefit/faq'));
  await act(async () => FlashMessageService.show({ message: 'Sua sessão expirou', messageDuration: 4000 }));
  expect(screen.getAllByText('Sua sessão expirou')).toHaveLength(1);
});

it('stays where it is for an unknown route', async () => {
  await go(() => navigator.navigate('coupon/home-coupon'));
  expect(routes()).toEqual(['root']);
  expect(console.log).toHaveBeenCalledWith('no info found coupon/home-coupon');
});

it('opens a route twice and takes finished steps out of the stack', async () => {
  await go(() => navigator.navigate('prime/onboarding-optin'));
  await go(() => navigator.addToStack('prime/onboarding-optin'));
  await go(() => navigator.addToStack('prime/my-prime'));
  expect(routes()).toEqual(['root', 'prime/onboarding-optin', 'prime/onboarding-optin', 'prime/my-prime']);
  await go(() => navigator.removeFromStack(['prime/onboarding-optin', 'CreditCardListPage']));
  expect(routes()).toEqual(['root', 'prime/my-prime']);
  expect(NavigatorImpl.navigationRef.getCurrentRoute()?.name).toBe('prime/my-prime');
});
