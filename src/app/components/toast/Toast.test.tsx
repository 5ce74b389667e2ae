import { act } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Toast } from '.';

test('a toast that comes into view stays for its whole time', async () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  const toast = (isVisible: boolean) => <Toast title="Cupom ativado!" {...{ isVisible, onClose }} />;
  const { rerender } = await renderComponent(toast(false));
  await wait(3900);
  await rerender(toast(true));
  await wait(3900);
  expect(onClose).not.toHaveBeenCalled();
  await wait(100);
  expect(onClose).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
