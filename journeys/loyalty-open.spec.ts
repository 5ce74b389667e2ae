/*
 * Takes a customer who is not yet a member from the home page into the programme and out again.
 * Accepting the invitation comes before the login, and joining asks for an address, consent and a
 * code. The way back has to end on the home page with its tabs and the new balance.
 */
import { expect, test } from './journey';
import { acceptInvitation, logIn } from './programme';
import { press } from './purchase';

test('a customer opens the programme from the home page, joins it, reads their statement and goes back', async ({
  page,
}) => {
  await acceptInvitation(page);
  await logIn(page, 'noemi@exemplo.com', 'noemi123');
  await expect(page.getByText('Suas compras valem pontos Zolt')).toBeVisible();
  await press(page, 'Quero participar');

  await press(page, 'Continuar sem código');
  await page.getByLabel('CEP').fill('01310100');
  await press(page, 'Continuar');
  await page.getByRole('checkbox', { name: /^Li e aceito/ }).tap();
  await press(page, 'Concluir e criar minha conta Zolt');
  // A wrong code comes first: the form has to say so and stay open for another try.
  await page.getByLabel('Código de 6 dígitos').fill('000000');
  await press(page, 'Finalizar');
  await expect(page.getByText('O código está incorreto')).toBeVisible();
  // `fill` replaces what the field holds, so the wrong code needs no clearing.
  await page.getByLabel('Código de 6 dígitos').fill('123456');
  await press(page, 'Finalizar');
  await expect(page.getByText('Boas-vindas à Zolt!')).toBeVisible();
  await press(page, 'Fechar');

  await page.getByText('Histórico de atividades').last().tap();
  await expect(page.getByRole('tab', { name: 'Extrato' })).toBeVisible();
  // Escape leaves the statement, and 'Voltar' then leaves the programme itself.
  await page.keyboard.press('Escape');
  await press(page, 'Voltar');
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
  await expect(page.getByText('Seu saldo Zolt')).toBeVisible();
});
