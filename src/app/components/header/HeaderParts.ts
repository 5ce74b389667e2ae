import type { ComponentType } from 'react';
import { StateContainer } from '~/app/core/StateContainer';

export interface SearchNavbarProps {
  hasBarCode?: boolean;
  isFloatingHeader?: boolean;
  showCancelButton?: boolean;
  showBackButton?: boolean;
  showTrailingButton?: boolean;
  clearOnSubmit?: boolean;
  placeholder?: string;
  modalBarcodeClosed?: boolean;
  isPdpSearchInput?: boolean;
  onValueChange?: (text: string) => void;
  onSubmitEditing?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onCancel?: () => void;
}

export interface SearchHistoryOverlayProps {
  staticPosition?: boolean;
  searchTerm: string;
  visible: boolean;
  onClose: () => void;
  onTapTerm: (term: string) => void;
  screenName: string;
  /** Products chosen in it count as suggestions of the home page. */
  placedAtHome?: boolean;
}

export interface CartLine {
  sku?: number | string | null;
  skuString?: string | null;
  qty: number;
}

/** The cart as the badge sees it. */
export interface CartSource {
  state: { simpleProductList?: readonly CartLine[] | null };
  subscribe(listener: () => void): () => void;
  loadLocalSimpleProductList(): Promise<void>;
}

interface Parts {
  SearchNavbar?: ComponentType<SearchNavbarProps>;
  SearchHistoryOverlay?: ComponentType<SearchHistoryOverlayProps>;
  /** Listens from when it is drawn until it calls `onClose`. */
  SearchVoice?: ComponentType<{ onClose: () => void }>;
  GlobalAddress?: ComponentType;
  cart?: CartSource;
}

class HeaderParts extends StateContainer<Parts> {
  state: Parts = {};
}

/**
 * What features lend the header, which may not import them. A feature's index registers its part:
 * `headerParts.setState({ SearchNavbar })`.
 */
export const headerParts = new HeaderParts();
