/** What the reports call the events of subscriptions. */
export const SubscriptionAnalyticsEvents = {
  SCREEN_VIEW: 'screen_view',
  INTERACTION: 'interaction',
  CLICK: 'clicou',
  SUBSCRIPTIONS_DETAILS_PRODUCTS_EDIT: 'assinatura_editar_produtos',
  SUBSCRIPTIONS_DETAILS_ADDRESS_CHANGE: 'assinatura_alterar_endereco',
  SUBSCRIPTIONS_DETAILS_PAYMENT_CHANGE: 'assinatura_alterar_pagamento',
  SUBSCRIPTIONS_DETAILS_NEED_HELP: 'assinatura_preciso_de_ajuda',
  NEED_HELP_PAGE_CANCEL_CLICK: 'assinatura_ajuda_cancelar',
} as const;

/** Some are names of events too, which take letters, digits and underscores only. */
export const SubscriptionAnalyticsScreens = {
  LIST_SUBSCRIPTIONS: '/assinaturas',
  SUBSCRIPTIONS_DETAILS: '/assinaturas/detalhes',
  SUBSCRIPTIONS_EDIT: '/assinaturas/editar_produtos',
  NEED_HELP_PAGE: '/assinaturas/ajuda',
  NEED_HELP_PAGE_OPENED: 'assinatura_ajuda_aberta',
  ONBOARDING_PAGE: '/assinaturas/onboarding',
  ONBOARDING_PBM_PAGE: '/assinaturas/onboarding_pbm',
  ONBOARDING_BENVIRA_PAGE: '/assinaturas/onboarding_benvira',
  CUSTOMIZE: '/assinaturas/personalizar',
  CUSTOMIZE_PBM: 'assinatura_personalizar_pbm',
  CUSTOMIZE_BENVIRA: 'assinatura_personalizar_benvira',
  CUSTOMIZE_ERROR_BOTTOMSHEET: '/assinaturas/personalizar/erro',
  CUSTOMIZE_PBM_BOTTOMSHEET: '/assinaturas/personalizar/informar_cpf',
} as const;

export const SubscriptionAnalyticsCategories = {
  SUBSCRIPTION: 'assinaturas',
  SUBSCRIPTIONS_DETAILS_PRODUCTS_EDIT: 'assinaturas_detalhes',
  SUBSCRIPTION_CART: 'assinaturas_carrinho',
  SUBSCRIPTION_PDP: 'assinaturas_produto',
} as const;

export const SubscriptionAnalyticsLabels = {
  SUBSCRIPTIONS_DETAILS_PRODUCTS_EDIT: 'editar_produtos',
  SUBSCRIPTIONS_DETAILS_PAYMENT_CHANGE: 'alterar_pagamento',
  ONBOARDING_WITH_PBM: 'assinar_com_desconto',
  ONBOARDING_WITHOUT_PBM: 'assinar_sem_desconto',
  ONBOARDING_BENVIRA_WITH_BENEFIT: 'assinar_com_beneficio',
  CUSTOMIZE_PDP: 'assinar_produto',
  CUSTOMIZE_CART: 'assinar_carrinho',
  CUSTOMIZE_CART_PBM: 'assinar_carrinho_pbm',
  CUSTOMIZE_CART_BENVIRA: 'assinar_carrinho_benvira',
  CUSTOMIZE_INSERT_CPF: 'informar_cpf',
  CUSTOMIZE_NO_DISCOUNT: 'continuar_sem_desconto',
} as const;
