/*
 * Spends points on rewards and checks that they are charged once. `chooseReward` puts a reward in
 * the bag, and `untilTapsCount` stands between taps that would otherwise come too soon on the same
 * spot. The first journey exchanges two rewards and cancels one, so the balance at its end proves
 * the refund. The second breaks off an exchange by reloading and tries it again. Both set up the
 * back end before logging in.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, press, tapTwice } from './purchase';

/** The programme's pages keep one address, so nobody waits by itself until a tap on the same spot counts again. */
const untilTapsCount = (page: Page) => page.waitForTimeout(600);

async function chooseReward(page: Page, name: string) {
  await page.getByRole('button', { name }).last().tap();
  await press(page, 'Trocar agora');
  // The button that removes the reward exists once it is in the bag. The bag stays open
  // afterwards, and the caller has to leave it to choose another.
  await expect(page.getByRole('button', { name: `Excluir ${name}` })).toBeVisible();
  await untilTapsCount(page);
}

test('a member filters the rewards, exchanges two with a code, and cancels one', async ({
  page,
  backend,
}) => {
  await backend.changeSettings({ loyaltyCheck: 'code' });
  await beginLoggedIn(page, 'caetano@exemplo.com', 'caetano123');
  await page.goto('/embeddedzolt');
  await page.getByRole('button', { name: /^Trocar\s+zolt/ }).tap();
  await press(page, 'Filtrar');
  await page.getByText('Até 2.500 zolt').tap();
  await press(page, 'Aplicar');
  await expect(page.getByText('Filtrado (1)')).toBeVisible();
  await chooseReward(page, 'Ingresso de cinema Telanova');
  // The first 'Voltar' closes the bag and the second leaves the reward. The heading has to be gone
  // in between, or the second tap could still meet the bag.
  await press(page, 'Voltar');
  await expect(page.getByRole('heading', { name: 'Sacola' })).toBeHidden();
  await untilTapsCount(page);
  await press(page, 'Voltar');
  await chooseReward(page, 'Corda de pular');

  // A double tap shows what it costs, and spends nothing yet.
  await tapTwice(page.getByRole('button', { name: 'Ir para confirmação' }));
  await untilTapsCount(page);
  await press(page, 'Confirmar troca');
  await page.getByLabel('Código de 6 dígitos').fill('123456');
  await press(page, 'Finalizar');
  await expect(page.getByText('Troca realizada com sucesso!')).toBeVisible();

  await untilTapsCount(page);
  await press(page, 'Ir para minhas trocas');
  // The newest is the first.
  await page
    .getByRole('button', { name: /Ingresso de cinema Telanova/ })
    .first()
    .tap();
  await press(page, 'Ver código');
  await expect(page.getByText(/^VCH\d+-ZLT$/)).toBeVisible();
  await press(page, 'Fechar');
  await press(page, 'Cancelar item');
  await page.getByRole('radio', { name: 'Fiz a troca por engano.' }).tap();
  await press(page, 'Confirmar cancelamento');
  // Cancelling asks for a code of its own, just as the exchange did.
  await page.getByLabel('Código de 6 dígitos').fill('123456');
  await press(page, 'Finalizar');
  await expect(page.getByText('Item cancelado com sucesso')).toBeVisible();

  await press(page, 'Inicio');
  // The wheel scrolls what is beneath it. Sections of the home page are drawn when they are near.
  await page.mouse.move(195, 400);
  // Each round scrolls 600 pixels and looks for half a second, until the section is drawn. The
  // balance was 12.480, so 10.580 leaves the rope's 1.900 spent and the ticket's points returned.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(page.getByText('10.580', { exact: true })).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('points are spent once, although the page is loaded anew before the answer has come', async ({
  page,
  backend,
}) => {
  await backend.changeSettings({ loyaltyFeatures: { multItens: false } });
  await beginLoggedIn(page, 'caetano@exemplo.com', 'caetano123');
  await page.goto('/embeddedzolt');
  const confirmExchange = async () => {
    await page.getByRole('button', { name: /^Trocar\s+zolt/ }).tap();
    await page
      .getByRole('button', { name: /Ingresso de cinema Telanova/ })
      .first()
      .tap();
    await press(page, 'Trocar agora');
    await press(page, 'Ir para confirmação');
    await expect(page.getByText('Saldo depois da troca')).toBeVisible();
    await untilTapsCount(page);
    await press(page, 'Confirmar troca');
  };

  const exchange = '/app/v3/zolt/members/27182818205/voucher';
  // Two minutes are far longer than the steps up to the reload, so the page cannot have had its
  // answer by then.
  await backend.misbehave({ operation: exchange, kind: 'late', delay: 120_000 });
  // Registered before the exchange is confirmed, since the request could otherwise leave
  // unnoticed. It is awaited further down, not here.
  const sent = page.waitForRequest(
    request => request.method() === 'POST' && request.url().endsWith(exchange),
  );
  await confirmExchange();
  // Reloading before the request has left would test nothing, as no points would have been asked
  // for.
  await sent;
  await page.reload();
  // The ticket costs 2.200, and 12.480 less 2.200 is 10.280: the points are spent although the
  // page never heard so.
  await expect(page.getByText('10.280 zolt')).toBeVisible();
  await confirmExchange();
  await expect(page.getByText('Esta troca já foi feita')).toBeVisible();
  await press(page, 'Ver minhas trocas');
  await press(page, 'Voltar');
  // A second charge would have left 8.080.
  await expect(page.getByText('10.280 zolt')).toBeVisible();
});
