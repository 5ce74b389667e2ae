import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { getNavigationRef, Navigation, TAB_BAR, tabNames, type VisitedPage } from '.';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Empty = () => null;

function TabBar() {
  return (
    <Tabs.Navigator>
      {tabNames.map(name => (
        <Tabs.Screen key={name} name={name} component={Empty} />
      ))}
    </Tabs.Navigator>
  );
}

const { navigationRef } = getNavigationRef(false);

function entries() {
  return navigationRef.getRootState()?.routes ?? [];
}
const stack = () => entries().map(route => route.name);
const selectedTab = () => {
  const tabs = entries()[0]?.state;
  return tabs?.routes[tabs.index ?? 0]?.name;
};
const topBars = () => entries().map(route => (route.params as { topBar?: object } | undefined)?.topBar);

async function go(...steps: (() => void)[]) {
  await act(async () => {
    for (const step of steps) step();
  });
  await act(async () => jest.runAllTimers());
}
const open = (...names: string[]) => go(...names.map(name => () => Navigation.push({ name })));

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={TAB_BAR} component={TabBar} />
        {['A', 'B', 'C', 'D', 'Meus Cupons', 'CategoryPage'].map(name => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('push opens a page again, navigate goes back to it with its new params', async () => {
  await open('A', 'B', 'A');
  expect(stack()).toEqual([TAB_BAR, 'A', 'B', 'A']);
  await go(() => Navigation.navigate({ name: 'B', params: { id: 2 } }));
  expect(stack()).toEqual([TAB_BAR, 'A', 'B']);
  expect(entries()[2]?.params).toEqual({ id: 2 });
  const topBar = { title: { text: 'Pedido' } };
  await go(() => Navigation.navigate({ name: 'A', params: { id: 3 } }, undefined, { topBar }));
  expect(entries()[1]?.params).toEqual({ id: 3, topBar });
});

test.each([
  ['the tab bar with a tab', () => Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' }), 'MoreMenuPage'],
  ['the bare name of a tab', () => Navigation.navigate('OrderListPage'), 'OrderListPage'],
])('%s closes everything above and selects the tab', async (_, navigate, tab) => {
  await open('A', 'B', 'C', 'D', 'A');
  await go(navigate);
  expect(stack()).toEqual([TAB_BAR]);
  expect(selectedTab()).toBe(tab);
});

test('the categories are a page of their own, and a tab of the tab bar', async () => {
  await go(() => Navigation.navigate('CategoryPage'));
  expect(stack()).toEqual([TAB_BAR, 'CategoryPage']);
  await go(() => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' }));
  expect([stack(), selectedTab()]).toEqual([[TAB_BAR], 'CategoryPage']);
});

test.each([
  ['pop()', () => Navigation.pop(), ['A', 'B', 'C']],
  ['dismissAllModals()', () => Navigation.dismissAllModals(), ['A', 'B', 'C']],
  ['dismissAllModals(3)', () => Navigation.dismissAllModals(3), ['A']],
  ['pop(6)', () => Navigation.pop(6), []],
  ['replace', () => Navigation.replace({ name: 'A' }), ['A', 'B', 'C', 'A']],
  ['popToRoot', () => Navigation.popToRoot(), []],
])('%s on four pages', async (_, step, left) => {
  await open('A', 'B', 'C', 'D');
  await go(step);
  expect(stack()).toEqual([TAB_BAR, ...left]);
});

test('a chain of calls acts in its order', async () => {
  await open('A', 'B');
  await go(
    () => Navigation.popToRoot(),
    () => Navigation.push({ name: 'Meus Cupons' }),
    () => Navigation.push({ name: 'C' }),
    () => Navigation.pop(),
  );
  expect(stack()).toEqual([TAB_BAR, 'Meus Cupons']);
});

test('resetToRoot leaves the tab bar, with its selected tab, and the named pages', async () => {
  await go(() => Navigation.navigate('offer'));
  await open('A', 'B');
  await go(() => Navigation.resetToRoot([{ name: 'C', params: { order: 1 } }]));
  expect([stack(), selectedTab()]).toEqual([[TAB_BAR, 'C'], 'offer']);
  await go(() => Navigation.dismissAllModals());
  expect(stack()).toEqual([TAB_BAR]);
});

test.each([
  ['its result takes the place of its steps', ['A', 'B', 'C'], 2, ['B', 'C'], 'D', ['A', 'D']],
  [
    'what was opened since stays on top',
    ['A', 'B', 'D', 'C'],
    1,
    ['A', 'B'],
    'Meus Cupons',
    ['Meus Cupons', 'D', 'C'],
  ],
  [
    'the same steps stay that another flow has beneath',
    ['A', 'B', 'A', 'B'],
    3,
    ['A', 'B'],
    'D',
    ['A', 'B', 'D'],
  ],
  ['the same step stays that was opened since', ['A', 'B', 'B'], 1, ['B'], 'D', ['A', 'D', 'B']],
  ['the page beneath is the result', ['A', 'B', 'C'], 2, ['B', 'C'], 'A', ['A']],
  ['the first step is the result', ['A', 'B', 'C'], 2, ['B', 'C'], 'B', ['A', 'B']],
  ['whoever has left it stays where they are', ['A', 'B'], 9, ['B', 'C'], 'A', ['A', 'B']],
])('a flow ends: %s', async (_, opened, asker, steps, result, left) => {
  await open(...opened);
  const keys = entries().map(({ key }) => key);
  const stackKey = navigationRef.getRootState()?.key;
  await go(() => Navigation.endFlow(keys[asker + 1], steps, { name: result }));
  expect(stack()).toEqual([TAB_BAR, ...left]);
  // Else the browser's back button would open the steps again.
  expect(navigationRef.getRootState()?.key).toBe(stackKey);
  // The pages that stay are not drawn anew.
  const isNew = !opened.includes(result);
  expect(entries().filter(({ key }) => !keys.includes(key))).toHaveLength(isNew ? 1 : 0);
});

test('what cannot be done is left undone', async () => {
  await go(
    () => Navigation.push({ name: 'Unknown' }),
    () => Navigation.pop(),
    () => Navigation.replace({ name: 'A' }),
  );
  expect(stack()).toEqual([TAB_BAR, 'A']);
});

test('mergeOptions changes the header of the top page alone', async () => {
  await open('A', 'B');
  await go(() => Navigation.mergeOptions({ topBar: { title: { text: 'Sucesso' } } }));
  expect(topBars()).toEqual([undefined, undefined, { title: { text: 'Sucesso' } }]);
  await go(() => Navigation.setClearButton());
  expect(topBars()[2]).toEqual({ rightButtons: [{ id: 'clear' }] });
});

test('mergeOptions selects a tab by its place', async () => {
  await open('A');
  await go(() => Navigation.mergeOptions(TAB_BAR, { bottomTabs: { currentTabIndex: 3 } }));
  expect([stack(), selectedTab()]).toEqual([[TAB_BAR, 'A'], 'OrderListPage']);
});

describe('visits', () => {
  const page = (key: string) => {
    const appeared = jest.fn();
    const disappeared = jest.fn();
    const bound: VisitedPage = {
      props: { route: { name: 'P', key } },
      componentDidAppear: appeared,
      componentDidDisappear: disappeared,
    };
    return { bound, appeared, disappeared };
  };

  test('a page that binds after its first focus is told once, and once more when it is shown again', () => {
    const { bound, appeared, disappeared } = page('P-1');
    Navigation.dispatchAppear('P', 'P-1');
    Navigation.events().bindComponent(bound);
    expect(appeared).toHaveBeenCalledTimes(1);
    Navigation.dispatchDisappear('P', 'P-1');
    Navigation.dispatchAppear('P', 'P-1');
    expect(appeared).toHaveBeenCalledTimes(2);
    expect(disappeared).toHaveBeenCalledTimes(1);
  });

  test('of a page that is open twice only the one shown is told, and none after its entry closed', () => {
    const [below, above] = [page('P-2'), page('P-3')];
    Navigation.bindComponent(below.bound);
    Navigation.bindComponent(above.bound);
    Navigation.dispatchAppear('P', 'P-3');
    expect([below.appeared, above.appeared].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
    Navigation.dispatchClosed('P', 'P-3');
    Navigation.dispatchAppear('P');
    expect([below.appeared, above.appeared].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  });

  test('a component without an instance binds nothing', () => {
    expect(() => Navigation.bindComponent(undefined).remove()).not.toThrow();
  });
});
