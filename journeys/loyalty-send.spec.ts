/*
 * Sends points from one member to another and checks the balances on both sides. `seeBalance`
 * opens the programme anew and `prepareSending` stops at the summary, so a test can disturb the
 * back end just before it confirms. The second journey loses the confirmation, changes members and
 * sends the same amount again, which must not be booked twice.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, login, press } from './purchase';

async function seeBalance(page: Page, balance: string) {
  await page.goto('/embeddedzolt');
  await expect(page.getByText(`Seu saldo é ${balance} zolt`)).toBeVisible();
}

async function prepareSending(page: Page, points: string) {
  await page.getByRole('button', { name: /^Enviar\s+zolt$/ }).tap();
  await press(page, 'Enviar zolt');
  // Keys are sent one by one, so a field that formats its text while somebody types behaves as it
  // would for a person.
  await page.getByLabel('CPF', { exact: true }).pressSequentially('31622776631');
  await press(page, 'Confirmar e selecionar valor');
  await page.getByLabel('Quantidade de zolt').pressSequentially(points);
  await press(page, 'Confirmar e ir para resumo');
  await expect(page.getByText('Resumo do envio')).toBeVisible();
}

test('a member sends points to another, and both see their new balance', async ({ page }) => {
  await beginLoggedIn(page, 'caetano@exemplo.com', 'caetano123');
  await seeBalance(page, '12.480');
  await prepareSending(page, '1250');
  await press(page, 'Confirmar envio');
  await expect(page.getByText('T. Figueira receberá 1.250 zolt em até 48 horas.')).toBeVisible();
  await press(page, 'Ir para o Início');
  // 12.480 less 1.250 is 11.230.
  await expect(page.getByText('Seu saldo é 11.230 zolt')).toBeVisible();

  // Teodoro takes the phone.
  await login(page, 'teodoro@exemplo.com', 'teodoro1');
  // Teodoro had 950, and the 1.250 sent make it 2.200.
  await seeBalance(page, '2.200');
});

test('points go once, also when nobody has confirmed it and the member logs in anew', async ({
  page,
  backend,
}) => {
  await beginLoggedIn(page, 'caetano@exemplo.com', 'caetano123');
  await seeBalance(page, '12.480');
  await prepareSending(page, '1250');
  // Set after the summary is shown, so the transfer itself is hit. Two calls lose their
  // connection, so a single repetition by the app would fail as well.
  await backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'cut', times: 2 });
  await press(page, 'Confirmar envio');
  await expect(page.getByText(/só a confirmação se perdeu/)).toBeVisible();

  // Another member's login comes in between, so the unconfirmed sending has to be recognised even
  // after the phone has changed hands.
  await login(page, 'teodoro@exemplo.com', 'teodoro1');
  await login(page, 'caetano@exemplo.com', 'caetano123');
  await seeBalance(page, '11.230');
  await prepareSending(page, '1250');
  await press(page, 'Confirmar envio');
  await expect(page.getByText('Este envio já foi feito')).toBeVisible();
  // Had the points gone twice, 9.980 would be left.
  await seeBalance(page, '11.230');
});
