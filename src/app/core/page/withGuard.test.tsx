import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Container } from '~/app/core/container';
import { getNavigationRef, Navigation, TAB_BAR } from '~/app/core/navigation';
import type { GuardParams, PageGuard } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { withGuard } from './withGuard';

const userProvider = { name: 'the session store' } as unknown as UserProvider;
Container.set(UserProvider, userProvider);

const Stack = createStackNavigator();
const Empty = () => null;
const { navigationRef } = getNavigationRef(false);
const stack = () => navigationRef.getRootState()?.routes.map(route => route.name);

function Page({ guard, ...props }: { guard?: { authorized: boolean }; userProvider?: unknown }) {
  const state = guard ? `authorized: ${guard.authorized}` : 'no guard';
  return <Text>{props.userProvider === userProvider ? state : 'no session'}</Text>;
}

let answer: [authorized: boolean, params: GuardParams];
let redraw: () => void;
const Guard: PageGuard = ({ children }) => {
  const [drawn, setDrawn] = useState(0);
  redraw = () => setDrawn(drawn + 1);
  return children(...answer);
};

async function open(...guarded: typeof answer | []) {
  jest.useFakeTimers();
  if (guarded.length) answer = guarded;
  const Guarded = withGuard(Page, guarded.length ? Guard : undefined);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={TAB_BAR} component={Empty} />
        <Stack.Screen name="HelpPage" component={Empty} />
        <Stack.Screen name="CheckoutPage" component={Guarded} />
        <Stack.Screen name="LoginPage" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {
    Navigation.push('HelpPage');
    Navigation.push('CheckoutPage');
  });
}

test('a page without a guard gets the session store alone', async () => {
  await open();
  expect(screen.getByText('no guard')).toBeTruthy();
});

test('a customer who may see the page stays on it', async () => {
  const afterLeaving = jest.fn();
  await open(true, { popOnUnauthorized: true, afterLeaving });
  expect(screen.getByText('authorized: true')).toBeTruthy();
  expect(stack()).toEqual([TAB_BAR, 'HelpPage', 'CheckoutPage']);
  expect(afterLeaving).not.toHaveBeenCalled();
});

test('a page gets ready for those alone whom its guard would let in', () => {
  const prepare = jest.fn();
  const guarded = (isOpen?: () => boolean) =>
    withGuard(
      Object.assign(() => null, { prepare }),
      isOpen && Object.assign(() => null, { isOpen }),
    );
  guarded(() => false).prepare?.({ id: 1 });
  expect(prepare).not.toHaveBeenCalled();
  for (const isOpen of [undefined, () => true]) guarded(isOpen).prepare?.({ id: 1 });
  expect(prepare.mock.calls).toEqual([[{ id: 1 }], [{ id: 1 }]]);
});

test.each([
  ['popOnUnauthorized', { popOnUnauthorized: true, dismissOnUnauthorized: true }, [TAB_BAR]],
  ['dismissOnUnauthorized', { dismissOnUnauthorized: true }, [TAB_BAR, 'HelpPage']],
])('%s leaves the page before the login opens, once', async (_, params, left) => {
  const afterLeaving = jest.fn(() => Navigation.push('LoginPage'));
  await open(false, { ...params, afterLeaving });
  await act(async () => redraw());
  expect(stack()).toEqual([...left, 'LoginPage']);
  expect(afterLeaving).toHaveBeenCalledTimes(1);
});
