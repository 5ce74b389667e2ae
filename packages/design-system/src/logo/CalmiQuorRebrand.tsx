/*
 * Draws the calmiquor artwork in the boxes of MAP_SIZE_CALMIQUOR_REBRAND, in its own colours or
 * wholly in black or white. CalmiQuorRebrand picks a component by `type`, turns the size name into
 * a box and hands that box on to Logo.
 */
import { Logo } from './Logo';
import { type LogoBox, type LogoSize, MAP_SIZE_CALMIQUOR_REBRAND } from './logoSizes';

interface ArtworkProps {
  size: LogoBox;
}

export const CalmiquorRebrandColored = ({ size }: ArtworkProps) => <Logo name="calmiquor" size={size} />;
export const CalmiquorRebrandBlack = ({ size }: ArtworkProps) => (
  <Logo name="calmiquor" size={size} color="black" />
);
export const CalmiquorRebrandWhite = ({ size }: ArtworkProps) => (
  <Logo name="calmiquor" size={size} color="white" />
);

/**
 * The keys are also the values that `type` accepts, so an entry added here widens the prop by
 * itself.
 */
const ARTWORK = {
  colored: CalmiquorRebrandColored,
  black: CalmiquorRebrandBlack,
  white: CalmiquorRebrandWhite,
};

export interface CalmiQuorRebrandProps {
  type?: keyof typeof ARTWORK;
  size?: LogoSize;
}

export function CalmiQuorRebrand({ type = 'colored', size = 'small' }: CalmiQuorRebrandProps) {
  const Artwork = ARTWORK[type];
  return <Artwork size={MAP_SIZE_CALMIQUOR_REBRAND[size]} />;
}
