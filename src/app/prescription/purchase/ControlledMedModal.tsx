import { useState } from 'react';
import { ModalComponent } from '~/app/components/modal';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { captureException } from '~/app/core/logging';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { CepCheck } from './CepCheck';
import { ChangeDeliveryModal } from './ChangeDeliveryModal';
import { DeliveryForm } from './DeliveryForm';
import { StartPage } from './StartPage';

export const Pages = { START: 'startPage', CEP: 'cepCheckPage', FORM: 'form' } as const;
type Page = (typeof Pages)[keyof typeof Pages];

interface ControlledMedModalProps {
  isVisible: boolean;
  sku: number;
  addToCart: (sku: number) => Promise<unknown>;
  dismissModal: () => void;
  initialPage?: Page;
}

/** Leads through the purchase of a controlled medicine: from a store, or with its prescription to the customer's home. */
export function ControlledMedModal(props: ControlledMedModalProps) {
  const { isVisible, sku, addToCart, dismissModal, initialPage = Pages.START } = props;
  const [step, setStep] = useState<Page>(initialPage);
  const [zipCode, setZipCode] = useState('');
  /** The postal code that was typed, once the medicine is known to be delivered there. */
  const [deliveredTo, setDeliveredTo] = useState('');
  const defaultZipCode = useContainer(UserProvider, state => state.defaultAddress?.zipCode);
  const phone = useContainer(UserProvider, state => state.user?.phoneMobile);
  /** How the purchase arrives now, where the customer wanted it otherwise with another medicine. */
  const [changedTo, setChangedTo] = useState<DeliveryType>();
  /** Whoever had told the app of no place isn't asked for it again. Sooner, the page beneath would load anew under the form. */
  const leave = () => {
    const { zipCode: place } = Container.get(PlaceProvider).state;
    if (deliveredTo && !place)
      Container.get(GlobalAddressProvider).setZipCode(deliveredTo).catch(captureException);
    dismissModal();
  };
  const close = () => {
    setStep(Pages.START);
    leave();
  };
  const record = (type: DeliveryType) => async () => {
    const cart = Container.get(CartProvider);
    const before = await cart.getInitialDeliveryType();
    cart.setInitialDeliveryType(type);
    if (before && before !== type) setChangedTo(type);
  };
  if (changedTo && !isVisible) {
    return <ChangeDeliveryModal isVisible deliveryType={changedTo} onClose={() => setChangedTo(undefined)} />;
  }
  return (
    <ModalComponent isVisible={isVisible} onClose={close}>
      {step === Pages.START && (
        <StartPage
          sku={sku}
          addToCart={addToCart}
          onClose={leave}
          chooseDelivery={record(DeliveryType.compreretire_compreretire)}
          cepPage={() => setStep(Pages.CEP)}
        />
      )}
      {step === Pages.CEP && (
        <CepCheck
          initialValue={defaultZipCode}
          zipCode={zipCode}
          onChangeZipCode={setZipCode}
          back={() => setStep(Pages.START)}
          sku={sku}
          next={nextStep => {
            setDeliveredTo(zipCode);
            setStep(nextStep);
          }}
        />
      )}
      {step === Pages.FORM && (
        <DeliveryForm
          backStep={setStep}
          chooseDelivery={record(DeliveryType.receba_em_casa)}
          defaultPhone={phone ?? ''}
          sku={sku}
          addToCart={addToCart}
          dismissModal={leave}
        />
      )}
    </ModalComponent>
  );
}
