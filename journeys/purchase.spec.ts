/*
 * Pays for orders by Pix, boleto and card, and disturbs the way there with lost or late answers,
 * refused card data, changed prices and hasty taps. Except for the customer without an address,
 * the journeys let goToPayment fill the cart and choose the delivery. The outcome is read from the
 * page and, where an order might be sent twice or by mistake, also from the backend's record of
 * operations.
 */
import { expect, test } from './journey';
import { beginLoggedIn, goToPayment, press, tapTwice } from './purchase';

test('a customer pays by Pix, also when the answer to the order gets lost', async ({ page, backend }) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  // With the answer lost, the page has to find out by itself what became of the order.
  await backend.misbehave({ operation: 'create-order', kind: 'cut' });
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
  await expect(page.getByText(/copia/i).first()).toBeVisible();
});

test('an order left in doubt is told when the app starts again, and the next purchase is its own', async ({
  page,
  backend,
}) => {
  // The record calls the operation CreateOrder, whereas misbehave takes create-order.
  const countOrders = async () =>
    (await backend.operations()).filter(({ name }) => name === 'CreateOrder').length;
  await beginLoggedIn(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  // Twenty seconds leave time to go away while the order is still unanswered.
  await backend.misbehave({ operation: 'create-order', kind: 'late', delay: 20_000 });
  await press(page, 'Finalizar');
  // Leaving before the request is on record could mean that no order was ever sent.
  await expect.poll(countOrders).toBe(1);
  await page.goto('/');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Copiar código' })).toBeVisible();

  await goToPayment(page);
  await page.getByRole('radio', { name: /^Boleto/ }).tap();
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
  // The copy button belongs to the Pix order. Its absence shows that the message is about the
  // boleto and not the earlier purchase told again.
  await expect(page.getByRole('button', { name: 'Copiar código' })).toBeHidden();
  // One for each purchase: the restart didn't send the first again, and the second wasn't taken
  // for it.
  expect(await countOrders()).toBe(2);
});

test('a customer pays by a new card; a wrong date keeps what was typed', async ({ page }) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Cartão de crédito/ }).tap();
  await page.getByRole('button', { name: 'Usar outro cartão' }).tap();
  // The button says what is missing, though it can't finish yet.
  await page.getByRole('button', { name: 'Finalizar' }).tap({ force: true });
  await expect(page.getByText('Digite o número do cartão')).toBeVisible();
  await page.getByLabel('Número do cartão').fill('4111111111110002');
  await page.getByLabel('Nome impresso no cartão').fill('MARINA SA');
  await page.getByLabel('Mês da validade').selectOption('08');
  // Chosen by position, so that no year is written here that would pass.
  await page.getByLabel('Ano da validade').selectOption({ index: 5 });
  await page.getByLabel('Código de segurança').fill('123');
  await page.getByLabel('Parcelas').selectOption({ index: 1 });
  await press(page, 'Finalizar');
  // The reason stays with the card until another one pays.
  await expect(page.getByRole('alert').getByText(/^Revise os dados do cartão/)).toHaveCount(1);

  // Number and code alone are typed again; the name, the date and the instalments have to be there
  // still from the first attempt.
  await page.getByLabel('Número do cartão').fill('4111111111111111');
  await page.getByLabel('Código de segurança').fill('123');
  // Faster than a customer could be, it would count as a double tap.
  await page.waitForTimeout(1000);
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
});

