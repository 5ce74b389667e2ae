import icoMoonConfig from './icoMoonConfig.json';

export interface Glyph {
  paths: string[];
  /** The fills of a glyph in several colours, path by path. */
  attrs: { fill?: string }[];
}

const glyphs = new Map<string, Glyph>(
  icoMoonConfig.icons.map(({ icon, properties }) => [properties.name, icon]),
);

export const ICON_LIST = icoMoonConfig.icons.map(({ properties }) => properties);
export const ICON_NAMES = ICON_LIST.map(({ name }) => name);
export const GRID = icoMoonConfig.height;

/** Categories name their icons in the back end, so an unknown name still gets a picture. */
export const findGlyph = (name: string) => glyphs.get(name) ?? glyphs.get('default');

export { icoMoonConfig };
