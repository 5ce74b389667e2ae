/*
 * Searches by text and by voice, and comes back from a product to the place left behind. The page
 * is scrolled with the wheel until a condition holds, which may be read from the page or from the
 * backend's record of searches. Failed and empty searches have to offer a way on. The voice
 * journey brings its own speech recogniser into the page.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';

const results = (page: Page, count = /^\d+ resultados$/) => page.getByText(count);
/**
 * Gives the page number of the latest search, or undefined before the first one.
 */
const pageAsked = (operations: { name: string; variables: object }[]) =>
  operations
    .filter(({ name }) => name === 'Search')
    .map(({ variables }) => variables as { searchInput: { pagination: { page: number } } })
    .at(-1)?.searchInput.pagination.page;

/** Scrolls as a finger would, until the condition holds. */
async function scrollUntil(page: Page, isThere: () => Promise<boolean>) {
  // The wheel scrolls what lies under the pointer, so that is put over the results first.
  await page.mouse.move(195, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    expect(await isThere()).toBe(true);
  }).toPass();
}

/** The product card nearest to the middle of the screen, by its name and its place. */
async function cardInView(cards: Locator) {
  for (const card of await cards.all()) {
    const box = await card.boundingBox();
    // Takes the first card whose top lies between 200 and 600 px; one that isn't drawn has no box
    // and is passed over. The place is rounded, 431.6 to 432, so that fractions don't spoil a
    // comparison.
    if (box && box.y > 200 && box.y < 600)
      return { card, name: await card.innerText(), y: Math.round(box.y) };
  }
  throw new Error('No product in view');
}

test('a customer comes back from a product to the third page of filtered results', async ({
  page,
  backend,
}) => {
  const sortedByPrice = page.getByRole('button', { name: /^Ordenação por Menor preço/ });
  const field = page.getByRole('searchbox');
  await page.goto('/');
  await field.tap();
  await field.pressSequentially('comprim', { delay: 30 });
  await expect(page.getByText(/^R\$/).first()).toBeVisible();
  await field.fill('comprimidos');
  await field.press('Enter');
  await expect(results(page)).toBeVisible();

  await page.getByRole('button', { name: 'Filtrar' }).tap();
  await page.getByRole('button', { name: 'Vendido por' }).tap();
  await page.getByRole('checkbox', { name: 'Nossas lojas' }).tap();
  await expect(page.getByText('Limpar filtros')).toBeVisible();
  await page.getByRole('button', { name: 'Ver resultados' }).tap();
  await page.getByRole('button', { name: /^Ordenação/ }).tap();
  await page.getByRole('radio', { name: 'Ordenar por menor preço' }).tap();
  await expect(sortedByPrice).toBeVisible();
  const total = (await results(page).innerText()).trim();

  // Pages count from 0 here, so 2 is the third; before any search the missing number counts as 0.
  await scrollUntil(page, async () => (pageAsked(await backend.operations()) ?? 0) >= 2);
  // Lets the scrolling settle, as the card's place is measured next.
  await page.waitForTimeout(500);
  const names = page.getByTestId('product-productName');
  const { card, name, y } = await cardInView(names);
  await card.tap();
  await expect(results(page)).toBeHidden();
  await expect(page.getByText(name).filter({ visible: true }).first()).toBeVisible();

  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect(results(page)).toHaveText(total);
  await expect(page.getByRole('button', { name: 'Filtrar, 1 em uso' })).toBeVisible();
  await expect(sortedByPrice).toBeVisible();
  const again = await cardInView(names);
  // The same product must stand at the same height, which takes both the loaded pages and the
  // scroll position.
  expect([again.name, again.y]).toEqual([name, y]);

  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('what goes wrong with a search says so and offers the way on', async ({ page, backend }) => {
  const field = page.getByRole('searchbox');
  const retry = page.getByRole('button', { name: 'Tentar novamente' });
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await backend.misbehave({ operation: 'search', kind: 'error' });
  await field.fill('vitamina');
  await field.press('Enter');
  await retry.tap();
  await expect(results(page)).toBeVisible();

  // Enough failures for whatever the scrolling asks for. The reset has to come before the retry,
  // or that would fail too.
  await backend.misbehave({ operation: 'search', kind: 'error', times: 100 });
  await scrollUntil(page, () => retry.isVisible());
  await backend.reset();
  await retry.tap();
  await expect(retry).toBeHidden();

  await field.fill('xyzxyz');
  await field.press('Enter');
  await page.getByRole('button', { name: 'Fazer nova busca' }).tap();
  await expect(field).toBeFocused();
});

test('a customer says what they look for', async ({ page }) => {
  // There is no microphone here, nor anybody who speaks.
  await page.addInitScript(() => {
    const microphone = { kind: 'audioinput' } as MediaDeviceInfo;
    navigator.mediaDevices.enumerateDevices = async () => [microphone];
    // An empty stream is enough, as the recogniser below doesn't listen to it.
    navigator.mediaDevices.getUserMedia = async () => new MediaStream();
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
    class Recogniser extends EventTarget {
      start() {
        // Shaped like the results of the Web Speech API: a list of results, each a list of guesses
        // with a transcript.
        const results = [[{ transcript: 'dipirona' }]];
        // The half second gives the invitation to speak time to be seen before the answer replaces
        // it.
        setTimeout(() => this.dispatchEvent(Object.assign(new Event('result'), { results })), 500);
      }
      stop() {}
      abort() {}
    }
    // Init scripts run before the page's own, so this class is in place when the app looks for
    // speech recognition.
    Object.assign(window, { SpeechRecognition: Recogniser });
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Buscar por voz' }).tap();
  await expect(page.getByText('Diga o nome ou marca do item')).toBeVisible();
  await expect(page.getByText('dipirona', { exact: true })).toBeVisible();
  await expect(results(page)).toBeVisible();
  await expect(page.getByRole('searchbox').last()).toHaveValue('dipirona');
});
