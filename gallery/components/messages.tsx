import { View } from 'react-native';
import { FlashMessageBanner } from '~/app/components/flash-message/FlashMessageBanner';
import { FlashMessageDuration, FlashMessageLayoutType, FlashMessageType } from '~/app/core/messages';

const nothing = () => undefined;
const samples = [
  { message: 'Copiado com sucesso' },
  { message: 'CPF ou senha inválida', type: FlashMessageType.Error },
  { message: 'Você não possui um endereço cadastrado', type: FlashMessageType.Info, link: 'Novo endereço' },
  { message: 'Seu consentimento foi atualizado', type: FlashMessageType.LgpdUpdate },
  {
    message: 'Sem conexão com a internet',
    type: FlashMessageType.Error,
    messageDuration: FlashMessageDuration.Indefinite,
  },
];

const show = (typeOfLayout: FlashMessageLayoutType, icon?: string) => () => (
  <>
    {samples.map(params => (
      <View key={params.message} style={{ height: 72 }}>
        <FlashMessageBanner
          params={{ ...params, typeOfLayout, icon, onLinkTap: nothing }}
          isClosing={false}
          offset={0}
          onClose={nothing}
        />
      </View>
    ))}
  </>
);

export const messages = {
  'FlashMessage: the classic layout': show(FlashMessageLayoutType.DEFAULT),
  'FlashMessage: the modern layout': show(FlashMessageLayoutType.MODERN, 'icon.custom.storeDetail.checked'),
};
