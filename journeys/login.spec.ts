/*
 * Checks how long a login lasts and what it leaves behind. The first journey logs in with the CPF,
 * reopens the app in a new page, logs out and searches the device's storage for traces of the
 * customer. The second starts at a page that requires a login and has to arrive there afterwards.
 */
import type { Page } from '@playwright/test';
import { expect, passRobotCheck, test } from './journey';

const customer = {
  cpf: '529.982.247-25',
  password: 'marina123',
  name: 'Marina Teles',
  email: 'marina@exemplo.com',
};

const openMoreTab = (page: Page) => page.getByRole('tab', { name: 'Mais' }).tap();

async function logIn(page: Page) {
  await page.getByRole('button', { name: 'Entrar ou criar conta' }).tap();
  await page.getByLabel('CPF ou e-mail').fill(customer.cpf);
  await page.getByLabel('Senha', { exact: true }).fill(customer.password);
  await page.getByRole('button', { name: 'Entrar', exact: true }).tap();
  await passRobotCheck(page);
  await expect(page.getByText(customer.name)).toBeVisible();
}

/** Everything that the app has stored on the device, as text. */
const stored = (page: Page) => page.evaluate(() => JSON.stringify(Object.entries(globalThis.localStorage)));

test('a customer stays logged in until they log out, which leaves nothing of them', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await openMoreTab(page);
  await logIn(page);
  await page.close();

  // A new page in the same context shares its local storage but not the memory or session storage
  // of the closed one, much like an app that is started again.
  const next = await context.newPage();
  await next.goto('/');
  await openMoreTab(next);
  await expect(next.getByText(customer.name)).toBeVisible();

  await next.getByRole('button', { name: 'Sair' }).tap();
  await next.getByRole('alertdialog').getByRole('button', { name: 'Sair' }).tap();
  await expect(next.getByRole('button', { name: 'Entrar ou criar conta' })).toBeVisible();
  // Storage may be cleared a moment after the button appears, hence the polling. The dots and the
  // hyphen are optional, so both 529.982.247-25 and 52998224725 would be found.
  await expect
    .poll(() => stored(next))
    .not.toMatch(/529\.?982\.?247-?25|marina@exemplo\.com|Marina|Paulista|tokenData|userData|@account:auth/);
});

test('a page that needs a customer opens once they have logged in', async ({ page }) => {
  await page.goto('/accountedit');
  await page.getByLabel('CPF ou e-mail').fill(customer.email);
  await page.getByLabel('Senha', { exact: true }).fill(customer.password);
  await page.getByRole('button', { name: 'Entrar', exact: true }).tap();
  await passRobotCheck(page);
  // The customer was never sent here again by the test: the app has to remember the page that was
  // asked for.
  await expect(page.getByLabel('Nome completo')).toHaveValue(customer.name);
});
