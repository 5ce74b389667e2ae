import { reloadAppAsync } from 'expo';
import { AppState, type AppStateStatus } from 'react-native';
import { restartInNewTimeZone } from './timeZone';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));

test.each([
  [14, 14, 13, 1],
  [0, 0, 12, 1],
  [12, 12, 12, 0],
  // The engine has always told another hour than the phone, so that says nothing.
  [14, 13, 12, 0],
])(
  'at %i h, when the script said %i at first and then %i, the app starts anew %i times',
  async (hour, first, then, times) => {
    jest.clearAllMocks();
    jest.useFakeTimers({ now: new Date(2027, 0, 4, hour) });
    const listen = jest.spyOn(AppState, 'addEventListener');
    const read = jest.spyOn(Date.prototype, 'getHours');
    restartInNewTimeZone();
    const tell = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
    read.mockReturnValue(first);
    tell('background');
    read.mockReturnValue(then);
    tell('active');
    // What a pressed notification asked for comes first.
    await jest.advanceTimersByTimeAsync(1000);
    expect(reloadAppAsync).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(reloadAppAsync).toHaveBeenCalledTimes(times);
  },
);

test('who opens the app on landing, before the phone has the new hour, gets it at the first return', async () => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: new Date(2027, 0, 4, 14) });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const read = jest.spyOn(Date.prototype, 'getHours').mockReturnValue(14);
  restartInNewTimeZone();
  const tell = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  await jest.advanceTimersByTimeAsync(3000);
  read.mockReturnValue(15);
  tell('background');
  tell('active');
  await jest.advanceTimersByTimeAsync(2000);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
