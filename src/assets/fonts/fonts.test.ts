import { BRAND_TOKENS, CALMITOV_TOKENS } from '@zq-bc/design-system';
import { calmiquorTheme, calmitovTheme } from '~/app/core/theme';
import { embeddedFonts } from './embeddedFonts';
import { registerFonts } from './index.web';

const leaves = (tree: object): string[] =>
  Object.values(tree).flatMap(entry => (typeof entry === 'string' ? entry : leaves(entry)));

const asked = new Set([
  ...leaves(calmitovTheme.fontFamily),
  ...leaves(calmiquorTheme.fontFamily),
  ...[CALMITOV_TOKENS, BRAND_TOKENS].map(tokens => tokens.fontFamilyGlobal),
  'Open Sans',
]);

/** What the browser is told, without a browser. */
function registeredFaces(): string[] {
  const style = { textContent: '' };
  Object.assign(globalThis, { document: { createElement: () => style, head: { append: () => undefined } } });
  registerFonts();
  Reflect.deleteProperty(globalThis, 'document');
  return [...style.textContent.matchAll(/font-family:"([^"]+)"/g)].map(([, name]) => name as string);
}

test('phones and browsers have every font that the themes name', () => {
  const onPhones = embeddedFonts.android.fonts.map(({ fontFamily }) => fontFamily);
  const inBrowsers = registeredFaces();
  expect([...asked].filter(name => !onPhones.includes(name) || !inBrowsers.includes(name))).toEqual([]);
});
