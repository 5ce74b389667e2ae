/*
 * Puts this brand's logo at the same two paths, sharing one object.
 */
import { brandLogo } from '../brandLogo';

const logo = brandLogo('calmitov');

export const calmitovPictures = { icon: { custom: { logo } }, image: { custom: { logo } } };
