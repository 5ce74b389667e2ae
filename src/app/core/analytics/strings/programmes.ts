import * as subscriptionFlow from './subscriptionFlow';

export const ZIVO = {
  OPEN_SCREEN: 'ofertas_tela',
  NOT_LOGGED: '/ofertas/nao_logado',
  ACTIVATE_CLICK: 'ofertas_ativar',
  IMAGE_CLICK: 'ofertas_imagem',
  SEE_ALL_PRODUCTS_CLICK: 'ofertas_ver_todos',
  ACTIVATED_ZIVO_LIST: { OPEN_SCREEN: 'ofertas_ativadas_tela' },
  ZIVO_DETAIL: { OPEN_SCREEN: 'oferta_tela' },
};

export const ZOLT = {
  HOME_ZOLT: { YOUR_POINTS: 'seus_pontos' },
  MECHANIC_1: { ACCELERATOR_DETAIL: { OPEN_SCREEN: 'acelerador_tela' } },
};

export const BENEFITS = {
  LIST_PAGE: {
    OPEN_SCREEN: 'beneficios_tela',
    CLICK: {
      HELP: 'beneficios_ajuda',
      ENABLE_BENEFIT: 'beneficios_ativar',
      DISABLE_BENEFIT: 'beneficios_desativar',
      APP_STORE_CARD: 'beneficios_cartao_app_loja',
      STORE_CARD: 'beneficios_cartao_loja',
    },
  },
  PLACEHOLDER: { NOT_BENEFITS: { CLICK: { HELP: 'sem_beneficios_ajuda' } } },
  DETAIL_PAGE: {
    OPEN_SCREEN: 'beneficio_tela',
    APP_STORE: {
      CLICK: {
        ENABLE_BENEFIT: 'beneficio_ativar',
        DISABLE_BENEFIT: 'beneficio_desativar',
        HELP: 'beneficio_ajuda',
        SHOW_PROMOTIONS: 'beneficio_ver_promocoes',
      },
    },
    STORE: { CLICK: { SHOW_STORES: 'beneficio_ver_lojas', HELP: 'beneficio_loja_ajuda' } },
  },
};

const benefitChoice = (eventAction: string, eventLabel?: string) => ({
  eventCategory: 'beneficio',
  eventAction,
  ...(eventLabel && { eventLabel }),
});

export const BENVIRA = {
  COMMON: {
    EVENT_NAME_VIEW: 'screenView',
    EVENT_NAME_INTERACTION: 'interaction',
    EVENT_NAME_NON_INTERACTION: 'nonInteraction',
    EVENT_ACTION_CLICKED: 'clicou',
    SCREEN_NAME_PAYMENT: '/funil_compra/pagamento',
    SCREEN_NAME_DELIVERY: '/funil_compra/entrega',
    SCREEN_NAME_VALIDATION_TOKEN: '/funil_compra/validar_token',
  },
  CHECKOUT: {
    BENEFIT: {
      EVENT_NAME: 'interaction',
      SCREEN_NAME: '/funil_compra/melhor_beneficio',
      SCREEN_VIEW: 'benvira_compra_melhor_beneficio',
      SELECT_CONTENT: 'select_content',
      SECTION: benefitChoice('clicou', 'ver_beneficio'),
      BTN_ACTIVATE: benefitChoice('clicou'),
      BTN_CONTINUE: benefitChoice('clicou', 'continuar_sem_desconto'),
      ACTIVATED: benefitChoice('retornou'),
      ACTIVATE_ERROR: benefitChoice('retornou'),
      BENEFIT_ACTIVATION_SUCCESS: { content_type: 'alerta' },
      BENVIRA_BENEFIT_NAME: (company: string) => ({ content_id: `beneficio_ativado_${company}` }),
    },
    DEBIT: {
      EVENT_CATEGORY: 'debito_em_folha',
      PRIMARY_PAYMENT: { EVENT_CATEGORY: 'pagamento', EVENT_ACTION: 'selecionou' },
      PAYMENT: {
        EVENT_ACTION: {
          EXCEEDING: 'selecionou_segundo_pagamento',
          EXCEEDING_MSG: 'exibiu_alerta',
          UNAVAILABLE_MSG: 'exibiu_indisponivel',
        },
        EVENT_LABEL: { EXCEEDING_VALUE: 'valor_excedente', EXCEEDING_DELIVERY: 'frete' },
      },
      VALIDATE_PAYMENT: { EVENT_LABEL: 'validar_pagamento' },
      VALIDATE_TOKEN: { EVENT_LABEL: 'validar_token' },
      TOAST: { EVENT_ACTION: 'exibiu', EVENT_LABEL_SUCCESS: 'sucesso', EVENT_LABEL_ERROR: 'token_invalido' },
    },
    SUBMIT: {
      CLICK: 'benvira_compra_clicou',
      SUCCESS: 'benvira_compra_sucesso',
      ERROR: 'benvira_compra_erro',
    },
    SUCCESS: {
      SCREEN_VIEW: 'benvira_compra_ver_beneficio',
      FUNNEL_SUCCESS_CHECK_BENEFIT: {
        screenName: '/funil_compra/sucesso',
        eventCategory: 'benvira',
        eventAction: 'clicou',
        eventLabel: 'conferir_beneficio',
      },
      SELECT_CONTENT: 'benvira_compra_cartao_clicou',
      FUNNEL_SUCCESS_NAME: '/funil_compra/sucesso',
      FUNNEL_SUCCESS_CATEGORY: 'benvira',
      CONTENTS: { content_type: 'botao', content_id: 'detalhes_do_beneficio' },
    },
  },
  LOGIN: { SUCCESS: 'benvira_login_sucesso', ERROR: 'benvira_login_erro' },
  BENEFIT: {
    ACTIVATION: { SUCCESS: 'benvira_ativacao_sucesso', ERROR: 'benvira_ativacao_erro' },
    DEACTIVATION: { SUCCESS: 'benvira_desativacao_sucesso', ERROR: 'benvira_desativacao_erro' },
    STATUS: { TYPE: 'benvira_status', ACTIVE: 'ativo', INACTIVE: 'inativo' },
  },
  LISTDISCOUNT: { GETLIST: { SUCCESS: 'benvira_descontos_sucesso', ERROR: 'benvira_descontos_erro' } },
  ORDERS: { ADD_CART_CLICK: 'benvira_pedido_adicionar' },
  PRODUCT: {
    ADD_CART: { SUCCESS: 'benvira_adicionar_sucesso', ERROR: 'benvira_adicionar_erro' },
    SHOWCASE: { ADD_CART_CLICK: 'benvira_vitrine_adicionar' },
  },
};

