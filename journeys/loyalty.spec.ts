import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { press } from './purchase';

/** Sections of the home page are drawn when they are near. */
async function findOnHomePage(page: Page, text: string) {
  await expect(async () => {
    if (!(await page.getByText(text, { exact: true }).isVisible())) await page.mouse.wheel(0, 600);
    await expect(page.getByText(text, { exact: true })).toBeVisible({ timeout: 500 });
  }).toPass();
}

async function logIn(page: Page) {
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill('lia@exemplo.com');
  await page.getByLabel('Senha', { exact: true }).fill('lia12345');
  await press(page, 'Entrar');
  await page.frameLocator('iframe').getByRole('checkbox').check();
}

for (const isPackageOn of [true, false]) {
  const road = isPackageOn ? "the feature package's screens" : "the shop's own pages";
  test(`a customer joins from the home page and sees their points, on ${road}`, async ({ page, backend }) => {
    await backend.setRemoteConfig({ enable_micro_4x_zolt: isPackageOn });
    await page.goto('/');
    await findOnHomePage(page, 'Quero participar');
    await press(page, 'Quero participar');
    await logIn(page);

    await page.getByRole('checkbox', { name: /^Li e aceito/ }).click();
    await press(page, 'Concluir cadastro');
    await expect(page.getByText('Recebemos seus dados')).toBeVisible();
    await press(page, 'Entendi');

    // The programme takes a while.
    await press(page, 'Ver andamento');
    await expect(page.getByText('250')).toBeVisible();
    await press(page, 'Voltar');
    await expect(page.getByText('Seu saldo Zolt')).toBeVisible();
    await expect(page.getByText('250', { exact: true })).toBeVisible();
  });
}
