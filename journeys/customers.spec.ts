/*
 * Checks that two customers who share a phone keep separate carts, also when one logs in over the
 * other. The helpers navigate by address, so the app is loaded anew between steps and what is seen
 * cannot come from the memory of the previous page. Marina's product has to be absent while Lia
 * shops, and has to be back once Marina logs in again.
 */
import type { Page } from '@playwright/test';
import { expect, passRobotCheck, test } from './journey';

const marina = { email: 'marina@exemplo.com', password: 'marina123', name: 'Marina Teles' };
const lia = { email: 'lia@exemplo.com', password: 'lia12345', name: 'Lia Andrade' };

const openMoreTab = async (page: Page) => {
  await page.goto('/moremenu');
  await expect(page.getByRole('tab', { name: 'Mais' })).toBeVisible();
};

async function logIn(page: Page, { email, password, name }: typeof marina) {
  await page.getByLabel('CPF ou e-mail').fill(email);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Entrar', exact: true }).tap();
  await passRobotCheck(page);
  // Leaving the page before the form has gone could break off the login while it is still under
  // way.
  await expect(page.getByLabel('CPF ou e-mail')).toBeHidden();
  await openMoreTab(page);
  await expect(page.getByText(name)).toBeVisible();
}

async function buy(page: Page, sku: string) {
  await page.goto(`/product?sku=${sku}`);
  await page.getByRole('button', { name: 'Comprar' }).first().tap();
  await page.getByRole('button', { name: 'Botão Ver cesta' }).tap();
}

/**
 * The same name can stand in the document more than once, also on pages that are not in view, so
 * the hidden matches are dropped before the first is taken.
 */
const inCart = (page: Page, name: RegExp) => page.getByText(name).filter({ visible: true }).first();

test('two customers, one phone, a cart each', async ({ page }) => {
  await page.goto('/login');
  await logIn(page, marina);
  await buy(page, '101001');
  await expect(inCart(page, /Dipirona/)).toBeVisible();

  // Lia takes the phone and logs in, without anybody having logged out.
  await page.goto('/login');
  await logIn(page, lia);
  await page.goto('/cart');
  await expect(page.getByText('Sua cesta está vazia')).toBeVisible();
  await buy(page, '103010');
  // This comes after Lia's purchase, so it also shows that adding to her cart did not bring
  // Marina's product along.
  await expect(inCart(page, /Dipirona/)).toBeHidden();

  await openMoreTab(page);
  await page.getByRole('button', { name: 'Sair' }).tap();
  // The button in the page has the same name as the one that confirms, hence the search within the
  // dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sair' }).tap();
  await page.getByRole('button', { name: 'Entrar ou criar conta' }).tap();
  await logIn(page, marina);
  await page.goto('/cart');
  await expect(inCart(page, /Dipirona/)).toBeVisible();
});
