export const CART = {
  CLICK: 'cesta_clicou',
  ADD_COUPON_CLICK: 'cesta_adicionar_cupom',
  REMOVE_COUPON_CLICK: 'cesta_remover_cupom',
  PRODUCT_UPDATE_QTY: 'cesta_alterar_quantidade',
  BUY_AND_PICK_UP: { STORE_CHANGE_CLICK: 'cesta_trocar_loja' },
  DELIVERY: { CLICK: 'cesta_entrega', CHANGE_ZIPCODE: 'cesta_alterar_cep' },
  PRESCRIPTION: { OPEN_SCREEN: 'cesta_receita_tela' },
};

export const CHECKOUT = {
  PURCHASE_WITH_DEFAULT_ADDRESS: 'compra_endereco_principal',
  PURCHASE_WITH_DEFAULT_CREDIT_CARD: 'compra_cartao_principal',
  BUY_AND_PICK_UP: { STORE_CHANGE_CLICK: 'compra_trocar_loja' },
  DELIVERY: { CLICK: 'compra_entrega' },
  SUCCESS: { ORDERS_CLICK: 'compra_ver_pedidos', DOWNLOAD_BILLET_CLICK: 'compra_baixar_boleto' },
  PAYMENT: {
    CREDIT_CARD: { CHANGE_CLICK: 'compra_trocar_cartao', NEW_CLICK: 'compra_novo_cartao' },
  },
};

export const DELIVERY = { FAST_DELIVERY: 'entrega_rapida' };

const couponParams = (eventAction: string, eventLabel: string) => ({
  screenName: '/funil_compra/cupom',
  eventCategory: 'cupom',
  eventAction,
  eventLabel,
});

export const COUPON_EVENTS = {
  SCREEN_VIEW: { EVENT_NAME: 'screenView', PARAMS: { screenName: '/funil_compra/cupom' } },
  ADD: { EVENT_NAME: 'interaction', PARAMS: couponParams('clicou', 'adicionar') },
  SUCCESS: { EVENT_NAME: 'interaction', PARAMS: couponParams('retornou', 'sucesso') },
  ERROR: (message: string) => ({ EVENT_NAME: 'interaction', PARAMS: couponParams('erro', message) }),
};

export const PRESCRIPTION = {
  BUY_AND_PICK_UP: 'receita_retirar_loja',
  DELIVERY: 'receita_receber_casa',
};
