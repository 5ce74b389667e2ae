import { act, screen } from '@testing-library/react-native';
import { InFrontContext } from '@zq-bc/design-system';
import { compareClocks } from '@zq-bc/ports';
import { renderComponent } from '~/testing/renderComponent';
import { CountDownTimer } from '.';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-09T21:56:55') }));
afterEach(() => jest.useRealTimers());

test('it counts the hours of whole days too, and tells once that the time is over', async () => {
  const onFinished = jest.fn();
  const { rerender } = await renderComponent(
    <CountDownTimer date="2024-05-11 00:00:00" onFinished={onFinished} />,
  );
  expect(screen.getByText('26:03:05')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.getByText('26:03:03')).toBeOnTheScreen();

  await act(async () => jest.advanceTimersByTime(27 * 3600 * 1000));
  expect(screen.getByText('Oferta encerrada')).toBeOnTheScreen();
  expect(onFinished).toHaveBeenCalledTimes(1);

  // The next offer.
  await rerender(<CountDownTimer date="2024-05-11 02:00:00" onFinished={onFinished} />);
  expect(screen.getByText('01:03:03')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('01:03:02')).toBeOnTheScreen();
  expect(onFinished).toHaveBeenCalledTimes(1);
});

test('beneath another page it stands still, and shows what is left once it is back in sight', async () => {
  const onFinished = jest.fn();
  const timer = (isInFront: boolean) => (
    <InFrontContext value={isInFront}>
      <CountDownTimer date="2024-05-10 00:00:00" onFinished={onFinished} />
    </InFrontContext>
  );
  const { rerender } = await renderComponent(timer(true));
  await rerender(timer(false));
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('02:03:05')).toBeOnTheScreen();
  await rerender(timer(true));
  expect(screen.getByText('02:02:05')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(3 * 3600 * 1000));
  await rerender(timer(false));
  await rerender(timer(true));
  expect(onFinished).toHaveBeenCalledTimes(1);
});

test('a phone whose clock is an hour ahead ends no offer early', async () => {
  const now = Date.now();
  compareClocks(new Date(now - 3600_000).toUTCString(), now);
  await renderComponent(<CountDownTimer date="2024-05-09 22:30:00" />);
  // An answer's date may be up to a second old.
  expect(screen.getByText(/^01:33:0[45]$/)).toBeOnTheScreen();
  compareClocks(new Date(now).toUTCString(), now);
});
