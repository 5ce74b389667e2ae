/*
 * Books a vaccination for two people, loses one of the hours to somebody else, chooses another and
 * cancels one booking. The journey is written once and run over each road in the table, which
 * supplies the steps that differ: how it begins, how a booking is cancelled and where the way back
 * ends. The flag is set before the first page is opened, so that the road is settled from the
 * start.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, press } from './purchase';

interface Road {
  /** Opens the page with all that can be booked. */
  begin: (page: Page) => Promise<void>;
  /** Cancels the first of the bookings. */
  cancel: (page: Page) => Promise<void>;
  /** Where the way back leads from them */
  expectStart: (page: Page) => Promise<void>;
}

/**
 * The keys go into the test titles, and the second is also compared as text to set the flag:
 * renaming it means changing both places.
 */
const roads: Record<string, Road> = {
  "the app's own pages": {
    async begin(page) {
      // Until it is known that several people can be booked, a card leads to the steps for one.
      const known = page.waitForResponse(
        answer => answer.request().postData()?.includes('ScheduleGetFeatureFlagMulti') ?? false,
      );
      // The wait is set up before the page opens; begun later, it could miss the answer. A request
      // without a body counts as no match.
      await page.goto('/schedulehome');
      await known;
    },
    async cancel(page) {
      await page
        .getByRole('button', { name: /^Cancelar: Gripe/ })
        .first()
        .tap();
      await press(page, 'Confirmar');
    },
    expectStart: page => expect(page.getByRole('tab').first()).toBeVisible(),
  },
  'the scheduling package': {
    // A link to one of its steps leads to where they start.
    begin: async page => void (await page.goto('/healthhub/privacy-warning')),
    // This road cancels from a booking's details, not straight from the list.
    async cancel(page) {
      await page
        .getByRole('link', { name: /^Ver detalhes: Gripe/ })
        .first()
        .tap();
      await press(page, 'Cancelar agendamento');
      await press(page, 'Sim, cancelar');
    },
    expectStart: page => expect(page).toHaveURL(/schedulehome$/),
  },
};

/** Chooses a service, for how many people, a day of next week and the nearest store. */
async function chooseStore(page: Page, people: number) {
  await page.getByRole('button', { name: 'Agendar: Vacinas' }).last().tap();
  await page.getByRole('radio', { name: 'Gripe tetravalente' }).tap();
  await press(page, 'Continuar');
  // Exact, as "2" would otherwise also match a longer name that contains it.
  await page.getByRole('radio', { name: String(people), exact: true }).tap();
  await press(page, 'Continuar');
  await page
    .getByRole('radio', { name: /segunda-feira|terça-feira/ })
    .last()
    .tap();
  await press(page, 'Continuar');
  await page
    .getByRole('radio', { name: /^Bela Vista/ })
    .first()
    .tap();
}

/**
 * Hours that can still be had: enabled, and named by the time alone, such as "10:20". The locator
 * is resolved at each use, so it follows the list after an hour is lost.
 */
const hours = (page: Page) => page.getByRole('checkbox', { name: /^\d\d:\d\d$/, disabled: false });

for (const [name, { begin, cancel, expectStart }] of Object.entries(roads))
  test(`two people are booked through ${name}, also when somebody is faster, and one of them is cancelled`, async ({
    page,
    backend,
  }) => {
    await backend.setRemoteConfig({ enable_micro_healthhub: name === 'the scheduling package' });
    await beginLoggedIn(page);
    await begin(page);
    await chooseStore(page, 2);
    // Two people need two hours. The first free one has to be another than 10:20, or both taps
    // would fall on the same box.
    await hours(page).first().tap();
    await page.getByRole('checkbox', { name: '10:20' }).tap();
    await press(page, 'Continuar');

    await page.getByRole('button', { name: /^Pessoa 1/ }).tap();
    await page.getByRole('checkbox', { name: 'Usar os meus dados' }).tap();
    await page.getByRole('checkbox', { name: /^É a pessoa responsável/ }).tap();
    await press(page, 'Salvar');
    await page.getByRole('button', { name: /^Pessoa 2/ }).tap();
    await page.getByLabel('Nome completo').fill('Bento Teles');
    await page.getByLabel('CPF', { exact: true }).fill('123.456.789-09');
    await page.getByLabel('E-mail').fill('bento@exemplo.com');
    await page.getByLabel('Celular').fill('11987654321');
    await press(page, 'Salvar');
    await press(page, 'Continuar');
    await page.getByRole('checkbox', { name: /^Li e concordo/ }).tap();
    await press(page, 'Continuar');

    // Somebody was faster. The people keep their data.
    await expect(page.getByText(/10:20 acabou de ser reservado/)).toBeVisible();
    await press(page, 'Escolher outro horário');
    await expect(page.getByRole('checkbox', { name: '10:20' })).toBeDisabled();
    // Only the lost hour is replaced; the other one chosen before still stands.
    await hours(page).last().tap();
    await press(page, 'Continuar');
    await expect(page.getByRole('button', { name: /Bento Teles/ })).toBeVisible();
    await press(page, 'Continuar');
    await page.getByRole('checkbox', { name: /^Li e concordo/ }).tap();
    await press(page, 'Continuar');
    await expect(page.getByText('Agendamento realizado com sucesso!')).toBeVisible();
    await expect(page.getByText(/• Bento Teles$/)).toBeVisible();

    await press(page, 'Ver meus agendamentos');
    const bookings = page.getByText('Gripe tetravalente', { exact: true });
    // One booking for each person. Both must be there before the cancelling, or the count of one
    // afterwards would prove nothing.
    await expect(bookings).toHaveCount(2);
    await cancel(page);
    await expect(bookings).toHaveCount(1);

    // No step of the booking is left behind.
    await press(page, 'Voltar');
    await expectStart(page);
  });
