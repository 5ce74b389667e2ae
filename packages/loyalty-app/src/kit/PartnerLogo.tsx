/*
 * Turns a partner's key into its logo, and an unknown or missing key into the NotFound picture.
 */
import { PartnerImages } from './PartnerImages';
import type { PictureProps } from './picture';

/**
 * A new partner needs an entry here as well as a picture in PartnerImages. Key and picture name
 * may differ, as with "vunn-bexo" and Bexo.
 */
const logos: Readonly<Record<string, keyof typeof PartnerImages | undefined>> = {
  'pomar-doce': 'PomarDoce',
  ultri: 'Ultri',
  calmitov: 'Calmitov',
  'calmi-quor': 'CalmiQuor',
  casteli: 'Casteli',
  tellmark: 'Tellmark',
  'vunn-bexo': 'Bexo',
  vlo: 'VLO',
};

export interface PartnerLogoProps extends Pick<PictureProps, 'style'> {
  /** The partner's key, such as "pomar-doce". */
  partnerName?: string;
  size?: number;
}

export function PartnerLogo({ partnerName = '', size, style }: PartnerLogoProps) {
  // The own-property check keeps inherited names such as "constructor" from being taken for
  // partners.
  const name = (Object.hasOwn(logos, partnerName) && logos[partnerName]) || 'NotFound';
  const Logo = PartnerImages[name];
  // Tellmark is given a width only, and its height is left to the picture.
  return <Logo width={size} height={name === 'Tellmark' ? undefined : size} style={style} />;
}
