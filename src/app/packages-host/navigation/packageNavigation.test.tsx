import { act, render, screen } from '@testing-library/react-native';
import { ThemeLayer } from '@zq-bc/design-system';
import { ScreenInfo } from '@zq-bc/ports';
import { Text } from 'react-native';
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
  ['prime/my-prime', 'default'],
  ['prime/optin', 'default'],
  ['hub/home', 'Home'],
  ['tabs/first', 'tabs'],
  ['tabs/second', 'tabs'],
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
  await go(() => navigator.navigate('prime/my-prime', { id: 1 }));
  expect(screen.getByText('prime/my-prime {"id":1}')).toBeTruthy();
  await go(() => navigator.goBack());
  expect(routes()).toEqual(['root']);
});

it('opens a screen of a group with tabs on its tab', async () => {
  await go(() => navigator.navigate('tabs/second', { id: 2 }));
  expect(routes()).toEqual(['root', 'tabs']);
  expect(screen.getByText('tabs/second {"id":2}')).toBeTruthy();
});

it('opens a screen of a group that nobody gave a navigator', async () => {
  await go(() => navigator.navigate('hub/home'));
  expect(routes()).toEqual(['root', 'hub/home']);
});

it('stays where it is for an unknown route', async () => {
  await go(() => navigator.navigate('nowhere'));
  expect(routes()).toEqual(['root']);
  expect(console.log).toHaveBeenCalledWith('no info found nowhere');
});

it('opens a route twice and takes finished steps out of the stack', async () => {
  await go(() => navigator.navigate('prime/optin'));
  await go(() => navigator.addToStack('prime/optin'));
  await go(() => navigator.addToStack('prime/my-prime'));
  expect(routes()).toEqual(['root', 'prime/optin', 'prime/optin', 'prime/my-prime']);
  await go(() => navigator.removeFromStack(['prime/optin', 'CreditCardListPage']));
  expect(routes()).toEqual(['root', 'prime/my-prime']);
  expect(NavigatorImpl.navigationRef.getCurrentRoute()?.name).toBe('prime/my-prime');
});
