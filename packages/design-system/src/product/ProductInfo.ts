import type { ButtonProps } from '../button/Button';
import type { CounterProps } from '../counter/Counter';
import type { ProductNameProps } from './ProductName';

/** What both product cards show of a product. */
export interface ProductInfo extends ProductNameProps {
  testID?: string;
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
