import { expect, test } from './journey';
import { beginLoggedIn, press } from './purchase';

test('a customer subscribes a product with an order, changes the subscription and cancels it', async ({
  page,
  backend,
}) => {
  await beginLoggedIn(page);
  await page.goto('/product?sku=101003');
  await press(page, 'Assinar e economizar');
  await press(page, 'Escolher entrega');
  await page.getByRole('radio', { name: '2ª Semana' }).tap();
  await press(page, 'Confirmar assinatura');
  await press(page, 'Botão Ver cesta');
  await expect(page.getByText('2ª semana do mês').last()).toBeVisible();

  await press(page, 'Continuar');
  await page.getByRole('radio', { name: /^Receber em casa/ }).tap();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).tap();
  await page.getByRole('radio', { name: /^Cartão de crédito/ }).tap();
  await page.getByLabel('Código de segurança').fill('123');
  await page.getByLabel('Parcelas').selectOption({ index: 1 });
  await press(page, 'Finalizar');
  await expect(page.getByText('Sua assinatura está ativa.').last()).toBeVisible();

  // While an order is on its way its subscription stays as it is.
  await backend.changeSettings({ orderStepTime: 1 });
  await page.goto('/mysubcription');
  await page.getByText('Assinatura 8').tap();
  await page.getByRole('button', { name: /^Frequência da entrega/ }).tap();
  await page.getByRole('radio', { name: '90 Dias' }).tap();
  await press(page, 'Salvar alterações');
  await expect(page.getByText('Você alterou a frequência de entrega').last()).toBeVisible();

  await press(page, 'Editar produtos');
  await page.getByRole('button', { name: /^Aumentar Dipirona/ }).tap();
  await press(page, 'Salvar alterações');
  await expect(page.getByText('Assinatura alterada com sucesso').last()).toBeVisible();

  await page.getByRole('button', { name: /^Preciso de ajuda/ }).tap();
  await press(page, 'Cancelar sua assinatura');
  await page.getByRole('radio', { name: 'Boa' }).tap();
  await press(page, 'Cancelar assinatura');
  await expect(page.getByText('Sua assinatura foi cancelada com sucesso').last()).toBeVisible();
  await expect(page.getByText('Assinatura 8')).toHaveCount(0);
});

test('a subscription brings what was ordered last, though the back end could not be told at once', async ({
  page,
  backend,
}) => {
  await beginLoggedIn(page);
  await page.goto('/product?sku=101003');
  await press(page, 'Assinar e economizar');
  await press(page, 'Escolher entrega');
  await press(page, 'Confirmar assinatura');
  await press(page, 'Botão Ver cesta');
  await expect(page.getByText('R$ 4,85').first()).toBeVisible();

  await backend.misbehave({ operation: 'save-subscription-cart', kind: 'error' });
  await page.getByRole('combobox').first().tap();
  await page.getByText('3 unidades', { exact: true }).tap();
  await expect(page.getByText('R$ 14,55').first()).toBeVisible();
  await press(page, 'Continuar');
  await page.getByRole('radio', { name: /^Receber em casa/ }).tap();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).tap();
  await page.getByRole('radio', { name: /^Cartão de crédito/ }).tap();
  await page.getByLabel('Código de segurança').fill('123');
  await page.getByLabel('Parcelas').selectOption({ index: 1 });
  await press(page, 'Finalizar');
  await expect(page.getByText('Sua assinatura está ativa.').last()).toBeVisible();

  await page.goto('/mysubcription');
  await page.getByText('Assinatura 8').tap();
  await expect(page.getByText('3 unidades')).toBeVisible();
  await expect(page.getByText('R$ 14,55')).toBeVisible();
});
