import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { BRAND_TOKENS as tokens } from '../tokens/tokenSets';
import { CardShape } from './CardShape';
import { type CardShapeColor, getContainerBG, getContainerBorderValues } from './cardShapeColors';

test.each<[CardShapeColor, string]>([
  ['brand', tokens.colorBrand100],
  ['negative', tokens.colorFeedbackNegative100],
  ['warning', tokens.colorFeedbackWarning100],
  ['negative-alternative', 'rgb(252, 232, 234)'],
])('a custom card in "%s"', (color, background) => {
  expect(getContainerBG(tokens, color).custom).toBe(background);
});

test.each<[CardShapeColor, string]>([
  ['subscription', tokens.colorSubscription500],
  ['negative', tokens.colorFeedbackNegative500],
])('a selected card in "%s"', (color, borderColor) => {
  expect(getContainerBorderValues(color, tokens).selected).toEqual({
    borderColor,
    borderWidth: tokens.borderWidthThin,
  });
});

test('the content keeps its place when the card gets a border', async () => {
  await renderInTheme(
    <CardShape type="selected">
      <Text>Casa</Text>
    </CardShape>,
  );
  const content = screen.getByText('Casa').parent;
  expect(content).toHaveStyle({ margin: -tokens.borderWidthThin });
  expect(content?.parent).toHaveStyle({ borderWidth: tokens.borderWidthThin });
});
