/*
 * Plays through a customer's address book: correcting, choosing, adding and not deleting by
 * accident. Most journeys reach the book through the last steps of a login, and two helpers bring
 * them to a filled form. Where the back end has to fail, the test says so just before the press
 * that sends the request.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { fillLogin, login, press, tapTwice } from './purchase';

/**
 * Leaves the page on the form of the address "Casa". The last check waits until the form holds the
 * saved values, so that the caller doesn't type into one that is still filling.
 */
async function editHome(page: Page) {
  await login(page);
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await page.getByText('Meus endereços', { exact: true }).tap();
  await press(page, 'Editar endereço Casa');
  await press(page, 'Editar endereço');
  await expect(page.getByLabel('Nome do endereço')).toHaveValue('Casa');
}

test('a customer corrects an address, after a word of warning on the way out', async ({ page }) => {
  await editHome(page);
  // Going back only raises the warning here; the next press stays on the form.
  await press(page, 'Voltar');
  await press(page, 'Continuar editando');
  await press(page, 'Editar');
  await page.getByLabel('CEP', { exact: true }).fill('20040-002');
  // The city follows from the postcode. Saving before it has arrived could send the new postcode
  // with the old city.
  await expect(page.getByLabel('Cidade', { exact: true })).toHaveValue('Rio de Janeiro');
  await press(page, 'Salvar endereço');
  // A locator that matches several elements fails an expectation, so last() settles on one.
  await expect(page.getByText('Endereço atualizado').last()).toBeVisible();
  await expect(page.getByText('Rio de Janeiro - RJ').last()).toBeVisible();
});

test('a place that is chosen in a sheet of the delivery package counts for the whole app', async ({
  page,
}) => {
  await page.goto('/delivery/select-zipcode-bottom-sheet');
  await page.getByLabel('CEP', { exact: true }).fill('20040002');
  await press(page, 'Consultar frete');
  await press(page, 'Receber neste CEP');
  // The dot in the pattern matches whatever separator stands there, as in 20040-002.
  await expect(page.getByText(/20040.002/).last()).toBeVisible();
});

test('a double tap that leaves a page presses nothing beneath it', async ({ page }) => {
  await editHome(page);
  await press(page, 'Voltar');
  // The second click comes while the page is leaving and could land on the address list. Had it
  // pressed something there, the edit button below would be gone from view.
  await page.getByRole('button', { name: 'Sair sem salvar' }).dblclick();
  // As long as a page takes to open.
  await page.waitForTimeout(1000);
  await expect(page.getByRole('button', { name: 'Editar endereço Casa' })).toBeVisible();
});

test("a double tap doesn't delete an address", async ({ page }) => {
  await login(page, 'otavio@exemplo.com', 'otavio123');
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await page.getByText('Meus endereços', { exact: true }).tap();
  await press(page, 'Editar endereço Casa');
  // The button that deletes then lies under the finger.
  await tapTwice(page.getByRole('button', { name: 'Excluir endereço' }));
  await press(page, 'Voltar');
  await expect(page.getByRole('button', { name: 'Editar endereço Casa' })).toBeVisible();
});

/**
 * Stops short of saving, so that a caller can first arrange how the back end answers the save.
 */
async function fillNewAddress(page: Page) {
  await login(page);
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await page.getByText('Meus endereços', { exact: true }).tap();
  await press(page, 'Adicionar endereço');
  await page.getByLabel('CEP', { exact: true }).fill('20040-002');
  await press(page, 'Continuar');
  await page.getByLabel('Nome do endereço').fill('Praia');
  await page.getByLabel('Número', { exact: true }).fill('12');
  await page.getByLabel('Telefone para contato').fill('21987654321');
}

test('a customer whose session ends on a form logs in, saves and finds the new address in the book', async ({
  page,
  backend,
}) => {
  await fillNewAddress(page);
  await backend.misbehave({ operation: 'create-address', kind: 'expired-token' });
  // With the renewal refused as well, the app can't mend the session quietly and the customer has
  // to log in.
  await backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
  await press(page, 'Salvar endereço');
  await fillLogin(page);
  // No field is filled in again after the login, so the form must have kept what was typed.
  await press(page, 'Salvar endereço');
  await expect(page.getByRole('button', { name: 'Editar endereço Praia' })).toHaveCount(1);
});

test('an address stands once, though the answer to it got lost and the customer tries again', async ({
  page,
  backend,
}) => {
  await fillNewAddress(page);
  // The save gets no proper answer, and the reading of addresses after it is lost too, so the app
  // can't tell whether the address was stored and asks the customer to check.
  await backend.misbehave({ operation: 'create-address', kind: 'cut' });
  await backend.misbehave({ operation: 'address', kind: 'lost' });
  await press(page, 'Salvar endereço');
  await expect(page.getByText(/Confira se deu certo/).last()).toBeVisible();
  await press(page, 'Salvar endereço');
  await expect(page.getByRole('button', { name: 'Editar endereço Praia' })).toHaveCount(1);
  // Counts over both presses: the second must find the address that is already there instead of
  // sending it again.
  const sent = (await backend.operations()).filter(({ name }) => name === 'CreateAddress');
  expect(sent).toHaveLength(1);
});
