/*
 * Walks through joining the club by touch, once as a stranger and once as an existing customer. In
 * the first journey the helpers run in a fixed order, since each starts on the screen where the
 * one before it ended: sign up, log in, add an address, join. They share `newcomer`, so what was
 * typed at sign-up is what the login and the address form use later. A purchase then has to show
 * free freight. The second journey checks that two quick taps on a saved card stop short of
 * joining.
 */
import type { Page } from '@playwright/test';
import { expect, passRobotCheck, test } from './journey';
import { beginLoggedIn } from './purchase';

/**
 * The keys are the labels of the form's fields, which `fill` looks up exactly, so a changed label
 * in the app has to change here too. The CPF carries valid check digits, 0 and 9.
 */
const newcomer = {
  'Nome completo': 'Nina Prado',
  CPF: '123.456.789-09',
  'E-mail': 'nina@exemplo.com',
  Celular: '(11) 98765-1234',
  'Data de nascimento': '05/03/1990',
  Senha: 'nina1234',
  'Repita a senha': 'nina1234',
};

const openMoreTab = (page: Page) => page.getByRole('tab', { name: 'Mais' }).tap();

/** The page beneath has fields and buttons of the same names. */
async function fill(page: Page, fields: Record<string, string>) {
  // Fields are filled one at a time in the order of the object's keys. `last()` takes the latest
  // match in the document, which belongs to the page opened on top.
  for (const [label, text] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).last().fill(text);
}

/**
 * Without `exact`, 'Entrar' would also match 'Entrar ou criar conta' and 'Entrar na minha conta',
 * and `last()` could pick the wrong one.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().tap();

async function signUp(page: Page) {
  await press(page, 'Entrar ou criar conta');
  await page.getByText('Criar conta', { exact: true }).last().tap();
  await fill(page, newcomer);
  await press(page, 'Criar conta');
  await press(page, 'Continuar');
  // The whole code goes into the first of the six boxes, and the form has to spread it over the
  // others.
  await page.getByLabel('Dígito 1 de 6').fill('123456');
  await press(page, 'Entrar na minha conta');
}

async function logIn(page: Page) {
  // After signing up, the form already holds the CPF, so the password alone is typed. Waiting for
  // the value also makes sure that this form is the one on top.
  await expect(page.getByLabel('CPF ou e-mail').last()).toHaveValue(newcomer.CPF);
  await fill(page, { Senha: newcomer.Senha });
  await press(page, 'Entrar');
  await passRobotCheck(page);
  await expect(page.getByText(newcomer['Nome completo'])).toBeVisible();
}

async function addAddress(page: Page) {
  await press(page, 'Meus endereços');
  await press(page, 'Adicionar endereço');
  await fill(page, { CEP: '01310-100' });
  await press(page, 'Continuar');
  await fill(page, {
    Número: '1578',
    'Nome do endereço': 'Casa',
    'Telefone para contato': newcomer.Celular,
  });
  await press(page, 'Salvar endereço');
  // The street was not typed: it has to come from the CEP given above, and the number from the
  // form.
  await expect(page.getByText('Avenida Paulista, 1578')).toBeVisible();
  await press(page, 'Voltar');
}

async function joinClub(page: Page) {
  await press(page, 'Clube Quor');
  await press(page, 'Quero assinar');
  await press(page, 'Cadastrar um cartão');
  await press(page, 'Digitar os dados do cartão');
  await fill(page, {
    'Número do cartão': '4111 1111 1111 1111',
    'Nome impresso no cartão': 'NINA PRADO',
    Validade: '12/40',
    CVV: '123',
  });
  await press(page, 'Salvar cartão');
  // A locator is looked up again at each use, so this one still works after the card page has been
  // left and reopened. The name ends in the last four digits of the number typed above.
  const card = page.getByRole('button', { name: 'Visa final 1111' });
  await card.tap();
  // Whoever comes back to the cards chooses anew.
  await press(page, 'Voltar');
  await card.tap();
  await press(page, 'Assinar agora');
  await press(page, 'Ver minha assinatura');
}

test('a newcomer signs up, joins the club and gets free freight', async ({ page }) => {
  // Triples the time limit, as this journey goes through many screens in one test.
  test.slow();
  await page.goto('/');
  await openMoreTab(page);
  await signUp(page);
  await logIn(page);
  await addAddress(page);
  await joinClub(page);

  // This loads the app anew, so the login and the membership must outlast the page that made them.
  await page.goto('/product?sku=313001');
  await press(page, 'Comprar');
  await expect(page.getByRole('button', { name: 'Botão Ver cesta' })).toBeVisible();
  await press(page, 'Abrir cesta');
  await expect(page.getByText('Clube', { exact: true })).toBeVisible();
  await expect(page.getByText('Grátis', { exact: true }).last()).toBeVisible();
});

test("a double tap on a card doesn't join the club", async ({ page }) => {
  await beginLoggedIn(page);
  await page.goto('/');
  await openMoreTab(page);
  await page.getByRole('button', { name: /^Clube/ }).tap();
  await press(page, 'Quero assinar');
  await press(page, 'Escolher um cartão salvo');
  // The button that joins then lies under the finger.
  await page.getByRole('button', { name: 'Mastercard final 5454' }).dblclick();
  // As long as it takes to join.
  await page.waitForTimeout(1000);
  // Had the second tap reached this button, joining would have begun and the button would be busy
  // or gone by now.
  await expect(page.getByRole('button', { name: 'Assinar agora' })).toBeEnabled();
});
