/*
 * Checks how themes reach a component, how names are looked up, how a colour gets another opacity
 * and whether the token sets can be read. The first tests draw a `Probe` inside the providers and
 * read one field back as text, so they see what a real component would get. The last one needs no
 * drawing: it computes the contrast of fixed pairs of text and ground for every exported set.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ThemeLayer, useThemeRecord } from '../styling/ThemeContext';
import * as tokenSets from '../tokens/tokenSets';
import { convertRGBToRGBA } from './colors';
import { getTheme, type Theme } from './getTheme';
import { ThemeProvider } from './ThemeProvider';

const { BRAND_TOKENS, CALMITOV_TOKENS, PRAMEL_TOKENS } = tokenSets;

/**
 * `String` turns an absent field into the text "undefined", so a test can tell that a field is
 * missing.
 */
function Probe({ field }: { field: keyof Theme | 'hostField' }) {
  const theme = useThemeRecord<Record<string, unknown>>();
  return <Text testID={field}>{String(theme[field])}</Text>;
}

test('a provider without a theme gives the shared brand, and a record of the caller as it is', async () => {
  const { rerender } = await render(
    <ThemeProvider>
      <Probe field="name" />
    </ThemeProvider>,
  );
  expect(screen.getByTestId('name')).toHaveTextContent('quorcalmitov');

  await rerender(
    <ThemeProvider theme={PRAMEL_TOKENS}>
      <Probe field="name" />
    </ThemeProvider>,
  );
  // The sets themselves have no `name`; only the entries in `getTheme` add one. The text also
  // shows that nothing of the default theme is left after the change.
  expect(screen.getByTestId('name')).toHaveTextContent('undefined');
});

test('fields of an inner theme lie over the outer ones, which stay', async () => {
  await render(
    <ThemeProvider theme="calmiquor">
      <ThemeLayer theme={{ hostField: 'host', colorBrand500: 'red' }}>
        <Probe field="hostField" />
        <Probe field="colorBrand500" />
        <Probe field="colorBrand900" />
      </ThemeLayer>
    </ThemeProvider>,
  );
  expect(screen.getByTestId('hostField')).toHaveTextContent('host');
  expect(screen.getByTestId('colorBrand500')).toHaveTextContent('red');
  expect(screen.getByTestId('colorBrand900')).toHaveTextContent(BRAND_TOKENS.colorBrand900);
});

test('getTheme names the six themes and answers anything else with the plain Calmiquor set', () => {
  expect(getTheme('calmitov')).toEqual({ name: 'calmitov', ...CALMITOV_TOKENS });
  // "pramel" has a token set but no entry among the names. "constructor" is inherited by every
  // plain object, so a lookup that didn't ask for own keys would find a function.
  for (const unknown of [undefined, '', 'pramel', 'constructor']) {
    expect(getTheme(unknown)).toBe(BRAND_TOKENS);
  }
});

// The channels are taken from the parsed colour: 00, 78 and 8B become 0, 120 and 139. In the last
// case the colour's own 0.5 gives way to 0.16.
test.each([
  ['#00788B', 'rgba(0, 120, 139, 0.16)'],
  ['#fff', 'rgba(255, 255, 255, 0.16)'],
  ['rgba(1, 2, 3, 0.5)', 'rgba(1, 2, 3, 0.16)'],
])('%s takes another opacity', (color, expected) => {
  expect(convertRGBToRGBA(color, 0.16)).toBe(expected);
});

/**
 * Relative luminance as WCAG defines it, from 0 for black to 1 for white. The slices at 1, 3 and 5
 * need the form #RRGGBB.
 */
function luminance(hex: string) {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map(at => {
    const share = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/**
 * Sorting puts the darker one first, so the order of the arguments doesn't matter. White and black
 * give 1.05 / 0.05 = 21, equal colours 1.
 */
function contrast(one: string, other: string) {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const readablePairs: [text: tokenSets.ColorTokenName, ground: tokenSets.ColorTokenName][] = [
  ['colorContentWhite', 'colorBrand500'],
  ['colorContentWhite', 'colorBrand900'],
  ['colorBrand500', 'colorBrand100'],
  ['colorButtonLabelHighlightPrimaryEnabled', 'colorHighlight500'],
  ['colorButtonLabelHighlightSecondaryEnabled', 'colorBackgroundWhite'],
  ['colorContentWhite', 'colorHighlight900'],
  ['colorContentWhite', 'colorSubscription500'],
  ['colorSubscription500', 'colorSubscription100'],
  ['colorContent500', 'colorBackground100'],
  ['colorContentWhite', 'colorFeedbackInformative500'],
  ['colorContentWhite', 'colorFeedbackPositivePure'],
  ['colorContentWhite', 'colorFeedbackNegative500'],
  ['colorContentWhite', 'colorFeedbackNegativeAlternative500'],
  ['colorContent900', 'colorFeedbackWarning100'],
];

// Takes every runtime export of the module as a token set, so a new set is checked without being
// listed here, and an export of another kind would break the test.
test.each(Object.entries(tokenSets))('%s keeps its texts readable', (_, tokens) => {
  // 4.5 is the WCAG AA minimum for text of normal size. Comparing the filtered list with an empty
  // one makes a failure name the weak pairs.
  const tooWeak = readablePairs.filter(([text, ground]) => contrast(tokens[text], tokens[ground]) < 4.5);
  expect(tooWeak).toEqual([]);
});
