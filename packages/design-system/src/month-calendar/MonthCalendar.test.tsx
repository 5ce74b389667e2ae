/*
 * Presses through a drawn calendar by its Portuguese labels and then checks the date functions on
 * their own. `draw` hands back the mock given as onSelect, which shows what the calendar has
 * reported.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { addDays, addMonths, todayText, weeksOf } from './days';
import { MonthCalendar, type MonthCalendarProps } from './MonthCalendar';

async function draw(props: Partial<MonthCalendarProps> = {}) {
  const onSelect = jest.fn();
  await renderInTheme(<MonthCalendar selected="2024-05-10" onSelect={onSelect} {...props} />);
  return onSelect;
}

// 8 May lies before minDay and 12 May is refused by isDisabled, so of three presses only the 9th
// is told. It also shows that minDay itself can be chosen.
test('a pressed day is told as its text, one that is not offered stays silent', async () => {
  const onSelect = await draw({ minDay: '2024-05-09', isDisabled: day => day === '2024-05-12' });
  expect(screen.getByLabelText('Sexta, 10 de maio de 2024')).toBeSelected();

  for (const day of ['Quarta, 8', 'Domingo, 12', 'Quinta, 9'])
    await userEvent.press(screen.getByLabelText(`${day} de maio de 2024`));
  expect(onSelect.mock.calls).toEqual([['2024-05-09']]);
});

test('arrows lead to any month', async () => {
  const onSelect = await draw({ month: '2024-12' });
  await userEvent.press(screen.getByLabelText('Próximo mês'));
  expect(screen.getByText('Janeiro 2025')).toBeVisible();
  await userEvent.press(screen.getByText('31'));
  expect(onSelect).toHaveBeenCalledWith('2025-01-31');
  // The press on 31 made 2025-01-31 the current day, so this step must cut it to 28 February
  // instead of running into March.
  await userEvent.press(screen.getByLabelText('Próximo mês'));
  expect(screen.getByText('Fevereiro 2025')).toBeVisible();
});

test('days keep to the calendar', () => {
  // Late in the evening the date in UTC may already be the next one, but todayText must give the
  // local day.
  jest.useFakeTimers({ now: new Date(2024, 4, 10, 23, 30) });
  expect(todayText()).toBe('2024-05-10');
  jest.useRealTimers();
  expect([addDays('2024-02-28', 2), addMonths('2023-12-31', 2)]).toEqual(['2024-03-01', '2024-02-29']);
  expect(weeksOf('2026-02').flat().filter(Boolean)).toHaveLength(28);
  expect(weeksOf('2024-06')[0]?.[6]).toBe('2024-06-01');
});
