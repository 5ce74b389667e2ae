import type { ButtonProps } from '../button/Button';
import type { CounterProps } from '../counter/Counter';

/** What both product cards show of a product. */
export interface ProductInfo {
  name?: string;
  manufacturer?: string;
  pictureUri?: string;
  rating?: number;
  price?: string;
  oldPrice?: string;
  /** The product has a discount of its maker's programme. */
  manufacturerDiscount?: boolean;
  buttonProps?: ButtonProps;
  /** Stands in the button's place once the product is in the cart. */
  counterProps?: CounterProps;
}
