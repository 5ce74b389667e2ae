import { expect, test } from './journey';

test.use({ geolocation: { latitude: -23.5614, longitude: -46.6559 }, permissions: ['geolocation'] });

test('a customer finds a store near them by its pin, and comes back to the same list', async ({ page }) => {
  await page.goto('/stores');
  await expect(page.getByText('Centro', { exact: true }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Ver lojas no mapa' }).tap();
  // The nearest store is chosen once the list has given way to the map. Then this button comes.
  const toList = page.getByRole('button', { name: 'Ver lojas em lista' });
  await expect(toList).toBeVisible();

  const pin = page.getByRole('button', { name: 'Centro', exact: true }).first();
  const detail = page.getByText('Detalhe da loja');
  // The stores may come anew with the customer's position, which chooses the nearest one again.
  await expect(async () => {
    // Another pin may lie over it.
    await pin.press('Enter');
    await expect(pin).toHaveAttribute('aria-pressed', 'true', { timeout: 3000 });
    await page.getByText('Rua São João, 1142').tap();
    await expect(detail).toBeVisible();
  }).toPass();
  await expect(page.getByText('Aberta', { exact: true }).last()).toBeVisible();
  await page.getByRole('button', { name: 'Voltar' }).last().tap();
  await expect(pin).toHaveAttribute('aria-pressed', 'true');
  // The last card is far from the first ones, which a list draws at once.
  await page.getByRole('button', { name: 'Boa Vista 3', exact: true }).press('Enter');
  await expect(page.getByText('Boa Vista 3', { exact: true })).toBeInViewport();
  await toList.tap();
  await expect(page.getByText('Rua São João, 1142')).toBeVisible();
});

test("a customer turns the pages of a store's flyer", async ({ page }) => {
  await page.goto('/stores');
  await page.getByRole('button', { name: 'Folheto' }).nth(1).tap();
  await expect(page.getByText(/^1 de \d$/)).toBeVisible();
  await expect(page.getByRole('img', { name: /Ofertas da semana/ })).toBeVisible();
  await page.getByRole('button', { name: 'Próxima página' }).tap();
  await expect(page.getByText(/^2 de \d$/)).toBeVisible();
});

test('a customer without a position finds stores by their postal code', async ({ page, context }) => {
  await context.clearPermissions();
  await page.goto('/stores');
  await expect(page.getByText('Não encontramos sua localização')).toBeVisible();
  await page.getByRole('searchbox').fill('20040-002');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Rota' }).first()).toBeVisible();
});
