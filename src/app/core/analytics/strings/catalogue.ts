export const HOME = {
  SCREEN_NAME: '/home',
  BUY: { IMAGE_CLICK: 'home_compra_imagem', LINK_CLICK: 'home_compra_link' },
  ZIVO: { IMAGE_CLICK: 'home_ofertas_imagem' },
  REMINDER: { LINK_CLICK: 'home_lembrete_link', LIST_ITEM_CLICK: 'home_lembrete_item' },
};

export const SEARCH = {
  LIST_NAME: 'busca - ',
  OPEN_BAR_CODE_SCANNER: 'busca_codigo_barras',
  ORDER_BY: {
    EVENT: 'interaction',
    SCREEN_NAME: '/busca',
    EVENT_CATEGORY: 'ordenar_filtrar',
    EVENT_CATEGORY_SEARCH_FILTER: 'busca_filtro',
    EVENT_ACTION_CLICKED: 'clicou',
    EVENT_ACTION_FILLED: 'preencheu',
    EVENT_ACTION_CLEAN_FILTER: 'limpou_filtros',
    EVENT_ACTION_FILTER: 'filtrou',
    EVENT_ACTION_APPLY: 'aplicou',
  },
};

export const FREQUENTLY_BUY = {
  SCREEN_NAME: '/compre_novamente',
  LIST_NAME: 'compre_novamente',
};

export const BUY = {
  BANNER_CLICK: 'compra_banner',
  SHOWCASE_SEE_MORE_CLICK: 'compra_vitrine_ver_mais',
  CATEGORY: { BANNER_CLICK: 'categoria_banner', LIST_OPEN_SCREEN: 'categorias_tela' },
  LMPM: { ITEM_ADDED: 'leve_mais_pague_menos_adicionou' },
  PBM: { LIST_OPEN_SCREEN: 'pbm_lista_tela', SEE_MORE_CLICK: 'pbm_ver_mais', ITEM_CLICK: 'pbm_clicou' },
  PRODUCT: {
    CLICK: 'produto_clicou',
    ADD_TO_CART: 'produto_adicionou_cesta',
    HOME_SUGGESTION_CLICK: 'produto_sugestao_home',
    DETAIL: { OPEN_SCREEN: 'produto_tela', RELATED_PRODUCTS: { SCREEN_NAME: '/produto/relacionados' } },
    PBM: { ACTIVATE_CLICK: 'produto_pbm_ativar', DEACTIVATE_CLICK: 'produto_pbm_desativar' },
    RATINGS: { FILTER_TAB: 'produto_avaliacoes_filtro', PDP_RATINGS: 'produto_avaliacoes' },
    ZIVO: {
      ACTIVATE_CLICK: 'produto_oferta_ativar',
      SEE_ALL_PRODUCTS_CLICK: 'produto_oferta_ver_todos',
    },
  },
  SEARCH: {
    EXECUTE: 'busca_executou',
    FILTER: { CLICK: 'busca_filtro_clicou', OPEN_SCREEN: 'busca_filtro_tela' },
    RESULT: { NO_RESULT: 'busca_sem_resultado' },
  },
};

export const ATIVAR_BENEFICIO_PDP = {
  EVENT: 'interaction',
  EVENT_CATEGORY: 'produto',
  EVENT_ACTION: 'clicou',
  EVENT_LABEL: 'ativar_beneficio',
  ERROR_MODAL: {
    EVENT: 'interaction',
    EVENT_CATEGORY: 'produto',
    EVENT_ACTION: 'clicou',
    EVENT_LABEL: { PRIMARY_BTN: 'erro_ativar_beneficio_voltar' },
  },
};

export const ACCESS_AVAILABILITY = {
  PRICE_NOT_SELLABLE_NOTIFY_ME: 'disponibilidade_avise_me',
  PRICE_CHECK_AVAILABILITY_DISPLAY: 'disponibilidade_preco_exibiu',
  PRICE_CHECK_AVAILABILITY_CLICK: 'disponibilidade_preco_clicou',
  PDP_CHECK_AVAILABILITY_DISPLAY: 'disponibilidade_produto_exibiu',
  PDP_CHECK_AVAILABILITY_CLICK: 'disponibilidade_produto_clicou',
  PDP_CHECK_AVAILABILITY_RETURN: 'disponibilidade_produto_retornou',
  PRODUCT_UNAVAILABLE_QUANTITY_MESSAGE_SHOW: 'quantidade_indisponivel_produto',
  PRODUCT_UNAVAILABLE_MAX_QUANTITY_MESSAGE_SHOW: 'quantidade_maxima_indisponivel',
  CART_UNAVAILABLE_QUANTITY_MESSAGE_SHOW: 'quantidade_indisponivel_cesta',
  CART_UNAVAILABLE_PRODUCTS_MESSAGE_SHOW: 'produtos_indisponiveis_cesta',
  CART_UNAVAILABLE_DELIVERY_MESSAGE_SHOW: 'entrega_indisponivel_cesta',
  CART_ZIPCODE_CHANGE: 'disponibilidade_cesta_cep',
  BOTTOM_SHEET_BUY_AND_PICKUP_CLICK: 'disponibilidade_retirar_loja',
  BOTTOM_SHEET_DELIVERY_AT_HOME_CLICK: 'disponibilidade_receber_casa',
  BOTTOM_SHEET_ADDRESS_NOT_FOUND_CANCEL: 'endereco_nao_encontrado_cancelar',
  BOTTOM_SHEET_INVALID_CART_CANCEL: 'cesta_invalida_cancelar',
  BOTTOM_SHEET_INVALID_CART_BACK_TO_CART: 'cesta_invalida_voltar',
  DIMENSION12_VALUES: {
    ELIGIBLE: 'elegivel',
    AVAILABLE: 'disponivel',
    UNAVAILABLE: 'indisponivel',
    ZIPCODE_NOT_ALLOWED: 'cep_nao_atendido',
  },
};

export const GLOBAL_ADDRESS = { EVENT: 'interaction', CLICK: 'endereco_entrega_clicou' };
