import { Container } from '~/app/core/container';
import { backend, startApp } from '~/testing';
import { RatingsProvider } from './RatingsProvider';

/** Two products with more than a page of ratings. */
const [A, B] = ['101001', '101002'];

async function start() {
  await startApp();
  const ratings = Container.get(RatingsProvider);
  const recent = () => ratings.state.listOpinionsProduct.recent;
  return { ratings, recent };
}

test('pages follow each other, and a failed one is asked for again', async () => {
  const { ratings, recent } = await start();
  await ratings.fetchMoreRatings(A, 'recent', true);
  expect(recent()).toMatchObject({ hasMoreData: true, data: { length: 20 } });

  backend.misbehave({ operation: 'list-product-opinions', kind: 'error' });
  await ratings.fetchMoreRatings(A, 'recent', false);
  expect(ratings.state).toMatchObject({ error: true, loading: false });
  expect(recent().data).toHaveLength(20);

  await ratings.fetchMoreRatings(A, 'recent', false);
  expect(ratings.state.error).toBe(false);
  expect(new Set(recent().data.map(({ id }) => id)).size).toBe(40);
});

test('late ratings of another product are dropped, whoever asks before the reset', async () => {
  const { ratings, recent } = await start();
  backend.misbehave({ operation: 'list-product-opinions', kind: 'late', delay: 60 });
  const late = ratings.fetchMoreRatings(A, 'recent', true);
  const current = ratings.fetchMoreRatings(B, 'recent', true);
  ratings.resetListOpinionsProductIfSkuChange(B);
  await current;
  expect(ratings.state.loading).toBe(false);
  await late;
  expect(recent().data.every(({ id }) => id.startsWith(B))).toBe(true);
  expect(recent().data).toHaveLength(20);
});
