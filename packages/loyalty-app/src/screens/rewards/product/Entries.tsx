/*
 * Lists the links from a reward to its description, its specifications and the stores that have
 * it, each shown only when there is something behind it. Description and stores are pages of their
 * own, which get what they need as route parameters; the specifications open in a window over this
 * page.
 */
import { useState } from 'react';
import { navigate } from '../../../core/navigation';
import { ListWithIcon } from '../../../kit/ListWithIcon';
import type { ProductDetail, ProductSku, VariantOption } from '../../../providers/groupByPartner';
import { ModalSpecifications, toRows } from './ModalSpecifications';

interface EntriesProps {
  product: Partial<ProductDetail>;
  sku?: ProductSku;
  variantOptions?: readonly VariantOption[];
}

const chevron = { icon: 'chevron-right', size: 20 } as const;

/** The ways to all else that there is to know of a reward */
export function Entries({ product, sku, variantOptions = [] }: EntriesProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { longDescription, showLocations } = product;
  // The entry for specifications depends on the same toRows that fills the window, so it can't
  // open an empty one. The stores entry needs a sku, because the page it leads to searches by that
  // sku's partner code and repository id.
  return (
    <>
      {longDescription && (
        <ListWithIcon
          isIconRight
          withSeparator
          title="Detalhes do produto"
          iconSourceRight={chevron}
          onPress={() => navigate('ProductDetailDescription', { longDescription })}
        />
      )}
      {toRows(product, variantOptions).length > 0 && (
        <ListWithIcon
          isIconRight
          withSeparator
          title="Especificações"
          iconSourceRight={chevron}
          onPress={() => setIsOpen(true)}
        />
      )}
      {showLocations && sku && (
        <ListWithIcon
          isIconRight
          withSeparator
          title="Lojas perto de você"
          iconSourceRight={chevron}
          onPress={() =>
            navigate('StoreAvailability', { partnerCode: sku.partnerCode, sku: sku.repositoryId })
          }
        />
      )}
      <ModalSpecifications
        visible={isOpen}
        productDetail={product}
        variantOptions={variantOptions}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
