import { useState } from 'react';
import { navigate } from '../../../core/navigation';
import { ListWithIcon } from '../../../kit/ListWithIcon';
import type { ProductDetail, VariantOption } from '../../../providers/groupByPartner';
import { ModalSpecifications, toRows } from './ModalSpecifications';

interface EntriesProps {
  product: Partial<ProductDetail>;
  variantOptions?: readonly VariantOption[];
}

const chevron = { icon: 'chevron-right', size: 20 } as const;

/** The ways to all else that there is to know of a reward */
export function Entries({ product, variantOptions = [] }: EntriesProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { longDescription } = product;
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
      <ModalSpecifications
        visible={isOpen}
        productDetail={product}
        variantOptions={variantOptions}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
