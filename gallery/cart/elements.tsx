import { useState } from 'react';
import { View } from 'react-native';
import { IconText, ModalOneFieldForm, SummarySection } from '~/app/cart/shared';
import { ActionFooter } from '~/app/components/action-footer';
import { Button } from '~/app/components/button';
import { CepInput } from '~/app/components/cep-input';
import { CartItemQtySelectField } from '~/app/components/quantity-field';
import { Toast } from '~/app/components/toast';

const nothing = () => undefined;
const price = (value: number, label: string) => ({ value, label });

function Quantity() {
  const [quantity, setQuantity] = useState(7);
  return (
    <CartItemQtySelectField
      value={quantity}
      accessibilityLabel="Seletor de quantidade"
      shouldAllowQtyChange={async () => true}
      onValueChange={setQuantity}
    />
  );
}

function OneField() {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button.Secondary text="Calcular frete" onTap={() => setVisible(true)} />
      <ModalOneFieldForm
        zipCodeInput
        visible={visible}
        title="Para onde vamos enviar?"
        label="CEP"
        buttonText="Calcular"
        onSubmit={nothing}
        onClose={() => setVisible(false)}
      />
    </>
  );
}

export const elements = {
  'Quantity picker': Quantity,
  'Postal code': () => (
    <View>
      <IconText icon="icon.custom.schedule.boxDeliveryArrow" text="Calcule o frete" />
      <CepInput slim label="CEP" zipCode="01310100" />
      <CepInput slim label="CEP" zipCode="00000000" cepProblem="verify" clearField={nothing} />
    </View>
  ),
  'Form of one field': OneField,
  Summary: () => (
    <SummarySection
      cart={{ oldSubtotal: price(59.7, 'R$ 59,70'), discount: price(9.7, 'R$ 9,70') }}
      shippings={[{ price: price(0, 'R$ 0,00') }]}
    />
  ),
  Toast: () => (
    <View style={{ height: 120 }}>
      <Toast
        isVisible
        color="#138647"
        icon="icon.custom.checkCertificate"
        title="Cupom ativado!"
        onClose={nothing}
      />
    </View>
  ),
  "A page's one action": () => <ActionFooter text="Adicionar endereço" />,
};
