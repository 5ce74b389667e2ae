import { act, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { DoseDays } from './DoseDays';
import { emptyForm } from './reminderForm';

it('says of the next dose that it is today once the day has come', async () => {
  jest.useFakeTimers({ now: new Date(2025, 4, 10, 22), doNotFake: ['setImmediate', 'queueMicrotask'] });
  const form = {
    ...emptyForm(),
    inputs: [{ time: '08:00', dose: '1' }],
    intervalOfDays: 'ALTERNATED',
    chipsSelected: '3',
    duration: 'START_AND_END_DEFINED' as const,
    initialDate: '2025-04-02',
  };
  await renderComponent(<DoseDays isEdit form={form} update={() => {}} />);
  expect(screen.getByText(/3 dias, começando em 11\/05\/2025/)).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(3 * 3_600_000));
  expect(screen.getByText(/3 dias, começando hoje/)).toBeOnTheScreen();
  jest.useRealTimers();
});
