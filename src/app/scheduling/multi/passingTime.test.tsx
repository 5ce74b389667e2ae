import { act, renderHook } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { renderComponent } from '~/testing/renderComponent';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { ScheduleStepTwoPage } from './day/ScheduleStepTwoPage';
import { useHours } from './store/useHours';

const MINUTE = 60_000;
const service = { service: '1', serviceName: 'gripe', maxMulti: 2 };
const slot = (hour: string) => ({ hour, mainHour: hour, available: true });

let provider: ScheduleProvider;
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 0, 4, 8, 58), doNotFake: ['setImmediate', 'queueMicrotask'] });
  Container.clear();
  provider = Container.get(ScheduleProvider);
});
afterEach(() => jest.useRealTimers());
const wait = (minutes: number) => act(async () => jest.advanceTimersByTime(minutes * MINUTE));

it('takes back an hour that passes while it is chosen, and says so', async () => {
  const data = [{ date: '2027-01-04', timeSchedule: ['09:00', '09:20', '09:40'].map(slot) }];
  jest.spyOn(provider, 'getAvailableDays').mockImplementation(async () => {
    provider.setState({ scheduleGetAvailableDays: { data, loading: false } });
    return data;
  });
  const dateSelected = { date: '2027-01-04', dateFormat: '', dateFormatEN: '' };
  const { result } = await renderHook(() => useHours({ ...service, dateSelected, numberOfSchedule: 2 }));
  const pick = (hour: string) => act(async () => result.current.addToSlot(slot(hour)));
  const expectPicked = (hours: string[], isHourGone: boolean) =>
    expect([result.current.slots.map(({ hour }) => hour), result.current.isHourGone]).toEqual([
      hours,
      isHourGone,
    ]);
  await act(async () => result.current.choose('7'));
  await pick('09:00');
  await pick('09:20');
  expectPicked(['09:00', '09:20'], false);
  await wait(3);
  expectPicked(['09:20'], true);
  await pick('09:40');
  expectPicked(['09:20', '09:40'], false);
  // Nothing is said of them before their store has answered anew.
  await act(async () => provider.setState({ scheduleGetAvailableDays: { data: null, loading: true } }));
  expectPicked([], false);
});

it('asks for the days anew when another one begins', async () => {
  const ask = jest.spyOn(provider, 'getMaxDaysToScheduleMulti').mockRejectedValue(false);
  await renderComponent(<ScheduleStepTwoPage route={{ params: service } as never} />);
  await wait(60);
  expect(ask).toHaveBeenCalledTimes(1);
  await wait(15 * 60);
  expect(ask).toHaveBeenCalledTimes(2);
});
