/*
 * Follows the reminders of a treatment from the form to the notices that the phone holds. The
 * browser keeps those in local storage, so the tests read them there and compare times and texts.
 * They poll, because the notices are set some time after the screen has changed. The first test
 * adds, changes and removes a medicine; the second logs out and in again.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, login, press } from './purchase';

/** The notices that the phone holds, as day, time and text. */
const notices = (page: Page) =>
  page.evaluate(() => {
    // Without the entry the list counts as empty, so a phone that never held a notice reads the
    // same as one that was cleared.
    const held = JSON.parse(localStorage.getItem('local-notifications/scheduled') ?? '[]');
    return held.map(({ time, body }: { time: number; body: string }) => {
      const at = new Date(time);
      // Hours and minutes are padded to two digits, so the time is the first five characters:
      // eight o'clock gives "08:00 " and then the body. The day is left out.
      return `${String(at.getHours()).padStart(2, '0')}:${String(at.getMinutes()).padStart(2, '0')} ${body}`;
    }) as string[];
  });
/**
 * The same dose comes back on many days, so the set folds the days together: 08:00 and 20:00 on
 * each of three days give ["08:00", "20:00"].
 */
const times = async (page: Page) =>
  [...new Set((await notices(page)).map(notice => notice.slice(0, 5)))].sort();

/** Turns the wheel of hours on, which begins at midnight. */
async function chooseHour(page: Page, hour: number, confirm: string) {
  // One key press moves the wheel by one hour, so hour 8 takes eight presses from 00 and must read
  // "08". The last check waits for the wheel to close, as it would otherwise lie over the next
  // button.
  const wheel = page.getByRole('listbox', { name: 'Horas' });
  for (let turn = 0; turn < hour; turn += 1) await wheel.press('ArrowDown');
  await expect(wheel.getByRole('option', { selected: true })).toHaveText(String(hour).padStart(2, '0'));
  await press(page, confirm);
  await expect(wheel).toHaveCount(0);
}

test('a customer joins the adherence programme and is reminded of each dose of a medicine', async ({
  page,
  backend,
}) => {
  // Each call spoils the next two answers to ListNotifications, so it has to come right before the
  // press that leads to that request.
  const loseDoses = () => backend.misbehave({ operation: 'ListNotifications', kind: 'lost', times: 2 });
  await beginLoggedIn(page);
  await page.goto('/onboardingwelcome');
  await press(page, 'Começar');
  for (const title of ['Cuidado todos os dias', 'Lembretes na hora certa', 'Cuidar vale pontos']) {
    // Looks for a visible match, since the text of a slide may be in the document while the slide
    // is out of sight.
    await expect(page.getByText(title).filter({ visible: true }).first()).toBeVisible();
    await press(page, 'Continuar');
  }
  await press(page, 'Participar');
  await expect(page.getByText('Você ainda não cadastrou tratamentos.')).toBeVisible();

  await press(page, 'Novo tratamento');
  await page.getByLabel('Busque pelo nome do medicamento').fill('losartana');
  await page.getByText('Losartelva 50 mg 30 comprimidos').tap();
  await page.getByRole('radio', { name: 'Pressão alta' }).tap();
  await press(page, 'Adicionar');
  await press(page, 'Criar lembrete');

  await page.getByRole('radio', { name: 'De tantas em tantas horas' }).tap();
  await page.getByRole('button', { name: 'Intervalo' }).tap();
  await page.getByRole('option', { name: /^2x ao dia/ }).tap();
  await press(page, 'Confirmar');
  await page.getByRole('button', { name: 'Horário 1' }).tap();
  await chooseHour(page, 8, 'Selecionar');
  // Twice a day means twelve hours apart, so choosing 08:00 for the first dose must set the second
  // to 20:00.
  await expect(page.getByRole('button', { name: 'Horário 2: 20:00' })).toBeVisible();
  await press(page, 'Continuar');
  await page.getByRole('radio', { name: 'Todos os dias' }).tap();
  await page.getByRole('radio', { name: /uso contínuo/ }).tap();
  await press(page, 'Salvar lembrete');
  await expect(page.getByText('Lembrete salvo!')).toBeVisible();
  await press(page, 'Entendi');
  // What is left until the next dose depends on when the test runs, so the pattern takes hours or
  // minutes, singular or plural.
  await expect(page.getByText(/^em (uma hora|um minuto|\d+ (horas|minutos))$/)).toBeVisible();
  await expect.poll(() => times(page)).toEqual(['08:00', '20:00']);
  expect(await notices(page)).toContain('08:00 Está na hora de tomar Losartelva 50 mg 30 comprimidos');

  // The notice brings the customer back from anywhere.
  await page.goto('/cart');
  await expect(page.getByRole('heading', { name: /cesta/i }).first()).toBeVisible();
  // Stands in for a press on the notice: the app gets the event while it shows the cart.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('press-notice', { detail: { title: 'Hora do medicamento' } })),
  );
  await page.getByText('Losartelva 50 mg 30 comprimidos').last().tap();

  await press(page, 'Editar lembrete');
  await page.getByRole('button', { name: 'Horário 1: 08:00' }).tap();
  // The wheel opens at 00 even for a time that was 08:00, so seven turns lead to 07 and the second
  // dose moves to 19:00.
  await chooseHour(page, 7, 'Selecionar');
  await press(page, 'Continuar');
  await loseDoses();
  await press(page, 'Salvar lembrete');
  await press(page, 'Entendi');
  // The old times must be gone as well: a leftover 08:00 would make the list longer. This has to
  // hold although answers were lost during the save.
  await expect.poll(() => times(page)).toEqual(['07:00', '19:00']);

  await page.getByText('Losartelva 50 mg 30 comprimidos').last().tap();
  await press(page, 'Remover medicamento');
  await loseDoses();
  await press(page, 'Remover');
  await expect(page.getByText('Você ainda não cadastrou tratamentos.').last()).toBeVisible();
  // Removing the only medicine must clear each of its notices, again in spite of lost answers.
  await expect.poll(() => notices(page)).toEqual([]);
});

test('a log-out silences the doses, and a login brings them back', async ({ page }) => {
  await beginLoggedIn(page, 'benedita@exemplo.com', 'benedita1');
  await page.goto('/homeadherence');
  await expect(page.getByText('Diabetes')).toBeVisible();
  // Proves that there are notices to silence; without it, the empty list after the log-out would
  // say nothing.
  await expect.poll(async () => (await notices(page)).length).toBeGreaterThan(10);

  await page.goto('/');
  await page.getByRole('tab').last().tap();
  await page.getByRole('button', { name: 'Sair' }).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sair' }).tap();
  await expect.poll(() => notices(page)).toEqual([]);
  await login(page, 'benedita@exemplo.com', 'benedita1');
  // The test opens no adherence page after this login, so the login itself must lead to the
  // notices being set again.
  await expect.poll(async () => (await notices(page)).length).toBeGreaterThan(10);
});
