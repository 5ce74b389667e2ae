import type { BrowserContext, Locator, Page } from '@playwright/test';
import { expect, passRobotCheck } from './journey';

/** The page beneath may have a button of the same name. */
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().tap();

/** As with a finger that isn't steady. */
export async function tapTwice(button: Locator) {
  // What rises would be missed.
  await button.tap({ trial: true });
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const { touchscreen } = button.page();
  await touchscreen.tap(x + width / 2, y + height / 2);
  await button.page().waitForTimeout(400);
  await touchscreen.tap(x + width / 2, y + height / 2);
}

const MARINA = 'marina@exemplo.com';

export async function fillLogin(page: Page, username = MARINA, password = 'marina123') {
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill(username);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await press(page, 'Entrar');
  await passRobotCheck(page);
}

export async function login(page: Page, username?: string, password?: string) {
  await page.goto('/login');
  await fillLogin(page, username, password);
  await expect(page.getByRole('tab').first()).toBeVisible();
}

const sessions = new Map<string, Awaited<ReturnType<BrowserContext['storageState']>>>();

/** Begins with a phone whose customer is logged in: the first time by the form, later with what it left behind. */
export async function beginLoggedIn(page: Page, username = MARINA, password?: string) {
  const session = sessions.get(username);
  if (session) return page.context().setStorageState(session);
  await login(page, username, password);
  sessions.set(username, await page.context().storageState());
}

/** Leads a customer who is logged in to a cart's payment, delivered at home. */
export async function goToPayment(page: Page) {
  await page.goto('/product?sku=106000');
  await press(page, 'Comprar');
  await press(page, 'Botão Ver cesta');
  await press(page, 'Continuar');
  await page.getByRole('radio', { name: /^Receber em casa/ }).tap();
  await page.getByRole('radio', { name: /^Entrega padrão/ }).tap();
}
