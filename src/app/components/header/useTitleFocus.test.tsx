import { render } from '@testing-library/react-native';
import { InFrontContext } from '@zq-bc/design-system';
import { Text } from 'react-native';
import * as focus from '~/platform/focusView';
import { useTitleFocus } from './useTitleFocus';

const Title = () => <Text ref={useTitleFocus()}>Lembrete</Text>;

test('a title on a covered page takes the focus once that page is in front, and not at each return', async () => {
  const focusView = jest.spyOn(focus, 'focusView').mockReturnValue(undefined);
  const page = (isInFront: boolean) => (
    <InFrontContext value={isInFront}>
      <Title />
    </InFrontContext>
  );
  const { rerender } = await render(page(false));
  expect(focusView).not.toHaveBeenCalled();
  await rerender(page(true));
  await rerender(page(false));
  await rerender(page(true));
  expect(focusView).toHaveBeenCalledTimes(1);
});
