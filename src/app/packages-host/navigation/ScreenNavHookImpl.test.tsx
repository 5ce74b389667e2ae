import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AppState } from 'react-native';
import { PageFocus } from '~/app/core/page';
import { NavigatorImpl } from './NavigatorImpl';
import { ScreenNavHookImpl } from './ScreenNavHookImpl';
import { TestTree } from './TestTree';

const hook = new ScreenNavHookImpl();
const steps: string[] = [];
let change: (value: string) => void;

function Screen() {
  const [value, setValue] = useState('a');
  change = setValue;
  hook.useFocusEffect(() => {
    steps.push(`start ${value}`);
    return () => {
      steps.push(`end ${value}`);
    };
  }, [value]);
  return null;
}

const ask = jest.fn();
let answer: () => void;
const sent = new Promise<void>(resolve => {
  answer = resolve;
});
let save: () => void;

function Form() {
  const [, submit] = useSubmission();
  save = () => void submit(() => sent);
  hook.useLeaveQuestion(true, ask);
  return null;
}

beforeEach(() => {
  steps.length = 0;
});

let comeBack: (state: string) => void;

function followApp() {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeBack = listener as never;
    return { remove() {} } as never;
  });
}

it('runs the effect anew when the customer is back in the app, but counts no visit', async () => {
  followApp();
  const visit = jest.fn();
  await render(
    new TestTree().create(() => {
      hook.useVisitEffect(visit, []);
      return <Screen />;
    }),
  );
  await act(async () => comeBack('active'));
  expect(steps).toEqual(['start a', 'end a', 'start a']);
  expect(visit).toHaveBeenCalledTimes(1);
});

it('knows at each return what the customer has typed since the screen opened', async () => {
  followApp();
  await render(
    new TestTree().create(() => {
      const [typed, setTyped] = useState('');
      change = setTyped;
      hook.useFocusEffect(() => void steps.push(typed), []);
      return null;
    }),
  );
  await act(async () => change('Rua'));
  await act(async () => comeBack('active'));
  expect(steps).toEqual(['', 'Rua']);
});

it('runs the effect on focus, again when what it depends on changes, and cleans up behind it', async () => {
  const { unmount } = await render(new TestTree().create(Screen));
  await act(async () => change('b'));
  await unmount();
  expect(steps).toEqual(['start a', 'end a', 'start b', 'end b']);
});

it('asks whoever wants to leave only once their screen has heard how it ended', async () => {
  const { navigationRef } = NavigatorImpl;
  const Stack = createStackNavigator();
  const goBack = () => act(async () => navigationRef.goBack());
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={({ children }) => <PageFocus>{children}</PageFocus>}>
        <Stack.Screen name="root" component={() => null} />
        <Stack.Screen name="form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('form' as never));
  await act(async () => save());
  await goBack();
  expect(ask).not.toHaveBeenCalled();
  await act(async () => answer());
  await goBack();
  expect(ask).toHaveBeenCalledTimes(1);
});
