import { expect, passRobotCheck, test } from './journey';

const HOUR = 3_600_000;

test('requests that find the session expired share one renewal', async ({ page, context, backend }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await page.getByRole('button', { name: 'Entrar ou criar conta' }).tap();
  await page.getByLabel('CPF ou e-mail').fill('529.982.247-25');
  await page.getByLabel('Senha', { exact: true }).fill('marina123');
  await page.getByRole('button', { name: 'Entrar', exact: true }).tap();
  await passRobotCheck(page);
  await expect(page.getByText('Marina Teles')).toBeVisible();
  await page.close();

  const later = await context.newPage();
  await later.clock.install({ time: Date.now() + 1.5 * HOUR });
  await later.goto('/cart');

  const isRenewal = ({ name }: { name: string }) => name === 'Relogin';
  const renewedTokens = async () => {
    const operations = await backend.operations();
    const renewal = operations.findIndex(isRenewal);
    const since = renewal < 0 ? [] : operations.slice(renewal + 1);
    return since.flatMap(({ variables }) => ('token' in variables ? [variables.token] : []));
  };
  await expect.poll(async () => (await renewedTokens()).length).toBeGreaterThanOrEqual(3);
  expect(new Set(await renewedTokens()).size).toBe(1);
  expect((await backend.operations()).filter(isRenewal)).toHaveLength(1);
});
