import {
  Button,
  Callout,
  CopyToast,
  Dialog,
  type DialogProps,
  InfoModal,
  MessageBar,
  ModalView,
  type ModalViewProps,
  Text,
  Tooltip,
} from '@zq-bc/loyalty-app/src/kit';
import { Dialog as CouponDialog } from '@zq-bc/loyalty-app/src/screens/exchange/CouponDialog';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const noop = () => undefined;

function Opener({
  text,
  children,
}: {
  text: string;
  children: (visible: boolean, close: () => void) => ReactNode;
}) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button small text={text} onPress={() => setVisible(true)} />
      {children(visible, () => setVisible(false))}
    </>
  );
}

const dialog = (text: string, props: DialogProps) => (
  <Opener text={text}>
    {(visible, close) => (
      <Dialog
        {...props}
        visible={visible}
        onClose={close}
        onPressPrimaryButton={close}
        onPressSecondaryButton={close}
        onPressDeleteButton={close}
      />
    )}
  </Opener>
);

const sheet = (text: string, props: ModalViewProps) => (
  <Opener text={text}>
    {(visible, close) => (
      <ModalView
        {...props}
        visible={visible}
        onClose={close}
        onPressPrimaryButton={close}
        onPressSecondaryButton={close}
      />
    )}
  </Opener>
);

const longText = 'O prêmio chega em até 15 dias úteis no endereço do seu cadastro. '.repeat(24);

export const overlays = inKit({
  Dialog: () => (
    <View style={{ gap: 8 }}>
      {dialog('Remover', {
        hasHeader: true,
        titleHeader: 'Remover item',
        label: 'Quer mesmo tirar este prêmio da sua sacola?',
        isDeleteDialog: true,
        textDeleteButton: 'Remover',
        iconDelete: 'trash-alt',
      })}
      {dialog('Deu certo', {
        status: 'success',
        title: 'Troca feita!',
        label: 'Enviamos o voucher para o seu e-mail.',
        hasPrimaryButton: true,
        textPrimaryButton: 'Ver minhas trocas',
        hasSecondaryButton: true,
        textSecondaryButton: 'Voltar ao início',
      })}
      {dialog('Deu errado', {
        hasHeader: true,
        status: 'error',
        title: 'Não foi possível trocar',
        label: longText,
        hasPrimaryButton: true,
        textPrimaryButton: 'Tentar novamente',
      })}
    </View>
  ),
  ModalView: () => (
    <View style={{ gap: 8 }}>
      {sheet('Com seta', {
        titleHeader: 'Consultar disponibilidade',
        children: <Text>Informe seu CEP para saber se entregamos aí.</Text>,
        hasPrimaryButton: true,
        textPrimaryButton: 'Consultar',
        hasSecondaryButton: true,
        textSecondaryButton: 'Agora não',
      })}
      {sheet('Alta, fecha por fora', {
        titleHeader: 'Escolha outro parceiro',
        closeHeader: true,
        closeOutsideModal: true,
        children: <Text>{longText}</Text>,
      })}
      {sheet('Com ícone', {
        titleHeader: 'Retirada',
        hasImage: true,
        hasIcon: true,
        titleImage: 'Nenhuma loja por perto',
        labelImage: 'Tente outro CEP ou receba em casa.',
        hasPrimaryButton: true,
        textPrimaryButton: 'Entendi',
      })}
    </View>
  ),
  'Coupon dialog': () => (
    <Opener text="Cupom">
      {(visible, close) => (
        <CouponDialog
          data={{ copyCode: 'ZOLT10' }}
          visible={visible}
          closeModal={close}
          handleContinue={close}
        />
      )}
    </Opener>
  ),
  InfoModal: () => (
    <Opener text="Zolt + dinheiro">
      {(visible, close) => (
        <InfoModal
          visible={visible}
          onClose={close}
          data={[
            { imageUrl: '', text: 'Escolha o prêmio e quantos zolt quer usar' },
            { imageUrl: '', text: 'Pague o que falta com o cartão de crédito que já está no seu cadastro' },
          ]}
        />
      )}
    </Opener>
  ),
  MessageBar: () => (
    <View style={{ gap: 8 }}>
      <MessageBar
        status="neutral"
        icon="question-circle"
        text={'Precisa de ajuda? \n<b>Fale com a gente pelo chat.</b>'}
        showIconNavigation
        onPress={noop}
      />
      <MessageBar status="success" text="Seu endereço foi <b>salvo</b>." />
      <MessageBar status="warning" text="Seus zolt vencem em 5 dias." />
      <MessageBar status="alert" text="Não foi possível carregar seu saldo." />
    </View>
  ),
  'Callout, Tooltip': () => (
    <View style={{ gap: 8 }}>
      <Tooltip text="Aqui ficam seus zolt" bold />
      <Callout
        arrowPosition="down"
        text="Quer conhecer o programa em um minuto?"
        firstButtonText="Agora não"
        secondButtonText="Vamos lá"
        seconButtonStyle={{ backgroundColor: '#FECB44' }}
      />
    </View>
  ),
  CopyToast: () => (
    <View style={{ height: 300, backgroundColor: '#C7C7CC' }}>
      <CopyToast />
    </View>
  ),
});
