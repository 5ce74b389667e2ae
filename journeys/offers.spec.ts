/*
 * Buys with an activated offer, starting as a guest. The wish for the offer comes before the login
 * and has to survive it, then the total in the basket is compared with the subtotal, and last a
 * coupon is added at the checkout.
 */
import { expect, passRobotCheck, test } from './journey';
import { press } from './purchase';

test('a guest wants an offer, logs in and buys at its price, with a coupon on top', async ({ page }) => {
  await page.goto('/zivo');
  await page.getByRole('button', { name: 'Entendi' }).tap();
  await page.getByRole('button', { name: /^Ativar oferta: Whey/ }).tap();

  await page.getByLabel('CPF ou e-mail', { exact: true }).fill('marina@exemplo.com');
  await page.getByLabel('Senha', { exact: true }).fill('marina123');
  await page.getByRole('button', { name: 'Entrar', exact: true }).tap();
  await passRobotCheck(page);

  await expect(page.getByRole('button', { name: 'Ofertas ativadas: 1' })).toBeVisible();
  await page.getByRole('button', { name: /^Ver produto: Whey/ }).tap();
  await page.getByRole('button', { name: 'Comprar' }).first().tap();
  await page.getByRole('button', { name: 'Botão Ver cesta' }).tap();

  // Waits for a price to be drawn, then keeps its digits alone: "R$ 12,34" becomes 1234.
  const inCents = async (id: string) => {
    await expect(page.getByTestId(id)).toHaveText(/R\$/);
    return Number((await page.getByTestId(id).innerText()).replace(/\D/g, ''));
  };
  // 35 % less than without the offer, also while the region's prices come in.
  await expect(async () => {
    // Both prices are read anew on each attempt, since one may change between the two reads. A
    // subtotal of 1000 has to go with a total of 650.
    const subtotal = await inCents('cart-subTotalPrice');
    expect(await inCents('checkout-totalPrice')).toBe(Math.round(subtotal * 0.65));
  }).toPass();

  await press(page, 'Continuar');
  await page.getByRole('radio', { name: /^Receber em casa/ }).tap();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).tap();
  await press(page, 'Adicionar cupom');
  await page.getByLabel('Digite o código').fill('BEMVINDO10');
  await press(page, 'Adicionar');
  await expect(page.getByText('Cupom BEMVINDO10')).toBeVisible();
});
