import { act, screen } from '@testing-library/react-native';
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
