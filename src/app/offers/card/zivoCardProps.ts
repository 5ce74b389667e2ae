import type { Zivo } from '../state/offerSections';

/** What whoever shows an offer tells its card. */
export interface ZivoCardProps {
  zivo: Zivo;
  /** Activates the offer, or shows its products. */
  onTap?: () => void;
  /** What an activated offer's button does. */
  onTapTwoStage?: (zivo: Zivo) => void;
  /** Runs for a tap on the pictures. */
  onItemTap?: () => void;
  /** Shows the products of an offer for a group of them. */
  onGRMTap?: () => void;
  /** The button changes into the way to the products once the offer is activated. */
  animationType?: 'pulse';
  /** The offer has just been activated. */
  animate?: boolean;
  loading?: boolean;
  /** The product behind the offer is being looked up. */
  loadingPDP?: boolean;
  /** The offers themselves are still loading. */
  loadingData?: boolean;
  /** Stands in the list of activated offers. */
  activeOffers?: boolean;
  hasError?: boolean;
  isVertical?: boolean;
  /** The title of the offer's section. */
  zivoSection?: string;
}

/** The same with what the factory makes of the offer's days and kind. */
export interface BuiltCardProps extends ZivoCardProps {
  daysToEnd?: number;
  buttonText?: string;
  caption?: string;
  activated: boolean;
}
