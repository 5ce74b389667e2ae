import { brandLogo } from './brandLogo';
import { calmiquorPictures } from './calmiquor';
import { calmitovPictures } from './calmitov';
import { icons } from './common/icons';
import { backgrounds, images } from './common/images';
import { type AssetLeaf, type AssetTree, icon, type Picture } from './picture';

export type { AssetTree, Layer, Paint, Picture } from './picture';

const isLeaf = (entry: AssetLeaf | AssetTree): entry is AssetLeaf =>
  typeof entry === 'string' || 'layers' in entry;

/** A brand's table: every common picture, with the brand's own in place of those of the same name. */
function withOwn(common: AssetTree, own: AssetTree): AssetTree {
  const table: Record<string, AssetLeaf | AssetTree> = { ...common };
  for (const [name, entry] of Object.entries(own)) {
    const known = common[name];
    table[name] = known && !isLeaf(known) && !isLeaf(entry) ? withOwn(known, entry) : entry;
  }
  return table;
}

const logo = brandLogo('quor');

/** Every picture of the app by its path; the paths are dotted: "icon.atomic.close". */
export const commonAsset: AssetTree = withOwn(
  { icon: icons, image: images, background: backgrounds },
  { icon: { custom: { logo } }, image: { custom: { logo } } },
);
export const calmitovAsset = withOwn(commonAsset, calmitovPictures);
export const calmiquorAsset = withOwn(commonAsset, calmiquorPictures);

const brands: Record<string, AssetTree> = { calmitov: calmitovAsset, calmiquor: calmiquorAsset };

/** The table of the brand of that name, or the common one. */
export const assetsOf = (brand: string): AssetTree => brands[brand] ?? commonAsset;

/** The picture at a path such as "image.custom.benvira[greenBack]"; nothing when there is none. */
export function findPicture(table: AssetTree, path: string): Picture | undefined {
  let entry: AssetLeaf | AssetTree | undefined = table;
  for (const name of path.split(/[.[\]]+/).filter(Boolean)) {
    entry = entry && !isLeaf(entry) && Object.hasOwn(entry, name) ? entry[name] : undefined;
  }
  if (entry === undefined || !isLeaf(entry)) return undefined;
  return typeof entry === 'string' ? icon(entry) : entry;
}
