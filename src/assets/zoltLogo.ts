import { zoltArtwork } from '@zq-bc/design-system';
import type { Picture } from './picture';

export const zoltLogo: Picture = { box: zoltArtwork.box, layers: zoltArtwork.shapes as Picture['layers'] };
