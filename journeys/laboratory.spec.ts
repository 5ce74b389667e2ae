/*
 * Follows the discounts of laboratory programmes from the product page to the cart. Both journeys
 * read the price on the product page before the customer identifies themselves, and later look for
 * that same text in the cart. The first then gives the discount back and expects the price to be
 * gone; the second takes up another programme while the first is still active.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, press } from './purchase';

const MEMBER = '/product?sku=107100';
const FURTHER = '/product?sku=110100';
const identify = (page: Page) => page.getByLabel('Digite seu CPF, cartão ou cupom').fill('52998224725');

async function readPrice(page: Page) {
  const price = page.getByTestId('productDetail-newProductPrice').first();
  // The element may be there before its price is, so the text is awaited before it is read. From
  // 'R$ 23,90 cada' the expression keeps 'R$ 23,90'.
  await expect(price).toContainText('R$');
  return /R\$\s[\d,]+/.exec(await price.innerText())?.[0] ?? '';
}

test("a laboratory's price is the one that the cart charges, until the discount is given back", async ({
  page,
}) => {
  await beginLoggedIn(page);
  await page.goto(MEMBER);
  const promised = await readPrice(page);
  await identify(page);
  await press(page, 'Comprar com desconto');
  await press(page, 'Botão Ver cesta');
  await expect(page.getByText(promised).last()).toBeVisible();

  await page.goto(MEMBER);
  await press(page, 'Remover desconto');
  await expect(page.getByLabel('Digite seu CPF, cartão ou cupom')).toBeVisible();
  await page.goto('/cart');
  // The product has to be seen first: in a cart that is still loading, the price would be missing
  // too and the next check would prove nothing.
  await expect(page.getByText('Pantorive 20 mg').last()).toBeVisible();
  await expect(page.getByText(promised)).toHaveCount(0);
});

test('a second programme asks for the prescription, and then to give up the first', async ({ page }) => {
  await beginLoggedIn(page);
  await page.goto(MEMBER);
  await identify(page);
  await press(page, 'Comprar com desconto');
  // Waits until the first discount is in force, since leaving earlier could leave the second
  // programme nothing to compete with.
  await expect(page.getByRole('button', { name: 'Remover desconto' })).toBeVisible();

  await page.goto(FURTHER);
  const promised = await readPrice(page);
  await identify(page);
  await press(page, 'Comprar com desconto');
  await page.getByLabel('Selecionar estado').selectOption('SP');
  await page.getByLabel('Inserir registro médico').fill('01234');
  await press(page, 'Informar dados');
  // Gives up the first programme's discount, after which the second product goes into the cart at
  // its promised price.
  await press(page, 'Cancelar desconto');
  await press(page, 'Botão Ver cesta');
  await expect(page.getByText(promised).last()).toBeVisible();
});
