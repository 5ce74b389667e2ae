export const LOGIN = {
  CLICK: 'login_clicou',
  FORGOT_PASSWORD_CLICK: 'login_esqueci_senha',
  FORGOT_PASSWORD: {
    OPEN_SCREEN: 'esqueci_senha_tela',
    SUBMIT_CLICK: 'esqueci_senha_enviar',
    FAIL: 'esqueci_senha_erro',
  },
  SIGN_IN: { SUCCESS: 'login_sucesso', FAIL: 'login_erro' },
  SIGN_UP: { OPEN_SCREEN: 'cadastro_tela', SUCCESS: 'cadastro_sucesso' },
};

export const ACCOUNT_AVAILABLE_CHANNELS = { EVENT_NAME: 'confirmacao_cadastro_canais' };

export const MORE = {
  OPEN_SCREEN: 'mais_tela',
  BENEFITS_CLICK: 'mais_meus_beneficios',
  SUBSCRIPTIONS_CLICK: 'mais_assinaturas',
  LOG_OUT_CLICK: 'mais_sair',
  ENTRY: {
    ORDERS: 'mais_meus_pedidos',
    CARDS: 'mais_meus_cartoes',
    ADDRESSES: 'mais_meus_enderecos',
    PASSWORD: 'mais_alterar_senha',
    LGPD: 'mais_privacidade',
    HELP: 'mais_ajuda',
    CONTACT: 'mais_central_relacionamento',
    STORES: 'mais_lojas',
    FEEDBACK: 'mais_avalie_o_app',
    DEV_TOOLS: 'mais_ferramentas',
  },
  ACCOUNT: { UPDATE_CLICK: 'dados_pessoais_salvar' },
  ADDRESSES: {
    OPEN_SCREEN: 'enderecos_tela',
    ADD_CLICK: 'enderecos_adicionar',
    ITEM_CLICK: 'enderecos_item',
    DETAIL: { OPEN_SCREEN: 'endereco_tela', REMOVE_CLICK: 'endereco_excluir' },
  },
  CHANGE_PASSWORD: { OPEN_SCREEN: 'alterar_senha_tela', SUBMIT_CLICK: 'alterar_senha_enviar' },
  CONTACT: { OPEN_SCREEN: 'contato_tela' },
  CREDIT_CARDS: {
    OPEN_SCREEN: 'cartoes_tela',
    ADD_CLICK: 'cartoes_adicionar',
    ITEM_CLICK: 'cartoes_item',
  },
  HELP: { TERMS_CLICK: 'ajuda_termos' },
  LGPD: {
    OPEN_SCREEN: 'lgpd_tela',
    SHARE_LGPD: 'lgpd_compartilhar',
    LPGD_ACEITE: 'lgpd_aceite',
    ACEITO_LGPD_OFERTAS: 'aceito_lgpd_ofertas',
  },
  ORDERS: {
    DETAIL: {
      OPEN_SCREEN: 'pedido_tela',
      DOWNLOAD_BILLET_CLICK: 'pedido_baixar_boleto',
      MODAL: {
        ALLOW_PUSH_NOTIFICATION_CLICK: 'pedido_permitir_notificacao',
        NOT_ALLOW_PUSH_NOTIFICATION_CLICK: 'pedido_recusar_notificacao',
      },
    },
  },
  REMINDERS: {
    OPEN_SCREEN: 'lembrete_lista_tela',
    DETAIL_CLICK: 'lembrete_lista_item',
    CREATE_CLICK: 'lembrete_lista_criar',
    DETAIL: {
      OPEN_SCREEN: 'lembrete_tela',
      SUBMIT_CLICK: 'lembrete_salvar',
      REMOVE_CLICK: 'lembrete_excluir',
    },
    BUY_ONLINE_CLICK: 'lembrete_comprar_online',
    SEE_STORES_CLICK: 'lembrete_ver_lojas',
    SEARCH_PRODUCT: { OPEN_SCREEN: 'lembrete_busca_tela', SEARCH: 'lembrete_busca' },
  },
  SETTINGS: {
    SWITCH_LOCATION: 'config_localizacao',
    SWITCH_PUSH_NOTIFICATION: 'config_notificacao',
  },
  STORES: {
    OPEN_SCREEN: 'lojas_tela',
    ROUTE_CLICK: 'lojas_rota',
    MAP: { OPEN_SCREEN: 'lojas_mapa_tela', REFRESH_CLICK: 'lojas_mapa_atualizar' },
    LIST: { CLICK_TABLOID: 'lojas_lista_encarte', CLICK_WHATSAPP: 'lojas_lista_whatsapp' },
    DETAIL: { OPEN_SCREEN: 'loja_tela', CLICK_PHONE: 'loja_telefone' },
    TABLOID: {
      OPEN_SCREEN: 'encarte_tela',
      BACK_NOTFOUND_CLICK: 'encarte_voltar',
      NAVIGATION: {
        CLOSE_ALERT: 'encarte_fechar_aviso',
        ZOOM_IN: 'encarte_aumentar',
        ZOOM_OUT: 'encarte_diminuir',
        PREVIOUS_PAGE: 'encarte_pagina_anterior',
        NEXT_PAGE: 'encarte_proxima_pagina',
      },
    },
  },
};

export const USER_PROPERTIES = {
  ADDRESS_COUNT: 'quantidade_enderecos',
  CREDIT_CARD_COUNT: 'quantidade_cartoes',
  NOTIFICATION_ENABLED: 'notificacao_ativa',
};

export const NOTIFICATIONS = {
  NOTIFICATION_OPENED: 'notificacao_aberta',
  NOTIFICATION_RECEIVED: 'notificacao_recebida',
};

export const DUPLICATE_ADDRESS_INFO = {
  USE_DUPLICATE_ADDRESS: 'endereco_duplicado_usar',
  EXIT_WITHOUT_SAVING_ADDRESS: 'endereco_duplicado_sair',
  REGISTER_NEW_ADDRESS: 'endereco_duplicado_cadastrar',
};

export const AGREEMENTS_DATA = {
  COMMUNICATION: 'comunicacao',
  PBM: 'pbm',
  SITE_APP_FARMACIA: 'site_app_farmacia',
};

export const ORDER_DETAILS = {
  EVENT: 'interaction',
  SCREEN_NAME: '/detalhe_pedido',
  EVENT_CATEGORY: 'detalhe_pedido',
  EVENT_ACTION_CLICKED: 'clicou',
  EVENT_LABEL: 'ver_nota_fiscal',
};

export const FEEDBACK = { MODAL: { CLICK: 'avaliacao_clicou' } };
