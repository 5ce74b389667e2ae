import { useState } from 'react';
import { View } from 'react-native';
import { AlertContent } from '~/app/components/alert-content';
import {
  BottomSheet,
  BottomSheetHeaderShimmer,
  type BottomSheetProps,
  StyledText,
  TextContainer,
  WarnContainer,
} from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { ModalBottomComponent, ModalComponent } from '~/app/components/modal';
import { PrivacyNotice } from '~/app/components/privacy-notice';
import { Body, H2 } from '~/app/components/typography';

const nothing = () => undefined;
const words = 'O endereço escolhido muda os preços, o frete e os produtos disponíveis para a sua região. ';

const sheet = (props: Partial<BottomSheetProps>) => () => (
  <View style={{ height: 380 }}>
    <BottomSheet onClose={nothing} {...props}>
      <TextContainer selfAlign>
        <StyledText>{words.repeat(2)}</StyledText>
      </TextContainer>
      <View style={{ padding: 16 }}>
        <Button.Primary expanded text="Entendi" />
      </View>
    </BottomSheet>
  </View>
);

function Modals() {
  const [open, setOpen] = useState<'middle' | 'bottom'>();
  const content = (
    <>
      <H2>Receita obrigatória</H2>
      <Body>{words}</Body>
    </>
  );
  return (
    <View style={{ gap: 8 }}>
      <Button.Secondary text="ModalComponent" onTap={() => setOpen('middle')} />
      <Button.Secondary text="ModalBottomComponent" onTap={() => setOpen('bottom')} />
      <ModalComponent isVisible={open === 'middle'} onClose={() => setOpen(undefined)}>
        {content}
      </ModalComponent>
      <ModalBottomComponent isVisible={open === 'bottom'} onClose={() => setOpen(undefined)}>
        {content}
      </ModalBottomComponent>
    </View>
  );
}

export const overlays = {
  'Modals: press to open': Modals,
  'BottomSheet with its handle': sheet({ title: 'Endereço de entrega', subtitle: 'Rua das Flores, 100' }),
  'BottomSheet with a close button': sheet({
    title: 'Ordenar',
    hideDragIndicator: true,
    showCloseButton: true,
  }),
  'BottomSheet of terms': sheet({ title: 'Termos de uso', fromTerm: true }),
  'BottomSheetHeaderShimmer, while a title loads': BottomSheetHeaderShimmer,
  'AlertContent, for the card of a modal': () => (
    <AlertContent title="Remover endereço?" description="Ele sai da sua lista." neutral={{}} alert={{}} />
  ),
  'A warning inside a sheet': () => (
    <WarnContainer>
      <Body>Seu pedido tem itens pesados.</Body>
    </WarnContainer>
  ),
  PrivacyNotice,
};
