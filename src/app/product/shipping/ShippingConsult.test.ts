import { ShippingProvider } from '~/app/cart/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import type { ProductDetail } from '../ProductDetail';
import { ShippingConsult } from './ShippingConsult';

const productOf = (sku: number) => ({ sku, skuString: String(sku), price: { value: 80 } }) as ProductDetail;
const dipirona = productOf(101001);
const shipping = () => Container.get(ShippingProvider);
const moveTo = (zipCode: string) => Container.get(GlobalAddressProvider).setZipCode(zipCode);
const quoted = () =>
  backend.operations
    .filter(({ name }) => name === 'ListShipping')
    .map(({ variables }) => {
      const { zipCode, products } = variables as {
        zipCode: string;
        products: { sku: number; qty: number; unitPrice: number }[];
      };
      const [{ sku, qty, unitPrice } = {}] = products;
      return [zipCode, sku, qty, unitPrice].join(' ');
    });

beforeEach(async () => {
  await startApp();
  await moveTo('01310-100');
  backend.operations.length = 0;
});

test('without a postal code nothing is asked', async () => {
  await moveTo('');
  await new ShippingConsult().update(dipirona, 1);
  expect(quoted()).toEqual([]);
});

test('quotes are for the newest quantity, and each of them is asked for once', async () => {
  const consult = new ShippingConsult();
  backend.misbehave({ operation: 'list-shipping', kind: 'late', delay: 80 });
  await Promise.all([consult.update(dipirona, 1), consult.update(dipirona, 3)]);
  await consult.update(dipirona, 3);
  expect(quoted()).toEqual(['01310-100 101001 1 80', '01310-100 101001 3 80']);
  expect(consult.state.outcome).toBe('answered');
});

test('they are for the price that the cart charges for so many', async () => {
  const lmpm = { qty: 3, price: { value: 60 } };
  const consult = new ShippingConsult();
  const costs = async (quantity: number) => {
    await consult.update({ ...dipirona, lmpm } as ProductDetail, quantity);
    return shipping().state.listShipping[0]?.price.value;
  };
  expect(await costs(2)).toBeGreaterThan(0);
  // Three would ship free at the price of a single one.
  expect(await costs(3)).toBeGreaterThan(0);
  expect(await costs(4)).toBe(0);
});

test('another page of the same product takes the calculator; the first one asks again when it is back', async () => {
  const [first, second] = [new ShippingConsult(), new ShippingConsult()];
  await first.update(dipirona, 1);
  await second.update(dipirona, 3);
  expect([first.isOwn(dipirona, 1), second.isOwn(dipirona, 3)]).toEqual([false, true]);
  await first.update(dipirona, 1);
  expect(quoted()).toHaveLength(3);
  expect(quoted().at(-1)).toBe('01310-100 101001 1 80');
});

test('another place or region has quotes of its own', async () => {
  const consult = new ShippingConsult();
  await consult.update(dipirona, 1);
  await moveTo('20040-020');
  expect(shipping().state.listShipping).toEqual([]);
  await consult.update(dipirona, 1);
  const pair = { branchId: 2, branchStockId: 201 };
  Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp: pair });
  await consult.update(dipirona, 1);
  expect(quoted()).toEqual(['01310-100 101001 1 80', '20040-020 101001 1 80', '20040-020 101001 1 80']);
});

test('a lost answer is no empty one, and is asked for again where the customer is', async () => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const { defaultAddress } = Container.get(UserProvider).state;
  await moveTo('20040-020');
  backend.operations.length = 0;
  const consult = new ShippingConsult();
  backend.misbehave({ operation: 'list-shipping', kind: 'error' });
  await consult.update(dipirona, 1);
  expect(consult.state.outcome).toBe('failed');
  await consult.retry(dipirona, 1);
  expect(consult.state.outcome).toBe('answered');
  expect(shipping().state.listShipping).not.toHaveLength(0);
  expect(new Set(quoted())).toEqual(new Set(['20040-020 101001 1 80']));
  expect(Container.get(UserProvider).state.defaultAddress).toEqual(defaultAddress);
});
