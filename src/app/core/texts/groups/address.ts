export const addressCreate = {
  title: 'Novo endereço',
  create: 'Salvar endereço',
  success: 'Endereço cadastrado!',
  duplicateAddressInfo: {
    title: 'Você já tem um endereço com este CEP',
    description: 'Quer usar este endereço?',
    buttonUseThisAddress: 'Usar este endereço',
    exitButtonWithoutSaving: 'Sair sem salvar',
    registerNewAddress: 'Cadastrar outro endereço',
  },
};

export const addressUpdate = {
  title: 'Editar endereço',
  remove: 'Excluir endereço',
  save: 'Salvar endereço',
  success: { delete: 'Endereço excluído', update: 'Endereço atualizado' },
  errors: {
    update: 'Não foi possível salvar o endereço. Tente novamente.',
    deletePrincipal: 'O endereço principal não pode ser excluído. Escolha outro como principal antes.',
  },
};

export const addressDelete = {
  actions: { delete: 'Excluir', back: 'Voltar' },
  alert: { success: 'Endereço excluído' },
  normalAddress: { title: 'Excluir este endereço?', description: '' },
  uniqueAddress: { title: 'Excluir seu único endereço?', description: '' },
  defaultAddress: {
    title: 'Excluir seu endereço principal?',
    description: 'Outro endereço seu passa a ser o principal.',
  },
};

export const addressList = {
  title: 'Meus endereços',
  newAddressForDelivery: 'Endereço de entrega alterado!',
  add: 'Adicionar endereço',
  adjustment: 'Precisa de ajuste',
  default: 'Principal',
  subscription: 'Assinatura',
  empty: 'Você ainda não tem endereços cadastrados.',
  remove: { title: 'Excluir este endereço?' },
  error: { message: 'Não conseguimos carregar seus endereços', actionButton: 'Tentar novamente' },
  subscriptionAddress: {
    title: 'Este endereço é usado na assinatura',
    titleForMulti: 'Este endereço é usado nas assinaturas',
    usedInMany: (count: number) => `Este endereço é usado em ${count} assinaturas.`,
    buttonDescription: 'Ver minhas assinaturas',
    subtitle: 'Para trocar o endereço, abra Minhas assinaturas.',
  },
};

export const addressMenu = {
  edit: 'Editar endereço',
  remove: 'Excluir endereço',
  setAsDefault: 'Tornar principal',
  setToSubscription: 'Usar na assinatura',
};