export const SUBSCRIPTION = {
  ...subscriptionFlow,
  EVENT_CLICK: 'interaction',
  SUBSCRIPTIONS_EVENT_CATEGORY: 'assinaturas',
  MY_SUBSCRIPTION: {
    SCREEN_VIEW: { EVENT_NAME: 'screen_view', PARAMS: { screen_name: '/minhas_assinaturas' } },
  },
  /** By the code that a suspended subscription has */
  SUSPENSION_ERRORS: {
    PAYMENT_PROBLEM: { EVENT_LABEL: 'revisar_pagamento' },
    ADDRESS_PROBLEM: { EVENT_LABEL: 'atualizar_endereco' },
    ADDRESS_PAYMENT_PROBLEM: { EVENT_LABEL: 'revisar_assinatura' },
  } as Record<string, { EVENT_LABEL: string }>,
  DETAILS: {
    SCREEN_VIEW: { EVENT_NAME: 'screen_view', PARAMS: { screen_name: '/detalhes_assinatura' } },
    PRODUCTS_EDIT_CLICK: 'interaction',
  },
  NEED_HELP: {
    NEED_HELP_OPENED: 'screen_view',
    SUBSCRIPTION_CANCEL_CLICK: { NAME: 'interaction', LABEL: 'cancelar_assinatura' },
  },
  CART: {
    SUBCRIBE_PRODUCT: {
      SCREEN_NAME: '/funil_compra/carrinho',
      EVENT_CATEGORY: 'assinaturas',
      EVENT_LABEL: 'assinar_produto',
    },
    SUBCRIBE_BENVIRA_PRODUCT: { EVENT_LABEL: 'assinar_produto_benvira' },
  },
};

/** Back events of the four booking steps, by the button that was used and by what is booked. */
function scheduleRegister(isHardwareBack: boolean, scheduleType: string) {
  const step = (ending: string) => ({
    EVENT_NAME: `${isHardwareBack ? 'voltar_hardware' : 'voltar'}_${scheduleType}_${ending}`,
  });
  return {
    STEP_1: step('escolha_tipo'),
    STEP_2: step('escolha_loja_localizacao'),
    STEP_3: step('escolha_data_hora'),
    STEP_4: { MODAL: step('escolha_tipo_agendamento') },
  };
}

const homeCard = { EVENT: 'interaction', EVENT_CATEGORY: 'agendamento_home', EVENT_ACTION: 'clicou' };

export const SCHEDULE = {
  HOME_APP: { CARD: homeCard, BTN_VER_MAIS: { ...homeCard, EVENT_LABEL: 'ver_mais' } },
  REGISTER: scheduleRegister,
};
