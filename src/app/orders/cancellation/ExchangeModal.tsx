import { Button } from '~/app/components/button';
import { ModalComponent } from '~/app/components/modal';
import { toStores } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { ExchangeConditions, ReturnPicture } from './exchangeConditions';
import { CancellationTitle } from './pieces';

interface ExchangeModalProps {
  visible: boolean;
  closeModal: () => void;
}

/** How products are exchanged or returned in a store, and the way to one. */
export function ExchangeModal({ visible, closeModal }: ExchangeModalProps) {
  const { infoChangeReturn, modal } = Localized.strings.cancellationOrder;
  function findStore() {
    closeModal();
    toStores()?.();
  }
  return (
    <ModalComponent bottom isVisible={visible} onClose={closeModal}>
      <ReturnPicture />
      <CancellationTitle text={infoChangeReturn.title5} center bold />
      <ExchangeConditions />
      <Button.BuyAndPickup expanded text={modal.buttonFooter} accessibilityRole="button" onTap={findStore} />
    </ModalComponent>
  );
}
