import { FeatureContract } from '../core/FeatureContract';

/** The customer's cart. */
export abstract class CartProvider extends FeatureContract {
  abstract readonly state: { simpleProductList: { qty: number }[] };
  abstract subscribe(listener: () => void): () => void;
  /** Takes the products that the device has kept into the state. */
  abstract loadLocalSimpleProductList(): Promise<void>;
}
