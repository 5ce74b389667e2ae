/*
 * Orders by Pix, opens the waiting order from the list and cancels it with a reason. The
 * cancellation must show both on its own page and in the list; the backend's record is read last,
 * once the page has confirmed it.
 */
import { expect, test } from './journey';
import { beginLoggedIn, goToPayment, press } from './purchase';

test('a customer follows an order, asks about it and cancels it', async ({ page, backend }) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  await press(page, 'Finalizar');
  await press(page, 'Ver meus pedidos');

  await page.getByText('Aguardando').first().tap();
  await expect(page.getByText('Copiar código')).toBeVisible();
  await press(page, 'Cancelar pedido');
  await page.getByRole('radio', { name: 'Comprei por engano' }).tap();
  await press(page, 'Continuar');
  await press(page, 'Confirmar cancelamento');
  await expect(page.getByText('Pedido cancelado!')).toBeVisible();
  await press(page, 'Voltar aos pedidos');
  await expect(page.getByText('Pedido cancelado').first()).toBeVisible();
  // Exactly one request: a repeated one would fail here even if the screens looked the same.
  const sent = (await backend.operations()).filter(({ name }) => name === 'CancelOrder');
  expect(sent).toHaveLength(1);
});
