import { PrimeProvider, sellerIsZQ } from '.';

test.each([
  ['quor', true],
  ['Ctov', true],
  ['1', true],
  ['3', false],
  ['', false],
  [undefined, false],
])('seller %p belongs to the group: %p', (sellerId, isOwn) => {
  expect(sellerIsZQ(sellerId)).toBe(isOwn);
});

describe('free freight of the delivery club', () => {
  const groupOf = (id: string, ...values: number[]) => ({
    id,
    products: values.map(value => ({ totalPrice: { value } })),
  });
  const club = new PrimeProvider();
  beforeEach(() => club.setState({ isPrime: true }));

  test.each([
    ['prices that add up to the threshold exactly', groupOf('1', 25.09, 21.18, 3.73), true],
    ['a cent less', groupOf('1', 49.99), false],
    ['a marketplace seller', groupOf('7001', 500), false],
  ])('%s', (_, group, isFree) => {
    expect(club.isFreeFreight(group)).toBe(isFree);
  });

  test('is for members', () => {
    club.reset();
    expect(club.isFreeFreight(groupOf('1', 500))).toBe(false);
  });

  test('the minimum counts own items alone', () => {
    const marketplace = { sellerId: '7001', qty: 1, unitPrice: 100 };
    expect(club.hasMinimumValue([marketplace, { sellerId: 'QUOR', qty: 2, unitPrice: 15 }])).toBe(false);
    expect(club.hasMinimumValue([marketplace, { sellerId: 'QUOR', qty: 2, unitPrice: 25 }])).toBe(true);
  });
});
