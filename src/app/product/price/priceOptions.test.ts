import { contentList, dynamicPriceOptions } from './dynamicPriceOptions';
import { PriceOptionsProvider } from './PriceOptionsProvider';

test.each([
  [contentList, 'PBM BENVIRA NOBENEFITS SUBSCRIPTION LMPM'],
  [['LMPM', 'PBM'] as const, 'PBM LMPM'],
  [[], ''],
])('the ways to buy %j stand in the order %j', (kinds, expected) => {
  const rows = dynamicPriceOptions(kinds);
  expect(rows.map(({ type }) => type).join(' ')).toBe(expected);
  expect(rows.map(({ id }) => id)).toEqual(rows.map((_, index) => String(index + 1)));
});

test('an option is busy until the last of its works has ended, also when one fails', async () => {
  const options = new PriceOptionsProvider();
  const ends: (() => void)[] = [];
  const work = () => new Promise<void>(resolve => ends.push(resolve));
  const activation = options.during('BENVIRA', work);
  const purchase = options.during('BENVIRA', work);
  expect([options.optionIsLoaging('BENVIRA'), options.optionIsDisabled('BENVIRA')]).toEqual([true, false]);
  expect([options.optionIsLoaging('NOBENEFITS'), options.optionIsDisabled('NOBENEFITS')]).toEqual([
    false,
    true,
  ]);
  ends[0]?.();
  await activation;
  expect(options.optionIsLoaging('BENVIRA')).toBe(true);
  ends[1]?.();
  await purchase;
  expect(options.optionIsDisabled('NOBENEFITS')).toBe(false);

  await expect(options.during('PBM', () => Promise.reject(new Error('offline')))).rejects.toThrow('offline');
  expect(options.state.loading).toBe(false);
});
