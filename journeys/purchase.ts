import type { Page } from '@playwright/test';
import { expect } from './journey';

/** The page beneath may have a button of the same name. */
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

export async function login(page: Page, username = 'marina@exemplo.com', password = 'marina123') {
  await page.goto('/login');
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill(username);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await press(page, 'Entrar');
  await page.frameLocator('iframe').getByRole('checkbox').check();
  await expect(page.getByRole('tab').first()).toBeVisible();
}

/** Leads a customer who is logged in to a cart's payment, delivered at home. */
export async function goToPayment(page: Page) {
  await page.goto('/product?sku=106000');
  await press(page, 'Comprar');
  await press(page, 'Botão Ver cesta');
  await press(page, 'Continuar');
  await page.getByRole('radio', { name: /^Receber em casa/ }).click();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).click();
}
