/*
 * Takes orders through the checkout when a store hands them over, wholly, in part or until the
 * customer thinks better of it. The helpers fill the basket and lead up to the choice of a store;
 * each journey then goes its own way through the deliveries. One ends at the payment heading, the
 * other two place the order.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, press } from './purchase';

// The place is fixed and the permission already given, so no prompt of the browser gets in the way
// of choosing a store.
test.use({ geolocation: { latitude: -23.5614, longitude: -46.6559 }, permissions: ['geolocation'] });

/**
 * Adds the products one by one and goes on to the checkout. The basket button is awaited before
 * the next page is opened, as leaving sooner could cut off the adding.
 */
async function buy(page: Page, skus: number[]) {
  for (const sku of skus) {
    await page.goto(`/product?sku=${sku}`);
    await press(page, 'Comprar');
    await expect(page.getByRole('button', { name: 'Botão Ver cesta' })).toBeVisible();
  }
  await press(page, 'Botão Ver cesta');
  await press(page, 'Continuar');
}

/**
 * Expects a customer who already has an address, since it starts from the button that changes it.
 */
async function deliverToNewAddress(page: Page) {
  await press(page, 'Alterar ou editar endereço');
  await press(page, 'Adicionar endereço');
  await page.getByLabel('CEP', { exact: true }).fill('04101000');
  await press(page, 'Continuar');
  await page.getByLabel('Nome do endereço').fill('Trabalho');
  await page.getByLabel('Número', { exact: true }).fill('200');
  await page.getByLabel('Telefone para contato').fill('11987654321');
  await press(page, 'Salvar endereço');
  await expect(page.getByRole('heading', { name: 'Trabalho' })).toBeVisible();
}

/** As far as the checkout, with a store that has everything. */
async function buyFromStore(page: Page) {
  await beginLoggedIn(page);
  await buy(page, [106000]);
  await page.getByRole('radio', { name: /^Retirar na loja/ }).tap();
  await page
    .getByRole('radio', { name: /Aberta|Fechada/ })
    .first()
    .tap();
  await press(page, 'Escolher esta loja');
}

test('a customer fetches one part from a store that lacks something, and gets the other at a new address', async ({
  page,
  backend,
}) => {
  await backend.setRemoteConfig({ enable_farmacias_estoque_parcial_feature: true });
  await beginLoggedIn(page);
  await buy(page, [101001, 101011, 311020]);
  await deliverToNewAddress(page);

  await page.getByRole('radio', { name: /Retirar na loja/ }).tap();
  await page.getByRole('radio', { name: /^Boa Vista (Aberta|Fechada)/ }).tap();
  await expect(page.getByText('Vai sair da sua cesta')).toBeVisible();
  await press(page, 'Aceitar e continuar');
  await press(page, 'Continuar');
  await expect(page.getByText('Quem vai retirar: Marina')).toBeVisible();
  await expect(page.getByText('Entrega 2 de 2')).toBeVisible();
  await expect(page.getByText('500 mg 10 comprimidos')).toBeHidden();

  // The quotes for the changed cart are there.
  await expect(page.getByText('Receba em até 3 horas')).toBeVisible();
  // Set only now, so that the failure meets the request for the new choice and isn't spent on the
  // quotes awaited above. The first answer is to fail, the retry to come 3 seconds late.
  await backend.misbehave({ operation: 'list-shipping', kind: 'error' });
  await backend.misbehave({ operation: 'list-shipping', kind: 'late', delay: 3000 });
  // Both parts offer delivery at home; the last one belongs to the second part.
  await page
    .getByRole('radio', { name: /Receber em casa/ })
    .last()
    .tap();
  await page.getByText('Tentar novamente').tap();
  await page.getByRole('radio', { name: /Entrega padrão/ }).tap();

  // One part goes home while the other stays with the store: choosing for the second must not undo
  // the first.
  await expect(page.getByRole('radio', { name: /^Receber em casa, Entrega padrão/ })).toBeChecked();
  await expect(page.getByRole('radio', { name: /^Retirar na loja/ })).toBeChecked();
  await expect(page.getByRole('heading', { name: 'Pagamento' })).toBeVisible();
});

test('somebody else fetches an order from a store that has everything', async ({ page }) => {
  await buyFromStore(page);
  await page.getByRole('radio', { name: 'Outra pessoa vai retirar' }).tap();
  // The checkout leads on by itself, but not those who type.
  await page.getByLabel('Nome completo').pressSequentially('Caetano Rocha', { delay: 100 });
  // Thirteen characters at 100 ms take more than a second, long enough for a page that moves on to
  // carry the focus off and lose letters.
  await expect(page.getByLabel('Nome completo')).toHaveValue('Caetano Rocha');
  await page.getByLabel('CPF', { exact: true }).fill('27182818205');
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
  await expect(page.getByText('Retire na loja')).toBeVisible();
});

test('who has chosen a store and then their home gets the order at home', async ({ page, backend }) => {
  await buyFromStore(page);
  await expect(page.getByRole('radio', { name: /^Retirar na loja/ })).toBeChecked();
  await page.getByRole('radio', { name: /^Receber em casa/ }).tap();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).tap();
  await page.getByRole('radio', { name: /^Pix/ }).tap();
  await expect(page.getByRole('radio', { name: /^Receber em casa/ })).toBeChecked();
  await press(page, 'Finalizar');
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
  const sent = (await backend.operations()).find(({ name }) => name === 'CreateOrder');
  // The arrays must match in length too, so a store choice left over beside the home delivery
  // would fail. The id may be any string.
  expect(sent?.variables).toMatchObject({
    order: { deliveryTypes: ['receba_em_casa'], shippings: [{ id: expect.any(String) }] },
  });
});
