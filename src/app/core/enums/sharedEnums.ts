/** A record whose values are its own keys, as the back end writes them. */
function names<const Name extends string>(...all: Name[]): { readonly [Key in Name]: Key } {
  return Object.fromEntries(all.map(name => [name, name])) as { [Key in Name]: Key };
}

export const DeliveryType = names('receba_em_casa', 'compreretire_compreretire');
export type DeliveryType = keyof typeof DeliveryType;

export const FastDeliveryDisabledReason = names('EXCEEDED_MAXIMUM_WEIGHT');
export type FastDeliveryDisabledReason = keyof typeof FastDeliveryDisabledReason;

export const FeedbackCategory = names(
  'COMPRA',
  'OFERTAS',
  'LEMBRETES',
  'LOGIN_CADASTRO',
  'ENTREGA_POS_VENDA',
  'PAGAMENTO',
  'OUTROS',
  'ASSINATURA',
  'NENHUM',
);
export type FeedbackCategory = keyof typeof FeedbackCategory;

export const ZivoSectionType = names(
  'EM_DESTAQUE',
  'OFERTAS_PERSONALIZADAS',
  'O_QUE_VOCE_PODE_GOSTAR',
  'UNKNOWN',
);
export type ZivoSectionType = keyof typeof ZivoSectionType;

export const ZivoType = names(
  'DE_POR',
  'ITEM_PORCENTAGEM',
  'GRM_PORCENTAGEM',
  'MARCA_PORCENTAGEM',
  'COMBINADA_GRM_PORCENTAGEM',
  'COMBINADA_GRM_VALOR',
  'COMBINADA_ITEM_PORCENTAGEM',
  'COMBINADA_ITEM_VALOR',
  'GANHOU_ITEM',
  'GANHOU_VALOR',
  'GASTE_E_GANHE_ITEM',
  'GASTE_E_GANHE_VALOR',
  'LMPM_GRM_PORCENTAGEM',
  'LMPM_GRM_VALOR',
  'LMPM_ITEM_PORCENTAGEM',
  'LMPM_ITEM_VALOR',
  'UNKNOWN',
);
export type ZivoType = keyof typeof ZivoType;

/** Orders carry either card value; the checkout sends `esmart_creditcard`. */
export const PaymentType = names(
  'creditcard',
  'esmart_creditcard',
  'mundipagg_boleto',
  'pix',
  'payment_link',
  'quorcalmitov_benvira',
  'empty',
);
export type PaymentType = keyof typeof PaymentType;

export const PbmBoardType = names('crm', 'cro');
export type PbmBoardType = keyof typeof PbmBoardType;

export const PbmFormType = names(
  'ativa1',
  'ativa2',
  'ativa3',
  'ativa4',
  'ativa5',
  'grupo_programa_lgpd_sevenpdv',
  'paciente',
  'paciente_produto',
  'paciente_programa',
  'produto',
  'produto_programa',
  'produto_programa_paciente',
  'programa',
);
export type PbmFormType = keyof typeof PbmFormType;

export const PbmStatusType = names(
  'sucesso',
  'conflito',
  'dadosReceita',
  'dadosMedico',
  'cadastro',
  'acceptLgpd',
  'error',
);
export type PbmStatusType = keyof typeof PbmStatusType;

export const SearchApiVersion = names('LINX', 'SLI');
export type SearchApiVersion = keyof typeof SearchApiVersion;

/** What a refusal of the back end comes from: a service of its own, or a rule that the screen explains. */
export const ExceptionType = names('ServiceException', 'BusinessException');
