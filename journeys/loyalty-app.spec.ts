/*
 * Takes a member through the loyalty app, from the introduction to signing out. The login happens
 * in a second window, after which the journey goes on in the first. The PIN is chosen and
 * repeated, and the last part enters by links to see that the member's data is found without
 * passing the home page.
 */
import { expect, test } from './journey';
import { press } from './purchase';

test('a member signs in, chooses a PIN for the tills, comes back later and signs out', async ({
  page,
  context,
}) => {
  await page.goto('/');
  for (const slide of [/^A Zolt é/, /^Você junta/, /^\.\.\. Também/, /^Depois é só/]) {
    // The whole text has to be in view, so the slide has come to rest before the next tap.
    await expect(page.getByText(slide)).toBeInViewport({ ratio: 1 });
    await press(page, 'Avançar');
  }
  await press(page, 'Entrar na minha conta');
  await page.getByLabel('CPF *').fill('31622776631');
  // The wait begins before the tap, as the window could otherwise open before anybody listens for
  // it.
  const opening = context.waitForEvent('page');
  await press(page, 'Continuar');
  const identity = await opening;
  await identity.getByLabel('Senha').fill('teodoro1');
  await press(identity, 'Entrar');
  await press(page, 'Não aceito');
  await expect(page.getByText('950 zolt')).toBeVisible();

  await press(page, 'oi, Teodoro 👋 Minha Conta');
  await press(page, 'Senha de 4 dígitos');
  await press(page, 'Pular');
  await press(page, 'Criar senha de 4 dígitos');
  await page.getByRole('textbox', { name: 'Senha de 4 dígitos' }).fill('7391');
  await press(page, 'Continuar');
  await expect(page.getByText('Confirme sua senha abaixo')).toBeVisible();
  // The field for repeating has the same name as the first one, and the one opened later is meant.
  // No button follows: the fourth digit completes the step.
  await page.getByRole('textbox', { name: 'Senha de 4 dígitos' }).last().fill('7391');
  await expect(page.getByText('Senha de 4 dígitos criada com sucesso!')).toBeVisible();

  // Links lead past the home, where the member would have been looked up.
  await page.goto('/invitefriends');
  await expect(page.getByText('ZOLT1010')).toBeVisible();
  await page.goto('/myaccount');
  await expect(page.getByText('Teodoro Figueira')).toBeVisible();
  await press(page, 'Sair da conta');
  await page.getByRole('dialog').getByRole('button', { name: 'Sair da conta' }).tap();
  await expect(page.getByRole('button', { name: 'Criar conta' })).toBeVisible();
});
