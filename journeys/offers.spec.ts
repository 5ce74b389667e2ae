import { expect, test } from './journey';

test('a guest wants an offer, logs in, finds it activated and pays its price', async ({ page }) => {
  await page.goto('/zivo');
  await page.getByRole('button', { name: 'Entendi' }).click();
  await page.getByRole('button', { name: /^Ativar oferta: Whey/ }).click();

  await page.getByLabel('CPF ou e-mail', { exact: true }).fill('marina@exemplo.com');
  await page.getByLabel('Senha', { exact: true }).fill('marina123');
  await page.getByRole('button', { name: 'Entrar', exact: true }).click();
  await page.frameLocator('iframe').getByRole('checkbox').check();

  await expect(page.getByRole('button', { name: 'Ofertas ativadas: 1' })).toBeVisible();
  await page.getByRole('button', { name: /^Ver produto: Whey/ }).click();
  await page.getByRole('button', { name: 'Comprar' }).first().click();
  await page.getByRole('button', { name: 'Botão Ver cesta' }).click();

  const inCents = async (id: string) => {
    await expect(page.getByTestId(id)).toHaveText(/R\$/);
    return Number((await page.getByTestId(id).innerText()).replace(/\D/g, ''));
  };
  const offered = await inCents('checkout-totalPrice');
  // 35 % less than without the offer.
  expect(offered).toBe(Math.round((await inCents('cart-subTotalPrice')) * 0.65));
});
