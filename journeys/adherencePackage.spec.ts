/*
 * Takes the adherence package through a whole invitation with two people. One customer registers a
 * medicine with its reminder, invites a caregiver and sets a date for buying again. The other then
 * joins in a browser context of their own, enters the code and sees the medicine and the date. The
 * order matters: the second part needs the invitation that the first has sent.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, login, press } from './purchase';

const MEDICINE = 'Losartelva 50 mg 30 comprimidos';

// The switches are set before a test opens its first page, so the app finds them when it starts.
test.beforeEach(({ backend }) =>
  backend.setRemoteConfig({ enable_boilerplate_micro4x: true, enable_micro_adherence: true }),
);

/**
 * The loop covers steps 1 to 4, which share one button; the fifth has a button of its own. Waiting
 * for each step's number keeps a press from hitting the step before.
 */
async function join(page: Page) {
  for (let step = 1; step < 5; step += 1) {
    await expect(page.getByText(`Passo ${step} de 5`)).toBeVisible();
    await press(page, 'Continuar.');
  }
  await press(page, 'Entrar no + Sorvexa');
}

test('somebody who was invited sees the medicine that a customer shares, and when to buy it again', async ({
  page,
  browser,
  baseURL,
  backend,
}) => {
  await beginLoggedIn(page, 'caetano@exemplo.com', 'caetano123');
  await page.goto('/adherence/treatment-register');
  await press(page, 'Criar tratamento.');
  await page.getByLabel('Digite o nome do medicamento').fill('losartana');
  await press(page, MEDICINE);
  await page.getByRole('radio', { name: 'Pressão alta' }).tap();
  await press(page, 'Adicionar');
  await press(page, 'cadastrar lembrete botão');
  await page.getByRole('radio', { name: 'De tantas em tantas horas' }).tap();
  await press(page, 'Intervalo');
  await press(page, 'selecionar');
  await press(page, 'Continuar');
  await page.getByRole('radio', { name: 'Todos os dias' }).tap();
  await page.getByRole('radio', { name: /uso contínuo/ }).tap();
  // Nobody gets away before they know how it ended.
  await backend.misbehave({ operation: 'ScheduleNotificationTreatment', kind: 'late', delay: 1000 });
  await press(page, 'Cadastrar');
  // Goes back while the answer is still held up for a second. The customer must stay and see the
  // outcome all the same.
  await page.goBack();
  await expect(page.getByText('Lembrete cadastrado!')).toBeVisible();
  await press(page, 'Fechar');

  await page.getByRole('tab', { name: 'Cuidadores' }).tap();
  await press(page, 'Convidar cuidador.');
  await page.getByRole('checkbox', { name: MEDICINE }).tap();
  await press(page, 'Continuar');
  await press(page, 'Configurar recompra');
  await press(page, 'Data de envio do lembrete');
  await press(page, 'Confirmar data de envio');
  await press(page, 'Salvar');
  await page.getByLabel(/^O nome do cuidador/).fill('Marina Teles');
  await page.getByLabel(/^O contato do cuidador/).fill('11987654321');
  await press(page, 'Continuar');
  await press(page, 'Enviar convite');
  await press(page, 'Ver meus cuidadores');
  // Shows that the invitation is out but not yet accepted, which is the state that the second
  // person needs.
  await expect(page.getByText('Aguardando aceite')).toBeVisible();

  // A new context shares no storage or session with the first page, so both people are logged in
  // at once. It gets the base address for the relative paths below.
  const other = await (await browser.newContext({ baseURL })).newPage();
  await login(other);
  await other.goto('/adherence/caregiver-adherence-redirect');
  await join(other);
  await other.getByLabel('Código de 5 números').fill('12345');
  await press(other, 'Verificar código');
  await press(other, 'Acompanhar tratamento');
  await expect(other.getByText('Próxima data')).toBeVisible();
  await expect(other.getByText(MEDICINE)).toBeVisible();
  // The test made this context itself, so it also closes it.
  await other.context().close();
});
