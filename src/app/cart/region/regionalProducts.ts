import { sellerIsZQ } from '~/app/core/address';
import type { SimpleProductInput } from '~/app/data/graphql/operations.generated';
import { isControlledMedicine } from '~/app/prescription';

/** What the rules read of a product, in whatever list it stands. */
export interface RegionalProduct {
  sku?: number | null;
  skuString?: string | null;
  qty?: number | null;
  nrp?: string | null;
  seller?: { id?: string | null; name?: string | null } | null;
  cdSubCategoria?: number | null;
  codTarja?: number | null;
  price?: { value?: number | null } | null;
  availability?: { hasStock?: boolean | null } | null;
  /** The product is sold only where the delivery's postal code gives access to it. */
  accessAvailability?: boolean | null;
}

/** Of the group's own stores, free to buy, and out of the regular stock: only some regions can get it. */
export const isRegional = (product?: RegionalProduct | null): boolean =>
  Boolean(product?.availability) &&
  (!product?.seller?.id || sellerIsZQ(product.seller.id)) &&
  !isControlledMedicine(product as RegionalProduct) &&
  !product?.availability?.hasStock;

/** How the back end is asked about a product. */
export const mapProduct = (product: RegionalProduct, qty?: number): SimpleProductInput => ({
  sku: product.sku,
  skuString: product.skuString,
  qty: qty ?? product.qty ?? 1,
  nrp: product.nrp,
  sellerId: product.seller?.id,
  sellerName: product.seller?.name,
  cdSubCategoria: product.cdSubCategoria,
  unitPrice: product.price?.value,
  accessAvailability: product.accessAvailability,
});
