import type { Ref } from 'react';
import type { AddToCartProps } from '~/app/catalogue';
import type { CartItem } from '~/app/core/cart';
import type { ProgrammeAnswer } from '~/app/laboratory';
import type { AddToCart } from './AddToCart';

/** A new quantity of a product that the cart holds. */
export interface QuantityChange {
  previousQty: number;
  currentQty: number;
  update: CartItem[];
}

/** What the button and the stepper ask for. */
interface CartHandlers {
  onAddToCart?: (items: CartItem[]) => unknown;
  onUpdateToCart?: (change: QuantityChange) => unknown;
  onRemoveFromCart?: (items: CartItem[]) => unknown;
}

/** Where the control stands, and what its owner does in its place. */
export interface AddCartCompleteProps extends AddToCartProps, CartHandlers {
  position?: 'center' | 'flex-start' | 'flex-end';
  isBlackFriday?: boolean;
  /** The owner's quantity, in place of the cart's. */
  qtyCart?: number;
  /** The stepper shows before the product is in the cart. */
  showStepper?: boolean;
  /** The product page's bounds: from 1 to the maximum. */
  maxPdp?: boolean;
  minPdp?: boolean;
  isLoading?: boolean;
  /** Height of a footer that messages must stay clear of. */
  fixedFooterHeight?: number;
  /** Leads through the purchase of a controlled medicine. */
  controlMedV3?: () => void;
  /** Hears what a laboratory's programme said of the product. */
  handleUpdateProduct?: (preAuth: ProgrammeAnswer['preAuth']) => void;
  ref?: Ref<AddToCart>;
}
