import { screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Ratings, RatingsBox } from '.';
import { getRatingLevelFill } from './RatingsStars';

test.each([
  [4, 'Full Full Full Full Empty'],
  [4.04, 'Full Full Full Full Empty'],
  [4.3, 'Full Full Full Full Half'],
  [4.96, 'Full Full Full Full Full'],
  [7, 'Full Full Full Full Full'],
  [0, 'Transparent Transparent Transparent Transparent Transparent'],
  [Number.NaN, 'Transparent Transparent Transparent Transparent Transparent'],
])('the stars of %d', (average, expected) => {
  expect(getRatingLevelFill(average, 5).join(' ')).toBe(expected);
});

test('a product without ratings shows the notice alone', async () => {
  await renderComponent(<RatingsBox count={0} stars={[{ count: 5, value: 10 }]} />);
  expect(screen.getByText('Este produto ainda não tem avaliações.')).toBeOnTheScreen();
  expect(screen.queryByText('10%')).toBeNull();
});

test.each([
  [1, '(1 avaliação)'],
  [2, '(2 avaliações)'],
])('%i ratings, with a share above the whole', async (count, text) => {
  await renderComponent(<RatingsBox value={4.3} count={count} stars={[{ count: 5, value: 130 }]} />);
  expect(screen.getByText('4,3')).toBeOnTheScreen();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByText('100%')).toBeOnTheScreen();
});

test('one line of ratings tells the average and their number as asked', async () => {
  const { rerender } = await renderComponent(<Ratings value={4.5} count={1} />);
  expect(screen.getByText('4,5')).toBeOnTheScreen();
  expect(screen.getByText('(1 avaliações)')).toBeOnTheScreen();
  await rerender(<Ratings value={4.5} count={12} showRatingsNumber={false} />);
  expect(screen.queryByText('4,5')).toBeNull();
  expect(screen.getByText('(12 avaliações)')).toBeOnTheScreen();
  await rerender(<Ratings value={4.5} count={12} hideText />);
  expect(screen.queryByText('(12 avaliações)')).toBeNull();
});
