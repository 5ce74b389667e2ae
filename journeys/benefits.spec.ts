/*
 * Checks that a benefit card's price holds from the product's page to the cart and ends with the
 * card. Both prices are read from the page while the card is on, and the cart is then compared
 * with them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { beginLoggedIn, press } from './purchase';

const CARD = 'Vida Plena Saúde';

/** The amount that the product's page shows as its new or its old price. */
async function readPrice(page: Page, which: 'new' | 'old') {
  const price = page.getByTestId(`productDetail-${which}ProductPrice`).first();
  // Reading the text doesn't wait for a price, so this does.
  await expect(price).toContainText('R$');
  // Keeps the amount alone: "R$ 12,90 cada" gives "R$ 12,90".
  return /R\$\s[\d,]+/.exec(await price.innerText())?.[0] ?? '';
}

async function openCards(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await press(page, 'Meus benefícios');
}

test("a benefit card lowers a product's price from its page to the cart, and no longer once it is off", async ({
  page,
}) => {
  await beginLoggedIn(page, 'benedita@exemplo.com', 'benedita1');
  await openCards(page);
  await press(page, `Ativar, ${CARD}`);
  await expect(page.getByRole('button', { name: `Ativo, ${CARD}` })).toBeVisible();

  await page.goto('/product?sku=101001');
  const promised = await readPrice(page, 'new');
  const ordinary = await readPrice(page, 'old');
  await press(page, 'Comprar');
  await press(page, 'Botão Ver cesta');
  await expect(page.getByText(promised).last()).toBeVisible();

  await openCards(page);
  await press(page, `Ativo, ${CARD}`);
  await expect(page.getByRole('button', { name: `Ativar, ${CARD}` })).toBeVisible();
  await page.goto('/cart');
  await expect(page.getByText(ordinary).last()).toBeVisible();
  // Comes after the ordinary price has shown, as a cart that is still loading would pass this
  // check too.
  await expect(page.getByText(promised)).toHaveCount(0);
});
