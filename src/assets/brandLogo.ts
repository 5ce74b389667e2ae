/*
 * Turns a design-system logo into a Picture, using its shapes as layers.
 */
import { type LogoName, logoArtwork } from '@zq-bc/design-system';
import type { Picture } from './picture';

export const brandLogo = (name: LogoName): Picture => {
  const { box, shapes } = logoArtwork[name];
  return { box, layers: shapes as Picture['layers'] };
};
