import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { InFrontContext } from './InFrontContext';
import { useTitleFocus } from './useTitleFocus';

const Title = () => <Text ref={useTitleFocus()}>Lembrete</Text>;

const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue(undefined);
beforeEach(() => {
  jest.useFakeTimers();
  lead.mockClear();
});
afterEach(() => jest.useRealTimers());
const pass = () => act(async () => jest.advanceTimersByTime(1000));

test('a title on a covered page takes the focus once that page is in front, and not at each return', async () => {
  const page = (isInFront: boolean) => (
    <InFrontContext value={isInFront}>
      <Title />
    </InFrontContext>
  );
  const { rerender } = await render(page(false));
  await pass();
  expect(lead).not.toHaveBeenCalled();
  for (const isInFront of [true, false, true]) {
    await rerender(page(isInFront));
    await pass();
  }
  expect(lead).toHaveBeenCalledTimes(1);
});
