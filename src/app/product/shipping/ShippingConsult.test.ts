import { AccessAvailabilityProvider, ShippingProvider } from '~/app/cart/shared';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { backend, startApp } from '~/testing';
import type { ProductDetail } from '../ProductDetail';
import { ShippingConsult } from './ShippingConsult';

const productOf = (sku: number) => ({ sku, skuString: String(sku) }) as ProductDetail;
const shipping = () => Container.get(ShippingProvider);
const selection = () => Container.get(GlobalAddressProvider);
const select = (zipCode: string) =>
  selection().setState({ selectedAddress: { zipCode, type: SelectedAddressType.USER_ADDRESS } });
const quoted = () =>
  backend.operations
    .filter(({ name }) => name === 'ListShipping')
    .map(({ variables }) => {
      const { zipCode, products } = variables as {
        zipCode: string;
        products: { sku: number; qty: number }[];
      };
      return [zipCode, products[0]?.sku, products[0]?.qty].join(' ');
    });

const onNewZipCode = jest.fn();
beforeEach(async () => {
  await startApp();
  backend.operations.length = 0;
  onNewZipCode.mockClear();
});

test('without a postal code nothing is asked', async () => {
  const consult = new ShippingConsult(productOf(101001), onNewZipCode);
  await consult.update(1);
  expect([consult.state.outcome, quoted()]).toEqual(['unasked', []]);
});

test('quotes are for the newest quantity, and each of them is asked for once', async () => {
  shipping().setState({ zipCode: '01310-100' });
  const consult = new ShippingConsult(productOf(101001), onNewZipCode);
  expect(consult.state.outcome).toBe('asking');
  backend.misbehave({ operation: 'list-shipping', kind: 'late', delay: 80 });
  await Promise.all([consult.update(1), consult.update(3)]);
  await consult.update(3);
  expect(quoted()).toEqual(['01310-100 101001 3']);
  expect(consult.state.outcome).toBe('answered');
  expect(Container.get(AccessAvailabilityProvider).state.zipcode).toBe('01310-100');
  expect(onNewZipCode).toHaveBeenCalledTimes(1);
});

test("another product's page takes the calculator; the first one asks again when it is back", async () => {
  shipping().setState({ zipCode: '01310-100' });
  const first = new ShippingConsult(productOf(101001), onNewZipCode);
  await first.update(1);
  const second = new ShippingConsult(productOf(101011), onNewZipCode);
  const update = second.update(1);
  expect([first.isOwn(), second.isOwn(), shipping().state.listShipping]).toEqual([false, true, []]);
  await update;
  await first.update(1);
  expect(quoted()).toEqual(['01310-100 101001 1', '01310-100 101011 1', '01310-100 101001 1']);
});

test('the selected address decides, until the customer types another code or selects another address', async () => {
  shipping().setState({ zipCode: '01310-100' });
  select('20040-020');
  const consult = new ShippingConsult(productOf(101001), onNewZipCode);
  await consult.update(1);
  shipping().setState({ zipCode: '30130-010', canSubmit: true });
  await consult.update(1);
  await consult.update(2);
  select('80010-000');
  await consult.update(2);
  expect(quoted()).toEqual([
    '20040-020 101001 1',
    '30130-010 101001 1',
    '30130-010 101001 2',
    '80010-000 101001 2',
  ]);
});

test('a lost answer is no empty one, and can be asked for again', async () => {
  shipping().setState({ zipCode: '01310-100' });
  const consult = new ShippingConsult(productOf(101001), onNewZipCode);
  backend.misbehave({ operation: 'list-shipping', kind: 'error' });
  await consult.update(1);
  expect(consult.state.outcome).toBe('failed');
  await consult.retry(1);
  expect(consult.state.outcome).toBe('answered');
  expect(shipping().state.listShipping).not.toHaveLength(0);
});
