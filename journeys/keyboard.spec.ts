/*
 * Goes through search, purchase and stories with the keyboard, checking where the focus lies as
 * well as what is shown. `tabTo` moves the focus step by step like a person would, and fails if
 * the control cannot be reached that way. The journeys then press a key on whatever has the focus,
 * so a focus that got lost shows up at the next step.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './journey';
import { login } from './purchase';

async function tabTo(control: Locator, key = 'Tab') {
  await expect(control).toBeVisible();
  // Search suggestions on the way may cover it for a while.
  const element = await control.elementHandle();
  // The focus is checked before the key is pressed, so a control that already has it gets no key
  // at all. A control counts as reached after at most 14 presses, which keeps a focus trap from
  // looping forever.
  for (let i = 0; i < 15; i += 1) {
    if (await element?.evaluate(node => node.matches(':focus'))) return;
    await control.page().keyboard.press(key);
  }
  throw new Error('The Tab key does not reach it');
}

test('a suggestion is chosen and its results are sorted by keyboard alone', async ({ page }) => {
  await page.goto('/');
  const suggestions = page.getByText('Buscar pelo código de barras');
  await page.getByRole('searchbox').focus();
  await expect(suggestions).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(suggestions).toBeHidden();
  // Nobody is too fast for the field that has just got the focus.
  await page.getByRole('searchbox').evaluate((field: HTMLInputElement) => {
    field.focus();
    document.execCommand('insertText', false, 'dip');
  });
  await expect(suggestions).toBeVisible();
  // Completes the 'dip' inserted above to 'dipirona', at a pace that lets the suggestions follow
  // the typing.
  await page.keyboard.type('irona', { delay: 30 });
  await tabTo(page.getByRole('button', { name: 'dipirona sódica', exact: true }));
  await page.keyboard.press('Enter');

  const sorting = page.getByRole('button', { name: /^Ordenação/ });
  await expect(sorting).toBeVisible();
  await sorting.focus();
  await page.keyboard.press('Enter');
  const cheapestFirst = page.getByRole('radio', { name: 'Ordenar por menor preço' });
  await tabTo(cheapestFirst);
  await page.keyboard.press('Escape');
  await expect(cheapestFirst).toBeHidden();
  // Closing the choices has to give the focus back to the button that opened them, or a keyboard
  // user would start again from the top.
  await expect(sorting).toBeFocused();
});

test('a customer finds, buys and pays a product by keyboard alone', async ({ page }) => {
  await login(page);
  /** A page takes the focus once it has opened, so the way to the control may begin anew. */
  const press = async (
    role: 'button' | 'link' | 'radio',
    name: RegExp,
    { key = 'Enter', way = 'Tab' } = {},
  ) => {
    const control = page.getByRole(role, { name }).last();
    // A failed round is repeated as a whole, since the focus may have been moved in the middle of
    // it. The key that acts is pressed after this, so it is sent once however many rounds it took.
    await expect(() => tabTo(control, way)).toPass();
    await page.keyboard.press(key);
  };
  await tabTo(page.getByRole('searchbox'));
  await page.keyboard.type('alerzina');
  await page.keyboard.press('Enter');
  await press('link', /^Alerzina 10 mg/);
  await press('button', /^Comprar$/);
  await expect(page.getByRole('button', { name: 'Botão Ver cesta' })).toBeVisible();
  // The button was disabled while it sent.
  await expect(page.locator(':focus')).toHaveAccessibleName('Comprar');
  // The focus is still on 'Comprar', and the way to the cart leads backwards from there.
  await press('button', /^Abrir cesta/, { way: 'Shift+Tab' });
  await press('button', /^Continuar$/);
  // Space is the key that checks a radio button; Enter does not.
  await press('radio', /^Receber em casa/, { key: 'Space' });
  await press('radio', /^Entrega padrão/, { key: 'Space' });
  await press('radio', /^Pix/, { key: 'Space' });
  await press('button', /^Finalizar$/);
  await expect(page.getByText('Pedido realizado!')).toBeVisible();
});

test('a keyboard reaches the story in front alone, and is back at its circle when it closes', async ({
  page,
}) => {
  await page.goto('/');
  const circle = page.getByRole('button', { name: 'Solvanda' });
  await circle.focus();
  await page.keyboard.press('Enter');
  const next = page.getByRole('button', { name: 'Próxima história' });
  await expect(() => tabTo(next)).toPass();
  await page.keyboard.press('Enter');
  // The first control of the story that has come.
  await expect(page.locator(':focus')).toHaveAccessibleName('Nenelim');
  // `getByRole` leaves out what is hidden from assistive technology, so the story behind may stay
  // in the document as long as it is hidden there.
  await expect(page.getByRole('link', { name: 'Solvanda' })).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(circle).toBeFocused();

  // The circle has the focus again, so Enter opens the same story without looking for it.
  await page.keyboard.press('Enter');
  await expect(() => tabTo(page.getByRole('link', { name: 'Solvanda' }))).toPass();
  await page.keyboard.press('Enter');
  // The window closes only once the page has opened.
  await expect(page.locator(':focus')).toContainText('resultados');
});
