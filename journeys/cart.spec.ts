/*
 * Buys a product and changes its quantity, first with a willing back end and then with one that is
 * late or fails. The unit price isn't written down: it comes from the total for two units, and
 * later totals are worked out from it. Each quantity is awaited before its total is read.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const quantity = (page: Page) => page.getByRole('combobox', { name: 'Seletor de quantidade' });
const total = (page: Page) => page.getByTestId('checkout-totalPrice');
/**
 * Writes cents as the cart does: 7770 becomes 77.70 and then "R$ 77,70".
 */
const inReais = (cents: number) => `R$ ${(cents / 100).toFixed(2).replace('.', ',')}`;

async function findProduct(page: Page) {
  await page.goto('/');
  const field = page.getByRole('searchbox');
  await field.fill('dipirona 500');
  await field.press('Enter');
  await page
    .getByRole('link', { name: /^Dipirona/ })
    .first()
    .tap();
  await expect(page.getByRole('button', { name: 'Comprar' }).first()).toBeVisible();
}

/**
 * The selector starts at one, so a single tap makes two.
 */
async function buyTwo(page: Page) {
  await page.getByRole('button', { name: 'Aumentar quantidade' }).first().tap();
  await page.getByRole('button', { name: 'Comprar' }).first().tap();
  await page.getByRole('button', { name: 'Botão Ver cesta' }).tap();
}

async function choose(page: Page, option: string) {
  await quantity(page).tap();
  await page.getByRole('button', { name: option, exact: true }).tap();
}

async function remove(page: Page) {
  await page.getByRole('button', { name: 'Lixeira' }).tap();
  await page.getByRole('button', { name: 'Remover', exact: true }).tap();
}

/** What the cart's units cost together, in cents. */
async function readTotal(page: Page) {
  // Dropping all but the digits leaves cents, since the amount has two decimals: "R$ 51,80" gives
  // 5180.
  return Number((await total(page).innerText()).replace(/\D/g, ''));
}

test('a customer finds a product, buys two, makes them three and drops them', async ({ page }) => {
  await findProduct(page);
  await buyTwo(page);
  await expect(quantity(page)).toHaveText('2 unidades');
  // With 5180 for two, a unit costs 2590 and three must show "R$ 77,70".
  const price = (await readTotal(page)) / 2;

  await choose(page, '3 unidades');
  await expect(quantity(page)).toHaveText('3 unidades');
  await expect(total(page)).toHaveText(inReais(price * 3));

  await remove(page);
  await expect(page.getByText('Sua cesta está vazia')).toBeVisible();
});

test('the cart shows what the back end holds, however late or badly it answers', async ({
  page,
  backend,
}) => {
  // Affects the next request of that kind only, unless told otherwise, so it must stand before the
  // step that sends it.
  const failNext = (operation: string, times = 1) => backend.misbehave({ operation, kind: 'error', times });
  const delayNext = (operation: string) => backend.misbehave({ operation, kind: 'late', delay: 3000 });
  await findProduct(page);
  await delayNext('add-cart-products');
  // A single failure is nobody's business.
  await failNext('cart', 2);
  await buyTwo(page);
  // The two failures are used up by now, so the retry succeeds, though three seconds late.
  await delayNext('cart');
  await page.getByRole('button', { name: 'Tentar novamente' }).tap();
  await expect(quantity(page)).toHaveText('2 unidades');
  const price = (await readTotal(page)) / 2;

  await delayNext('update-cart-products');
  await choose(page, '3 unidades');
  // Has to be checked while the update is still held up; once the answer is in, the selector is
  // free again.
  await expect(quantity(page)).toBeDisabled();
  await expect(quantity(page)).toHaveText('3 unidades');
  await expect(total(page)).toHaveText(inReais(price * 3));

  await failNext('update-cart-products');
  await choose(page, '5 unidades');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(quantity(page)).toBeEnabled();
  // After a refused change the cart must fall back to the three units that the back end still
  // holds, not keep the five that were asked for.
  await expect(quantity(page)).toHaveText('3 unidades');
  await expect(total(page)).toHaveText(inReais(price * 3));

  await failNext('update-cart-products');
  await remove(page);
  // The failed removal leaves the product in place. The failure counted once, so the same steps
  // work the second time.
  await expect(quantity(page)).toHaveText('3 unidades');
  await remove(page);
  await expect(page.getByText('Sua cesta está vazia')).toBeVisible();
});
