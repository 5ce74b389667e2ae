import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { render } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { ThemeProvider } from '../theme/ThemeProvider';
import { BRAND_TOKENS } from '../tokens/tokenSets';
import { Icon, type IconProps } from './Icon';
import { ICON_NAMES } from './iconSet';

async function drawn(props: IconProps) {
  const { root, unmount } = await render(
    <ThemeProvider theme="calmiquor">
      <Icon {...props} />
    </ThemeProvider>,
  );
  const [path] = root?.queryAll(({ type }) => type === 'RNSVGPath') ?? [];
  await unmount();
  return { shape: path?.props.d, color: path?.props.fill.payload };
}

test('a symbol draws the same glyph with and without its prefix', async () => {
  expect(await drawn({ symbol: 'zqicon-plus' })).toEqual(await drawn({ symbol: 'plus' }));
});

test('the colour wins over the name of a token', async () => {
  const colorName = 'colorBrandPure';
  const red = await drawn({ symbol: 'plus', color: 'red', colorName });
  expect(red.color).toBe(processColor('red'));
  const { color } = await drawn({ symbol: 'plus', colorName });
  expect(color).toBe(processColor(BRAND_TOKENS[colorName]));
});

function sourcesIn(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap(entry => {
    if (entry.name === 'node_modules') return [];
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return sourcesIn(path);
    return /\.tsx?$/.test(path) && !path.includes('.test.') ? [path] : [];
  });
}

test('every icon that the app names has a glyph', () => {
  const root = join(__dirname, '../../../..');
  const missing = ['src', 'packages', 'backend'].flatMap(folder =>
    sourcesIn(join(root, folder)).flatMap(path =>
      [...readFileSync(path, 'utf8').matchAll(/'zqicon-([a-z-]+)'/g)]
        .filter(([, name]) => !ICON_NAMES.includes(name ?? ''))
        .map(([symbol]) => `${symbol} in ${path}`),
    ),
  );
  expect(missing).toEqual([]);
});
