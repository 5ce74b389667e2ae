import { expect, test } from './journey';

test('the app opens on its first screen', async ({ page, brand }) => {
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page).toHaveTitle(new RegExp(brand, 'i'));
  await expect(page.getByText('Medicamentos', { exact: true })).toBeVisible();
});

test('showcases are drawn as the customer comes near', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Medicamentos', { exact: true })).toBeVisible();
  const last = page.getByRole('heading', { name: 'Carinho com o bebê' });
  await expect(last).toHaveCount(0);
  await page.mouse.move(195, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(last).toHaveCount(1, { timeout: 100 });
  }).toPass();
  await last.scrollIntoViewIfNeeded();
  await expect(last).toBeInViewport();
});

test('the app starts with its back end down and recovers', async ({ page, backend }) => {
  // The page itself comes from the phone; only what it asks for gets lost.
  await page.route(/graphql|remote-|events/, route => route.abort());
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(5);
  const again = page.getByRole('button', { name: 'Tentar novamente' }).first();
  await expect(again).toBeVisible();

  await page.unroute(/graphql|remote-|events/);
  await again.tap();
  await expect(page.getByText('Medicamentos', { exact: true })).toBeVisible();
  expect((await backend.operations()).length).toBeGreaterThan(0);
});

test('a forced update covers the app the moment that its document changes', async ({ page, backend }) => {
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await backend.setDocument('app-update/staging', { minVersion: '99.0.0', latestVersion: '99.0.0' });
  await expect(page.getByRole('button', { name: /atualizar/i })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: /atualizar/i })).toBeVisible();
});
