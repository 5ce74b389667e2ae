/*
 * Holds the Portuguese texts, picture names and number codes of the subscription components in one
 * nested object, built when the module loads. Stages are tied together by number:
 * PROGRESS.InTransport is 3, and SCENERY[3] gives the icon and label for it, so a renumbered stage
 * has to change in both, and in the InProgress list too. The carrier address is read from
 * buildEnvironment once at load, while the two contact texts are looked up again on each read. The
 * SuspensionError type is derived from the keys of the suspension texts.
 */
import { Localized } from '~/app/core/texts';
import { buildEnvironment } from '~/platform/buildEnvironment';

/**
 * The noun lands after the article "o", so it has to be masculine: "cartão" gives "salvaremos o
 * cartão para as suas próximas entregas". A feminine noun would need the sentence itself to
 * change.
 */
const attachment = (title: string, what: string) => ({
  title,
  description: `Ao confirmar, salvaremos o ${what} para as suas próximas entregas da sua assinatura`,
  textButton: 'Confirmar',
});

/** The texts, icons and codes of the subscription components. */
export const COMPONENTS_CONSTANTS = {
  COMPONENTS: {
    /** By the code that a suspended subscription has */
    SUSPENSION_ERRORS: {
      PAYMENT_PROBLEM: {
        MESSAGE: 'Revise a forma de pagamento da sua assinatura.',
        BUTTON_LABEL: 'Revisar pagamento',
      },
      ADDRESS_PROBLEM: {
        MESSAGE: 'Atualize o endereço de entrega da sua assinatura.',
        BUTTON_LABEL: 'Atualizar endereço',
      },
      GENERIC_ERROR: { MESSAGE: 'Falha na assinatura.', BUTTON_LABEL: '' },
      ADDRESS_PAYMENT_PROBLEM: {
        MESSAGE: 'Tivemos uma falha ao separar seu pedido.',
        BUTTON_LABEL: 'Revisar assinatura',
      },
    },
    FAQ_ERROR_CARD: {
      DESCRIPTION_WARN: 'Se o problema persistir, fale conosco através dos nossos canais de atendimento:',
      // A getter, so the text comes from the strings that Localized holds at the moment of
      // reading. A plain property would keep whatever was there when this module loaded.
      get DESCRIPTION_EMAIL_SAC() {
        return Localized.strings.contact.subscriptionEmail;
      },
      // Read late for the same reason. Spreading the enclosing object into another would run the
      // getter once and freeze its text.
      get DESCRIPTION_PHONE() {
        return Localized.strings.contact.phone;
      },
      DESCRIPTION_OPEN_HOURS: 'Horário de atendimento das 7h às 21h, todos os dias da semana',
    },
    VALUE_TOTAL: { FRETE: 'Frete', RESULT_FRETE: 'Grátis', TOTAL: 'Total' },
    LIST_PRODUCTS: { HEADER_TITLE: 'Produtos assinados' },
    STATUS_TRACKING: {
      BUTTON_DESCRIPTION: 'Acompanhar pedido',
      THIRD_PARTY_PARTNER: buildEnvironment.SUBSCRIPTION_CARRIER_URL,
      /** By the stage of an order */
      SCENERY: {
        1: {
          icon: 'image.subscription.statusTracking.orderRecieved',
          label: 'Sua Assinatura está sendo preparada',
        },
        2: {
          icon: 'image.subscription.statusTracking.reciept',
          label: 'Sua nota fiscal já está disponível',
        },
        3: {
          icon: 'image.subscription.statusTracking.leftToDeliver',
          label: 'Sua Assinatura está a caminho',
        },
        4: {
          icon: 'image.subscription.statusTracking.orderDelivered',
          label: 'Sua Assinatura foi entregue',
        },
        5: { icon: 'image.subscription.statusTracking.subscriptionFail', label: 'Falha na assinatura' },
        6: { icon: '', label: 'Próxima entrega' },
      } as Record<number, { icon: string; label: string }>,
      PROGRESS: {
        InPreparation: 1,
        ReceiptCreated: 2,
        InTransport: 3,
        Delivered: 4,
        Failure: 5,
        NextDelivery: 6,
        /** An order is under way, and the subscription stays as it is. */
        InProgress: [1, 2, 3],
      },
      PERIOD: {
        1: '1 a 7 do mês',
        2: '8 a 14 do mês',
        3: '15 a 21 do mês',
        4: '22 ao último dia do mês',
      } as Record<number, string>,
      RADIO_ITEM: {
        PERIOD: {
          title: 'Receber na:',
          data: [
            { value: 1, text: '1ª Semana' },
            { value: 2, text: '2ª Semana' },
            { value: 3, text: '3ª Semana' },
            { value: 4, text: '4ª Semana' },
          ],
        },
        FREQUENCY: {
          title: 'Entregar a cada:',
          data: [
            { value: 30, text: '30 Dias' },
            { value: 60, text: '60 Dias' },
            { value: 90, text: '90 Dias' },
          ],
        },
      },
    },
    CARD_DETAILS: { MASK_CARD: '****' },
    CREDIT_CARD_ATTACHMENT: attachment('Selecionar cartão', 'cartão'),
    ADDRESS_ATTACHMENT: attachment('Selecionar endereço', 'endereço'),
    DELIVERY_FREQUENCY: { SaveButton: 'Salvar alterações' },
  },
};

/**
 * Adding an entry to SUSPENSION_ERRORS widens this union by itself. That works because the object
 * has no annotation; typed as a Record by string, its keys would no longer be known one by one.
 */
export type SuspensionError = keyof typeof COMPONENTS_CONSTANTS.COMPONENTS.SUSPENSION_ERRORS;
