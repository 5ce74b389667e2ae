import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState } from 'react-native';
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

beforeEach(() => {
  steps.length = 0;
});

it('runs the effect anew when the customer is back in the app, but counts no visit', async () => {
  let comeBack = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeBack = listener as never;
    return { remove() {} } as never;
  });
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

it('runs the effect on focus, again when what it depends on changes, and cleans up behind it', async () => {
  const { unmount } = await render(new TestTree().create(Screen));
  await act(async () => change('b'));
  await unmount();
  expect(steps).toEqual(['start a', 'end a', 'start b', 'end b']);
});
