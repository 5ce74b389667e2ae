import { products, stockIn } from './data/products';
import { regions } from './data/regions';
import { OWN_SELLER } from './data/sellers';
import { backend, run } from './testing/runOperation';

const cartToken = 'cesta';
const findSku = (isOwn: boolean) =>
  products.find(product => (product.sellerId === OWN_SELLER) === isOwn && stockIn(product, regions[0]) > 5)
    ?.sku;

let token: string;
beforeEach(async () => {
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
  const bought = [true, false].map(isOwn => ({ sku: findSku(isOwn), qty: 2 }));
  await run('add-cart-products.mutation', { cartToken, products: bought });
});

async function quote() {
  const { cart } = (await run('cart.query', { cartToken })).cart;
  const asked = cart.products.map(({ sku, qty }) => ({ sku, qty }));
  const { listShipping } = await run('list-shipping.query', { products: asked, zipCode: '01310-100' });
  const chosen = listShipping.filter(({ type }) => type === 'Normal');
  return { cart, chosen, shippings: chosen.map(({ id }) => ({ id, addressIdString: '10011' })) };
}

it('delivers from two sellers, charges the freight of both and empties the cart', async () => {
  const { cart, chosen, shippings } = await quote();
  const { order } = (
    await run('create-order.mutation', { token, cartToken, order: { shippings, payment: { id: 'pix' } } })
  ).createOrder;
  const freight = chosen.reduce((sum, { price }) => sum + price.value, 0);
  expect(chosen).toHaveLength(2);
  expect(order.total.value).toBeCloseTo(cart.subtotal.value + freight, 2);
  expect((await run('cart.query', { cartToken })).cart.cart.products).toEqual([]);
  const { orders } = (await run('list-order.query', { token })).listOrder;
  expect(orders[0]).toMatchObject({ idString: order.idString, childrenOrder: [{}, {}] });
});

it('lets the group’s own articles be picked up while another seller delivers', async () => {
  const { shippings } = await quote();
  const place = (chosen: typeof shippings) =>
    run('create-order.mutation', {
      token,
      cartToken,
      order: { shippings: chosen, buyAndPickUp: { storeId: 1001 }, payment: { id: 'pix' } },
    });
  await expect(place([])).rejects.toThrow('como receber');
  const { order } = (await place(shippings.slice(1))).createOrder;
  expect(order.shipping?.price.value).toBeGreaterThan(0);
});

it('keeps the cart when the card is refused', async () => {
  const { shippings } = await quote();
  const card = { number: '4000000000000002', holder_name: 'MARINA', exp_month: '12', exp_year: '99' };
  const answer = await backend.fetch('/cards/tokens', {
    method: 'POST',
    body: JSON.stringify({ type: 'card', card }),
  });
  const { id: cardToken } = await answer.json();
  const payment = { id: 'esmart_creditcard', creditCard: { cardToken } };
  const placing = run('create-order.mutation', { token, cartToken, order: { shippings, payment } });
  await expect(placing).rejects.toThrow('Revise os dados do cartão de crédito');
  expect((await quote()).cart.products).toHaveLength(2);
});
