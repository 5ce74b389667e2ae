import { cardMyBenefits } from './benefits';
import { summary } from './cart';
import { filterModal } from './catalogue';
import { cardFreight, delivery, deliverySteps, prime } from './checkout';
import { flashMessage } from './general';
import { cardFrequentlyBuy, onboarding } from './home';
import {
  cardPbmInfo,
  conflictAlert,
  discountCardPbm,
  discountPricePointsPbm,
  discountRulesPbm,
  recipeBannerPbm,
} from './laboratory';
import { billet, invoice, paymentLink, pix } from './orders';
import { pixInfo } from './payment';
import { sellerInfoBottomSheet } from './product';
import { tabloid } from './stores';

/** What the rooms' components say; each room's texts stand in its own file. */
export const components = {
  imagePicker: {
    actionSheet: {
      title: 'Selecionar foto',
      fromCamera: 'Camera',
      fromLibrary: 'Galeria',
      cancel: 'Cancelar',
    },
    actionResponse: { error: 'Falha ao anexar a imagem. Tente novamente' },
    lost: 'O celular fechou o app antes de receber sua foto. Volte à página e envie a foto de novo.',
    permissionDeniedAlert: {
      title: 'Permissão negada',
      text: 'To be able to take pictures with your camera and choose images from your library',
    },
  },
  amount: (quantity?: number | string | null) => `Qtd ${quantity}`,
  howToReceive: 'Como você deseja receber?',
  recaptcha: 'reCAPTCHA',
  billet,
  cardFreight,
  cardFrequentlyBuy,
  cardMyBenefits,
  cardPbmInfo,
  conflictAlert,
  delivery,
  deliverySteps,
  discountCardPbm,
  discountPricePointsPbm,
  discountRulesPbm,
  filterModal,
  flashMessage,
  invoice,
  onboarding,
  paymentLink,
  pix,
  pixInfo,
  prime,
  recipeBannerPbm,
  sellerInfoBottomSheet,
  summary,
  tabloid,
  ad: 'Publicidade',
  scanner: {
    permission: {
      title: 'Permissão para uso da câmera',
      message: 'Ative o uso da sua câmera para ter uma experiência completa',
      confirm: 'Ok',
    },
    noPermission: 'Você ainda não deu permissão para acessar a câmera',
    settings: 'Configurações',
    hint: 'Posicione o código de ',
    hint2: 'barras no quadro acima',
    light: 'Lanterna',
  },
  superOffer: 'Super oferta',
  deliveryKind: 'Tipo de entrega',
  new: 'Novo',
  clearZipCode: 'Limpar CEP',
  clearCpf: 'Limpar CPF',
  picture: 'Imagem',
  quantity: {
    max: (highest: number) => `Máximo ${highest} unidades`,
    required: 'Quantidade é obrigatória',
    min: 'Mínimo 1 unidade',
    label: 'Digite a Quantidade',
    placeholder: 'Somente números',
  },
  securityCheck: 'Verificação de segurança',
};
