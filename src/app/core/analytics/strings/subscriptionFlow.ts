const click = (SCREEN_NAME: string, EVENT_LABEL: string) => ({
  SCREEN_NAME,
  EVENT_CATEGORY: 'assinaturas',
  EVENT_LABEL,
});

/** The way from a product to its subscription. */
export const PRODUCT_DETAIL_PAGE = {
  SUBSCRIPTION_CARD: { SUBSCRIBE_AND_SAVE: click('/produto', 'assinar_e_economizar') },
};

export const ONBOARDING = {
  SUBSCRIPTION_WITH_PBM: click('/assinatura/inicio_laboratorio', 'ativar_desconto'),
  SUBSCRIPTION_WITHOUT_PBM: click('/assinatura/inicio_laboratorio', 'continuar_sem_desconto'),
  SUBSCRIPTION_WITH_BENVIRA: click('/assinatura/inicio_benvira', 'escolher_entrega'),
};

export const CUSTOMIZE_SUBSCRIPTION = {
  ORIGIN_PDP: click('/assinatura/personalizar', 'confirmar_produto'),
  ORIGIN_CART_WITHOUT_PBM: click('/assinatura/personalizar', 'confirmar_carrinho'),
  ORIGIN_CART_WITH_PBM: click('/assinatura/personalizar_laboratorio', 'confirmar_carrinho'),
  ORIGIN_CART_WITH_BENVIRA: click('/assinatura/personalizar_benvira', 'confirmar_carrinho'),
};

export const PBM_CUSTOMIZE_BOTTOMSHEET = {
  INSERT_CPF: click('/assinatura/informar_cpf', 'informar_cpf'),
  CONTINUE_WITHOUT_DISCOUNT: {
    ...click('/assinatura/informar_cpf', 'continuar_sem_desconto'),
    EVENT_NAME: 'interaction',
  },
  ERROR_ACTIVATE_DISCOUNT: { SCREEN_NAME: '/assinatura/erro_desconto' },
};
