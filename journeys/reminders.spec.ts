/*
 * Creates a medicine reminder, puts a dose off and deletes the reminder, watching the notices that
 * are scheduled meanwhile. These are read from the browser's local storage, and an event sent to
 * the window acts as the press on a notice.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, press } from './purchase';

interface Scheduled {
  title: string;
  /**
   * In milliseconds since 1970, as it is compared with Date.now().
   */
  time: number;
}

/** What the phone has been told to show, the next one first. */
const readNotices = (page: Page) =>
  page.evaluate((): Scheduled[] => {
    // Without an entry the list is empty, so the check at the end also holds when the key is gone.
    const scheduled = JSON.parse(localStorage.getItem('local-notifications/scheduled') ?? '[]');
    return scheduled.sort((one: Scheduled, other: Scheduled) => one.time - other.time);
  });

test.use({ permissions: ['notifications'] });

test('a customer is reminded of a medicine, puts a dose off, and leaves no notice behind', async ({
  page,
}) => {
  await beginLoggedIn(page);
  await page.goto('/reminderlist');
  await press(page, 'Criar lembrete');
  await page.getByRole('searchbox').last().fill('losartelva');
  await page
    .getByRole('button', { name: /^Losartelva 50 mg 30/ })
    .last()
    .tap();

  await page.getByLabel('Quantidade').fill('');
  await press(page, 'Criar lembrete');
  await expect(page.getByText('Digite a quantidade')).toBeVisible();
  await page.getByLabel('Quantidade').fill('1');
  await page.getByLabel('A cada').fill('8');
  await page.getByLabel('Horas ou dias').selectOption('Horas');
  await press(page, 'Criar lembrete');
  await expect(page.getByText('Lembrete criado!').last()).toBeVisible();
  await expect(page.getByText('Losartelva 50 mg 30 comprimidos').last()).toBeVisible();

  const [first, second] = await readNotices(page);
  // Every 8 hours means 8 × 3,600,000 = 28,800,000 ms from one dose to the next.
  expect((second?.time ?? 0) - (first?.time ?? 0)).toBe(8 * 3_600_000);
  await page.evaluate(detail => dispatchEvent(new CustomEvent('press-notice', { detail })), {
    title: 'Hora do medicamento',
    action: 'Lembrar em 10 minutos',
  });
  // The earliest notice must come to lie less than 600,000 ms ahead. The list may change a while
  // after the event, hence the polling.
  await expect
    .poll(async () => ((await readNotices(page))[0]?.time ?? 0) - Date.now())
    .toBeLessThan(10 * 60_000);

  await page.getByRole('button', { name: /^Losartelva/ }).tap();
  await press(page, 'Excluir lembrete');
  await press(page, 'Remover');
  await expect(page.getByText('Você ainda não tem lembretes')).toBeVisible();
  expect(await readNotices(page)).toEqual([]);
});
