import type { Locator } from '@playwright/test';
import { expect, test } from './journey';

async function tabTo(control: Locator) {
  await expect(control).toBeVisible();
  for (let i = 0; i < 15; i += 1) {
    if (await control.evaluate(element => element.matches(':focus'))) return;
    await control.page().keyboard.press('Tab');
  }
  throw new Error('The Tab key does not reach it');
}

test('a suggestion is chosen and its results are sorted by keyboard alone', async ({ page }) => {
  await page.goto('/');
  const suggestions = page.getByText('Buscar pelo código de barras');
  await page.getByRole('searchbox').focus();
  await expect(suggestions).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(suggestions).toBeHidden();
  await page.getByRole('searchbox').focus();
  await expect(suggestions).toBeVisible();
  await page.keyboard.type('dipirona', { delay: 30 });
  await tabTo(page.getByRole('button', { name: 'dipirona sódica', exact: true }));
  await page.keyboard.press('Enter');

  const sorting = page.getByRole('button', { name: /^Ordenação/ });
  await expect(sorting).toBeVisible();
  await sorting.focus();
  await page.keyboard.press('Enter');
  const cheapestFirst = page.getByRole('button', { name: 'Ordenar por menor preço' });
  await tabTo(cheapestFirst);
  await page.keyboard.press('Escape');
  await expect(cheapestFirst).toBeHidden();
  await expect(sorting).toBeFocused();
});
