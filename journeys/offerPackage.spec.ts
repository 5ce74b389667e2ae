/*
 * Checks offers and coupons with their feature packages switched on. The first journey activates
 * an offer as a guest, then turns the offer flag off and expects the same activation on the other
 * road. The second types coupons at the payment step.
 */
import { expect, passRobotCheck, test } from './journey';
import { beginLoggedIn, goToPayment, press } from './purchase';

test.beforeEach(({ backend }) =>
  backend.setRemoteConfig({ enable_micro_offer: true, enable_micro_coupon: true }),
);

test('a guest wants an offer, logs in and finds it activated, on both roads', async ({ page, backend }) => {
  await page.goto('/zivo');
  await page.getByRole('button', { name: /^Ativar: Whey/ }).tap();
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill('marina@exemplo.com');
  await page.getByLabel('Senha', { exact: true }).fill('marina123');
  await press(page, 'Entrar');
  await passRobotCheck(page);

  await page.getByRole('button', { name: 'Ofertas ativas: 1' }).tap();
  await page.getByRole('button', { name: /^Ver produto: Whey/ }).tap();
  await expect(page.getByRole('button', { name: 'Comprar' }).first()).toBeVisible();

  // Only the road changes: the login and the activation have to outlast the fresh load. The count
  // is worded "ativas" on one road and "ativadas" on the other.
  await backend.setRemoteConfig({ enable_micro_offer: false });
  await page.goto('/zivo');
  await page.getByRole('button', { name: 'Entendi' }).tap();
  await expect(page.getByRole('button', { name: 'Ofertas ativadas: 1' })).toBeVisible();
});

test('a coupon is typed at the checkout, and counts there', async ({ page }) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  await press(page, 'Adicionar cupom');
  const add = async (code: string) => {
    await page.getByLabel('Adicione um cupom de desconto').fill(code);
    await press(page, 'Adicionar');
  };
  // The refused code goes first; fill replaces it, so the field needs no clearing in between.
  await add('NADA');
  await expect(page.getByText('Cupom inválido, digite novamente.')).toBeVisible();
  await add('BEMVINDO10');
  await expect(page.getByText('Cupom BEMVINDO10')).toBeVisible();
});
