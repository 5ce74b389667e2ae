import { formatOptional } from '../formatOptional';

export const addressCreate = {
  failed: 'Erro ao cadastrar o novo endereço',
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
  loggedOut: 'Usuario não logado',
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
  subscriptions: {
    description:
      'Para adicionar um novo endereço ou alterar para outro endereço já cadastrado, iremos te direcionar para',
    link: 'Suas assinaturas',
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

export const addressFields = {
  name: {
    label: 'Nome do endereço',
    placeholder: 'Ex.: Casa',
    required: 'Dê um nome ao endereço',
  },
  zipCode: {
    title: 'Qual é o CEP da entrega?',
    label: 'CEP',
    tag: 'CEP',
    placeholder: '00000-000',
    description: 'Digite os 8 números do CEP',
    helper: 'Digite os 8 números do CEP',
    unknownZipCode: 'Não sei meu CEP',
    required: 'Digite o CEP',
    pattern: 'CEP incompleto',
    invalid: 'CEP inválido',
    error: {
      incomplete: 'CEP incompleto',
      verify: 'Este CEP não existe. Confira os números.',
      nowhere: 'Ainda não entregamos neste CEP.',
      failed: 'Não conseguimos consultar este CEP.',
    },
  },
  street: {
    label: 'Rua',
    placeholder: 'Ex.: Rua das Flores',
    required: 'Digite a rua',
    max: 'Use no máximo 80 caracteres',
  },
  number: { label: 'Número', placeholder: 'Ex.: 123', required: 'Digite o número' },
  complement: { label: formatOptional('Complemento'), placeholder: 'Ex.: apto 42' },
  district: {
    label: 'Bairro',
    placeholder: 'Ex.: Centro',
    required: 'Digite o bairro',
    max: 'Use no máximo 30 caracteres',
    hasDistrict: 'Bairro inválido',
  },
  city: {
    label: 'Cidade',
    placeholder: 'Ex.: São Paulo',
    required: 'Digite a cidade',
    max: 'Use no máximo 30 caracteres',
    hasNumber: 'A cidade não pode ter números',
  },
  state: { label: 'Estado', required: 'Escolha o estado' },
  phone: {
    label: 'Telefone para contato',
    placeholder: '(99) 99999-9999',
    required: 'Digite o telefone',
    pattern: 'Telefone inválido',
  },
  isDefault: { label: 'Usar como endereço principal' },
  isSubscription: { label: 'Usar nesta assinatura' },
  toolTip: {
    title: 'Edite seu endereço aqui',
    description: 'Para corrigir um endereço, toque em',
    close: 'Entendi',
  },
  bottomsheet: {
    exitWithoutSaving: 'Sair sem salvar?',
    exit: 'As alterações que você fez neste endereço serão perdidas.',
    continue: 'Continuar editando',
    doExitWithoutSaving: 'Sair sem salvar',
  },
};
