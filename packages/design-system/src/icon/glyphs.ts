import firstIcons from './firstIcons.json';

export interface Glyph {
  paths: string[];
  /** The fills of a glyph in several colours, path by path. */
  attrs: { fill?: string }[];
}

interface IcoMoonIcon {
  icon: Glyph;
  properties: { name: string };
}

export const GRID = 24;

const glyphs = new Map<string, Glyph>();

export function addGlyphs(icons: readonly IcoMoonIcon[]): void {
  for (const { icon, properties } of icons) glyphs.set(properties.name, icon);
}
addGlyphs(firstIcons);

/** In milliseconds. */
const RETRY_AFTER = 3000;
let loading: Promise<void> | undefined;

async function fetchGlyphs(): Promise<void> {
  try {
    addGlyphs((await import('./iconSet')).icoMoonConfig.icons);
  } catch {
    await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    await fetchGlyphs();
  }
}

/** Ends when the icons that an app's first screen does without are there too. */
export function loadGlyphs(): Promise<void> {
  loading ??= fetchGlyphs();
  return loading;
}

/** Categories name their icons in the back end, so an unknown name still gets a picture, once all have come. */
export const findGlyph = (name: string) => glyphs.get(name) ?? glyphs.get('default');
