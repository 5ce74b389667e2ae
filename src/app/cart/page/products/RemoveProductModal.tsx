import { AlertContent } from '~/app/components/alert-content';
import { ModalComponent } from '~/app/components/modal';
import { Localized } from '~/app/core/texts';

interface RemoveProductModalProps {
  isVisible: boolean;
  onCancel: () => void;
  onRemove: () => void;
}

/** Asks once more. A double tap on the bin must not close it. */
export function RemoveProductModal({ isVisible, onCancel, onRemove }: RemoveProductModalProps) {
  const { title, description } = Localized.strings.cart.remove;
  return (
    <ModalComponent dontCloseOnTapOutside isVisible={isVisible} onClose={onCancel}>
      <AlertContent
        title={title}
        description={description}
        neutral={{ onTap: onCancel }}
        alert={{ onTap: onRemove }}
      />
    </ModalComponent>
  );
}
