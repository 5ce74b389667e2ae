/*
 * Follows a story to its search results and a banner to its campaign, going back after each. The
 * second half measures how high a title stands before leaving and compares it after the return, so
 * a lost scroll position fails the test.
 */
import { expect, test } from './journey';

test('a customer follows a story to its products, opens a campaign and comes back to the same place', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Vitamora' }).tap();
  await expect(page.getByRole('button', { name: 'Fechar' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Ver produtos' }).last().tap();
  await expect(page).toHaveURL(/term=Vitamora/);
  await expect(page.getByRole('link', { name: /Vitamora/ }).first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab').first()).toBeVisible();

  const title = page.getByText('Monte seu combo');
  const findPlace = async () => (await title.boundingBox())?.y ?? 0;
  const atFirst = await findPlace();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 120);
  // The page scrolls some time after the wheel turns, so the place is polled: a title at 600 has
  // to rise above 500 before it is noted.
  await expect.poll(findPlace).toBeLessThan(atFirst - 100);
  const place = await findPlace();
  await page.getByLabel('Destaques').getByRole('button', { name: 'Publicidade' }).first().tap();
  await expect(page.getByText('Mais procurados')).toBeVisible();
  await page.goBack();
  await expect(title).toBeVisible();
  // With 0 digits the two places may differ by less than half a pixel.
  expect(await findPlace()).toBeCloseTo(place, 0);
});
