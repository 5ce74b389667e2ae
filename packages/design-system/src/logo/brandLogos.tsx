/*
 * Small components that fix a logo's name, its size map and, for some, one colour, so that a
 * caller chooses no more than a size name. The map turns that name into the box Logo draws into.
 */
import { Logo } from './Logo';
import {
  type LogoSize,
  MAP_SIZE_CALMIQUOR,
  MAP_SIZE_CALMITOV,
  MAP_SIZE_MERFO,
  MAP_SIZE_QUOR,
} from './logoSizes';

interface BrandLogoProps {
  size?: LogoSize;
}

export const QuorColored = ({ size = 'small' }: BrandLogoProps) => (
  <Logo name="quor" size={MAP_SIZE_QUOR[size]} />
);
/**
 * The colour replaces the fills and strokes a shape has; one without a fill stays unfilled.
 */
export const QuorWhite = ({ size = 'small' }: BrandLogoProps) => (
  <Logo name="quor" size={MAP_SIZE_QUOR[size]} color="white" />
);
export const QuorBlack = ({ size = 'small' }: BrandLogoProps) => (
  <Logo name="quor" size={MAP_SIZE_QUOR[size]} color="black" />
);

export const Calmiquor = ({ size = 'small' }: BrandLogoProps) => (
  <Logo name="calmiquor" size={MAP_SIZE_CALMIQUOR[size]} />
);
export const Calmitov = ({ size = 'small' }: BrandLogoProps) => (
  <Logo name="calmitov" size={MAP_SIZE_CALMITOV[size]} />
);
export const Merfo = ({ size = 'small' }: BrandLogoProps) => (
  <Logo name="merfo" size={MAP_SIZE_MERFO[size]} />
);
