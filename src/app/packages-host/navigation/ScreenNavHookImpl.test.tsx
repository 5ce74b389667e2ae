import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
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

it('runs the effect on focus, again when what it depends on changes, and cleans up behind it', async () => {
  const { unmount } = await render(new TestTree().create(Screen));
  await act(async () => change('b'));
  await unmount();
  expect(steps).toEqual(['start a', 'end a', 'start b', 'end b']);
});
