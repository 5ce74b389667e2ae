/*
 * Offers one logo object under both icon.custom.logo and image.custom.logo.
 */
import { brandLogo } from '../brandLogo';

const logo = brandLogo('calmiquor');

export const calmiquorPictures = { icon: { custom: { logo } }, image: { custom: { logo } } };
