import type { Product } from '~/app/catalogue';
import type { PbmActivationResult } from '~/app/laboratory';

type Shown = 'sku' | 'skuString' | 'name' | 'brand' | 'image' | 'packageQty' | 'categoria' | 'subCategoria';
type Known = 'seller' | 'availability' | 'pbm' | 'isBenvira' | 'bestPrice';

export interface ProgrammeSite {
  /** Where customers join the laboratory's programme, when it has a site of its own */
  pbmExternalSignUpUrl?: string | null;
}

/** What the pages of a new subscription are told by whoever opens them. */
export interface SubscriptionFlowParams {
  /** With the units to subscribe */
  product: Pick<Product, Shown | Known> & ProgrammeSite & { qty: number };
  from: 'PDP' | 'CartPage';
  /** Leads back to where the way began. */
  navigationPage: () => void;
  successMessage: () => void;
  /** Told of each laboratory's discount that was activated on the way. */
  handleActivatePbmDiscount?: (discount: PbmActivationResult) => void;
}
