import { expect, type Page } from '@playwright/test';
import { passRobotCheck } from './journey';
import { press } from './purchase';

/** Presses what invites to the loyalty programme on the home page; its sections are drawn when they are near. */
export async function acceptInvitation(page: Page) {
  await page.goto('/');
  // The header doesn't scroll.
  await page.mouse.move(200, 500);
  const invitation = page.getByText('Quero participar', { exact: true });
  await expect(async () => {
    if (!(await invitation.isVisible())) await page.mouse.wheel(0, 600);
    await expect(invitation).toBeVisible({ timeout: 500 });
  }).toPass();
  await invitation.tap();
}

/** On the page that asks to log in first */
export async function logIn(page: Page, email: string, password: string) {
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill(email);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await press(page, 'Entrar');
  await passRobotCheck(page);
}
