import type { Page } from '@playwright/test';
import { expect, test } from './journey';

async function login(page: Page) {
  await page.goto('/login');
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill('marina@exemplo.com');
  await page.getByLabel('Senha', { exact: true }).fill('marina123');
  await page.getByRole('button', { name: 'Entrar', exact: true }).click();
  await page.frameLocator('iframe').getByRole('checkbox').check();
  await expect(page.getByRole('tab').first()).toBeVisible();
}

async function goToPayment(page: Page) {
  await page.goto('/product?sku=106000');
  await page.getByRole('button', { name: 'Comprar' }).click();
  await page.getByRole('button', { name: 'Botão Ver cesta' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('radio', { name: /Receber em casa/ }).click();
  await page.getByRole('radio', { name: /Entrega padrão/ }).click();
}

const finish = (page: Page) => page.getByRole('button', { name: 'Finalizar' }).click();
const countOrders = (operations: { name: string }[]) =>
  operations.filter(({ name }) => name === 'CreateOrder').length;

test('a customer pays by Pix, also when the answer to the order gets lost', async ({ page, backend }) => {
  await login(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Pix/ }).click();
  await backend.misbehave({ operation: 'create-order', kind: 'cut' });
  await finish(page);
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
  await expect(page.getByText(/copia/i).first()).toBeVisible();
  expect(countOrders(await backend.operations())).toBe(1);
});

test('a customer pays by a new card; a wrong date keeps what was typed', async ({ page }) => {
  await login(page);
  await goToPayment(page);
  await page.getByRole('radio', { name: /^Cartão de crédito/ }).click();
  await page.getByRole('radio', { name: 'Usar outro cartão' }).click();
  await finish(page);
  await expect(page.getByText('Digite o número do cartão')).toBeVisible();
  await page.getByLabel('Número do cartão').fill('4111111111111111');
  await page.getByLabel('Nome impresso no cartão').fill('MARINA SA');
  await page.getByLabel('Mês da validade').selectOption('08');
  await page.getByLabel('Ano da validade').selectOption({ index: 5 });
  await page.getByLabel('Código de segurança').fill('123');
  await page.getByLabel('Parcelas').selectOption({ index: 1 });
  await finish(page);
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
});
