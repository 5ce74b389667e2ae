import { expect, test } from '@playwright/test';
import { NOT_ONLY_CAMERA, POST_IN_PLACE } from '../src/platform/webPageScripts';

const bank = 'https://bank.test/';
const forms = `<iframe name="inner"></iframe>
  <form method="post" action="/pay" target="_blank"><input name="target" value="1"><button>Botão</button></form>
  <form action="/pay"><input name="n" value="2"><button formmethod="post" formtarget="bank">Outro botão</button></form>
  <form method="post" action="/pay" target="new" id="form"><input name="n" value="3">
    <button type="button" onclick="document.getElementById('form').submit()">Script</button></form>
  <form method="post" action="/pay" target="inner"><input name="n" value="4"><button>Quadro</button></form>`;

test('what a page in a web view sends to a new window comes to its own', async ({ page, context }) => {
  await page.addInitScript(POST_IN_PLACE);
  await context.route(`${bank}**`, (route, request) =>
    route.fulfill({ contentType: 'text/html; charset=utf-8', body: request.postData() ?? forms }),
  );
  for (const [name, sent] of [
    ['Botão', 'target=1'],
    ['Outro botão', 'n=2'],
    ['Script', 'n=3'],
  ] as const) {
    await page.goto(bank);
    await page.getByRole('button', { name, exact: true }).tap();
    await expect(page.getByText(sent)).toBeVisible();
  }
  await page.goto(bank);
  await page.getByRole('button', { name: 'Quadro' }).tap();
  await expect(page.frameLocator('iframe').getByText('n=4')).toBeVisible();
  expect(context.pages()).toHaveLength(1);
});

test('a field that asks for the camera alone takes files, too', async ({ page }) => {
  await page.addInitScript(NOT_ONLY_CAMERA);
  await page.goto('data:text/html,<label>Receita<input type="file" accept="image/*" capture></label>');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByText('Receita').tap()]);
  expect(await chooser.element().getAttribute('capture')).toBeNull();
});
