import { getTheme } from '../theme/getTheme';
import { BRAND_TOKENS as tokens } from '../tokens/tokenSets';
import { getColors, getTagColors } from './tagColors';

test('the campaign has a colour of its own in each brand', () => {
  const value = (name: string) => getColors(getTheme(name)).pair['black-friday'];
  expect(value('calmiquor')).toMatchObject({
    labelBGColor: tokens.colorBackgroundBlack,
    valueBGColor: '#32B9C5',
  });
  expect(value('calmitov').valueBGColor).toBe('#EE7B56');
  expect(getColors(tokens).secondary['black-friday'].labelBGColor).toBe('#EE7B56');
});

test('a colour word gives a light box with strong text and a strong box with white text', () => {
  expect(getTagColors(tokens, 'red')).toEqual({
    pair: {
      labelBGColor: tokens.colorTagRed100,
      labelColor: tokens.colorTagRed700,
      valueBGColor: tokens.colorTagRed700,
      valueColor: tokens.colorContentWhite,
    },
    primary: { labelBGColor: tokens.colorTagRed700, labelColor: tokens.colorContentWhite },
    secondary: { labelBGColor: tokens.colorTagRed100, labelColor: tokens.colorTagRed700 },
  });
});