test('a price that changes before the order keeps what was typed, but for the security code', async ({
  page,
  backend,
}) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Cartão de crédito/ }).tap();
  await page.getByRole('button', { name: 'Usar outro cartão' }).tap();
  await page.getByLabel('Número do cartão').fill('4111111111111111');
  await page.getByLabel('Nome impresso no cartão').fill('MARINA SA');
  await page.getByLabel('Mês da validade').selectOption('08');
  await page.getByLabel('Ano da validade').selectOption({ index: 5 });
  await page.getByLabel('Código de segurança').fill('123');
  await page.getByLabel('Parcelas').selectOption({ index: 1 });
  // This is the product goToPayment puts in the cart. Its price moves after the form is filled, so
  // the order meets a price the customer hasn't seen.
  await backend.changeSettings({ newPrices: { 106000: 88.8 } });
  await press(page, 'Finalizar');
  await expect(
    page
      .getByText(/preço de um produto mudou/)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
  await expect(page.getByLabel('Número do cartão')).toHaveValue(/1111$/);
  await expect(page.getByLabel('Parcelas')).not.toHaveValue('');
  await expect(page.getByLabel('Código de segurança')).toHaveValue('');

  await page.getByLabel('Código de segurança').fill('123');
  // Faster than a customer could be, it would count as a double tap.
  await page.waitForTimeout(1000);
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
});

test("a double tap on a delivery doesn't place the order", async ({ page, backend }) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  const atHome = page.getByRole('radio', { name: /^Receber em casa/ });
  const scheduled = page.getByRole('radio', { name: /^Entrega agendada/ });
  await atHome.tap();
  await scheduled.tap();
  await page.getByLabel('Data', { exact: true }).selectOption({ index: 1 });
  await page.getByLabel('Horário', { exact: true }).selectOption({ index: 1 });
  // Now the order lacks nothing, so a stray tap on "Finalizar" would really send it.
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  // Goes back to the other delivery, so that picking the scheduled one again completes the
  // checkout under the second tap.
  await atHome.tap();
  // "Finalizar" then lies under the finger.
  await tapTwice(scheduled);
  // As long as it takes to order.
  await page.waitForTimeout(1000);
  // A button that can't be pressed would also leave no order, so it has to be enabled for the next
  // check to mean something.
  await expect(page.getByRole('button', { name: 'Finalizar' })).toBeEnabled();
  expect((await backend.operations()).map(({ name }) => name)).not.toContain('CreateOrder');
});

test('an older message leaves why an order was not sent in sight', async ({ page, backend }) => {
  await beginLoggedIn(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  await press(page, 'Adicionar cupom');
  await page.getByPlaceholder('Digite o código').fill('BEMVINDO10');
  await press(page, 'Adicionar');
  // The failed removal leaves an error message on the page, the older one that mustn't cover what
  // follows.
  await backend.misbehave({ operation: 'remove-cart-coupon', kind: 'error' });
  await press(page, 'Remover Cupom BEMVINDO10');
  await expect(page.getByRole('alert').getByText('Algo deu errado')).toBeVisible();
  // The changed price now holds the order back with a second message. The trial tap below presses
  // nothing, but fails if another element would catch the finger.
  await backend.changeSettings({ newPrices: { 106000: 88.8 } });
  await press(page, 'Finalizar');
  // Nothing lies over it.
  await page
    .getByText(/preço de um produto mudou/)
    .first()
    .tap({ trial: true });
});

test('a customer without an address adds the first one on the way, and buys', async ({ page }) => {
  // goToPayment can't serve here: it goes straight from the basket to the delivery, and this
  // account has to enter an address in between.
  await beginLoggedIn(page, 'lia@exemplo.com', 'lia12345');
  await page.goto('/product?sku=106000');
  await press(page, 'Comprar');
  await press(page, 'Botão Ver cesta');
  await press(page, 'Continuar');
  await press(page, 'Cadastrar endereço');
  await page.getByLabel('CEP', { exact: true }).fill('04101000');
  await press(page, 'Continuar');
  await page.getByLabel('Nome do endereço').fill('Casa');
  await page.getByLabel('Número', { exact: true }).fill('20');
  await page.getByLabel('Telefone para contato').fill('11987654321');
  await press(page, 'Salvar endereço');
  await page.getByRole('radio', { name: /^Receber em casa/ }).tap();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).tap();
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
});
