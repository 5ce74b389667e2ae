import { correctProducts } from './rules';

type Units = Record<number, number>;

const toProducts = (units: Units, cpfPbm: string | null = null) =>
  Object.entries(units).map(([productId, quantity]) => ({ productId: Number(productId), quantity, cpfPbm }));

const opened = { 1: 1, 2: 2 };

it.each<[string, now: Units, wanted: Units, corrected: Units]>([
  ['removed elsewhere', { 2: 2 }, { 1: 1, 2: 3 }, { 2: 3 }],
  ['added elsewhere', { 1: 1, 2: 2, 3: 1 }, { 1: 1, 2: 3 }, { 1: 1, 2: 3, 3: 1 }],
  ['another quantity elsewhere', { 1: 5, 2: 2 }, { 1: 1, 2: 2, 3: 1 }, { 1: 5, 2: 2, 3: 1 }],
  ['removed here', { 1: 1, 2: 5 }, { 1: 1 }, { 1: 1 }],
  ['added on both', { 1: 1, 2: 2, 3: 4 }, { 1: 1, 2: 2, 3: 1 }, { 1: 1, 2: 2, 3: 1 }],
  ['removed elsewhere, more of it here', { 1: 1 }, { 1: 1, 2: 3 }, { 1: 1, 2: 3 }],
])('corrects the products as they are now: %s', (_, now, wanted, corrected) => {
  const [held, chosen, before] = [now, wanted, opened].map(units => toProducts(units));
  expect(correctProducts(held ?? [], chosen ?? [], [before ?? []])).toEqual(toProducts(corrected));
});

it("keeps the laboratory's price that another phone has found", () => {
  const corrected = correctProducts(toProducts(opened, '9'), toProducts({ 1: 3, 2: 2 }), [
    toProducts(opened),
  ]);
  expect(corrected).toEqual(toProducts({ 1: 3, 2: 2 }, '9'));
});

it.each<[string, now: Units, corrected: Units]>([
  ['made', { 1: 3, 3: 1 }, { 1: 1, 2: 2 }],
  ['not made', { 1: 1, 2: 2, 4: 1 }, { 1: 1, 2: 2, 4: 1 }],
])('takes back what was sent and went unanswered, when it was %s', (_, now, corrected) => {
  // The second one, which has less of the first product again, was never made.
  const known = [opened, { 1: 3, 3: 1 }, { 1: 1, 2: 3 }].map(units => toProducts(units));
  expect(correctProducts(toProducts(now), toProducts(opened), known)).toEqual(toProducts(corrected));
});
