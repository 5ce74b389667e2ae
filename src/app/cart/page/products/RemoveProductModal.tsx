import { useState } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { ModalComponent } from '~/app/components/modal';
import { Localized } from '~/app/core/texts';

interface RemoveProductModalProps {
  /** The product's name; nothing closes the question. */
  product?: string;
  onCancel: () => void;
  onRemove: () => void;
}

/** Asks once more. A double tap on the bin must not close it. */
export function RemoveProductModal({ product, onCancel, onRemove }: RemoveProductModalProps) {
  // It stays in view until the question has faded.
  const [shown, setShown] = useState(product);
  if (product && product !== shown) setShown(product);
  const { title, description } = Localized.strings.cart.remove;
  return (
    <ModalComponent dontCloseOnTapOutside isVisible={Boolean(product)} onClose={onCancel}>
      <AlertContent
        title={title}
        description={description(shown ?? '')}
        neutral={{ onTap: onCancel }}
        alert={{ onTap: onRemove }}
      />
    </ModalComponent>
  );
}
