/*
 * Opens the app at inner addresses, as a link from elsewhere would. Going back must then lead home
 * although no page came before, and a link within the app must open one of the app's own pages.
 */
import { expect, test } from './journey';

test('a product link from outside opens its page with the tab bar beneath', async ({ page }) => {
  await page.goto('/product?sku=101001');
  await expect(page.getByText(/^Dipirona Monoidratada/).first()).toBeVisible();
  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page).toHaveURL(/\/home$/);
});

test("a link inside the app opens the app's page", async ({ page, backend }) => {
  // Set before the page loads, so that the app starts with the quick filters switched on.
  await backend.setRemoteConfig({ enable_linx_quickfilter: true });
  await page.goto('/searchresults?term=dipirona');
  await page.getByText('Relaxantes musculares').tap();
  await expect(page).toHaveURL(/categoryId=\d+$/);
  await expect(page.getByText(/^Ciclobenzaprina/).first()).toBeVisible();
});
