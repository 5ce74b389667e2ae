import { screen } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { Rating } from './Rating';

test.each([
  [5.4, 'Full Full Full Full Full'],
  [4.3, 'Full Full Full Full Half'],
  [4.24, 'Full Full Full Full Empty'],
  [3.75, 'Full Full Full Full Empty'],
  [3.25, 'Full Full Full Half Empty'],
  [2.15, 'Full Full Empty Empty Empty'],
  [0, 'Empty Empty Empty Empty Empty'],
  [-1, 'Empty Empty Empty Empty Empty'],
  [Number.NaN, 'Empty Empty Empty Empty Empty'],
])('an average of %d', async (average, fills) => {
  await renderInTheme(<Rating average={average} />);
  const stars = screen.getAllByTestId(/^star-/).map(star => star.props.testID.split('-')[2]);
  expect(stars.join(' ')).toBe(fills);
});
