/**
 * Gathers the fixed Portuguese texts of the subscription pages in one nested object, grouped by
 * page and then by part of the page. A toast entry pairs a Message with an Icon, which is a
 * picture name taken from one of two shared constants. Cancelling and changing the frequency tell
 * a change that was not made from an error that invites another try, while editing products has
 * one entry for both. Cancelling also has IN_DOUBT, for a connection lost before the answer: the
 * outcome is unknown then, so the text sends the user to look instead of asking for a retry.
 */
const checked = 'icon.custom.storeDetail.checked';
/**
 * Goes with the toasts that can't report success, IN_DOUBT among them, since a lost answer proves
 * neither outcome. Both names stay whole, in single quotes, because the assets test searches the
 * source text for quoted names that begin with icon, image or background. A name joined from
 * pieces at run time would slip past that search, and a picture absent from one brand would go
 * unnoticed until the toast is shown.
 */
const warning = 'icon.custom.warning';

/** The fixed texts of the subscription pages, the same in both brands. */
export const PAGES_CONSTANTS = {
  MY_SUBSCRIPTION: {
    RENDER_HEADER_TITLE: 'Minhas assinaturas',
    COMPONENTS: {
      WELCOME_SUBSCRIPTION: {
        HELLO_SUBSCRIPTION: 'Olá, assinante',
        TO_ACCOMPANY: 'Acompanhe e gerencie suas assinaturas',
      },
      WITHOUT_SUBSCRIPTION_PLACEHOLDER: {
        FAILURE_PLACEHOLDER_TITLE: 'Desculpe, tivemos um problema ao carregar suas informações',
        FAILURE_PLACEHOLDER_SUBTITLE: 'Por gentileza, tente novamente em 10 minutos',
        TITLE: 'Assinatura Calmi Quor',
        SUBTITLE: 'Programe suas compras e receba em casa com frete grátis.',
        BENEFITS_TITLE: 'Vantagens em ser assinante',
      },
    },
  },
  SUBSCRIPTION_DETAILS: {
    PAGE_NAME: 'SubscriptionDetailsPage',
    PAGE_FROM: 'subscription',
    TITLE: 'Assinatura',
    EDIT_PRODUCTS: 'Editar produtos',
    DELIVERY_FREQUENCY: 'Frequência da entrega',
    DELIVERY_ADDRESS: 'Endereço de entrega',
    DELIVERY_ADDRESS_WARNING: 'Adicione um endereço de entrega para sua assinatura',
    NICKNAME_PLACEHOLDER: 'Endereço Atual',
    PAYMENT_METHODS: 'Forma de pagamento',
    PAYMENT_METHODS_WARNING: 'Adicione um cartão de crédito para a sua assinatura',
    NEED_HELP: 'Preciso de ajuda',
    ID: 'ID:',
    CREATED_AT: 'Criada em:',
  },
  NEED_HELP: {
    PAGE_OPTIONS: { PAGE_NAME: 'NeedHelpPage', TITLE: 'Ajuda' },
    TITLE: 'Precisa de ajuda on-line?',
    SUB_TITLE: 'Escolha um motivo para prosseguir',
    MENU: { OTHER_HELP: 'Outras ajudas' },
  },
  SUBSCRIPTION_CANCEL: {
    PAGE_OPTIONS: { PAGE_NAME: 'SubscriptionCancelPage', TITLE: 'Cancelar Assinatura' },
    TITLE: 'Cancelar assinatura',
    RATING_QUESTION_LABEL: 'Como você avalia sua assinatura hoje?',
    RATING_REASON_LABEL: 'Qual o motivo do seu cancelamento?',
    RATING_REASON_PLACEHOLDER: 'Escreva aqui...',
    CANCEL_SUBSCRIPTION_BUTTON: 'Cancelar assinatura',
    BACK_SUBCRIPTION_BUTTON: 'Voltar para Suas Assinaturas',
    TOAST: {
      CANCELLED: { Message: 'Sua assinatura foi cancelada com sucesso', Icon: checked },
      NOT_CANCELLED: { Message: 'Não foi possível cancelar sua assinatura', Icon: warning },
      ERROR: { Message: 'Houve um problema ao cancelar sua assinatura. Tente novamente', Icon: warning },
      IN_DOUBT: {
        Message: 'A conexão caiu antes da resposta. Veja nas suas assinaturas se ela foi cancelada',
        Icon: warning,
      },
    },
  },
  ONBOARD_PDP: { BUTTON: { TEXT: 'Assinar e economizar' } },
  EDIT_DELIVERY_FREQUENCY: {
    PAGE_OPTIONS: { PAGE_NAME: 'Frequência de Entrega', TITLE: 'Editar frequência de entrega' },
    TRACKING_ALERT: {
      TITLE: 'Pedido em preparação',
      MESSAGE: 'Aguarde a entrega do seu pedido para editar a sua frequência',
    },
    TOAST: {
      UPDATED: { Message: 'Você alterou a frequência de entrega da sua assinatura', Icon: checked },
      NOT_UPDATED: {
        Message: 'Não foi possível alterar a frequência de entrega da sua assinatura',
        Icon: warning,
      },
      ERROR: {
        Message:
          'Houve um problema ao tentar alterar a frequência de entrega da sua assinatura. Tente novamente',
        Icon: warning,
      },
    },
  },
  EDIT_PRODUCTS: {
    PAGE_OPTIONS: {
      PAGE_NAME: 'EditProductsPage',
      TITLE: 'Editar produtos',
      TRACKING_ALERT_TITLE: 'Sua assinatura não pode ser alterada no momento',
      TRACKING_ALERT_MESSAGE: 'Aguarde a próxima entrega para editar os seus produtos',
    },
    SAVE_CHANGES: 'Salvar alterações',
    TOAST: {
      SUCCESS: { Message: 'Assinatura alterada com sucesso', Icon: checked },
      ERROR: { Message: 'Não foi possível atualizar sua assinatura, tente novamente', Icon: warning },
    },
  },
};
