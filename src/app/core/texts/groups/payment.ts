export const creditCardCreate = {
  alreadyExists: 'Você já salvou este cartão.',
  save: 'Salvar cartão',
  success: 'Cartão salvo!',
  notDefault: 'O cartão foi salvo, mas não como principal. Abra o cartão para trocar.',
};

export const creditCardUpdate = {
  save: 'Salvar',
  success: 'Este agora é o seu cartão principal.',
  remove: 'Excluir cartão',
  removeQuestion: 'Excluir este cartão?',
  removed: 'Cartão excluído!',
};

export const creditCardList = {
  card: (brand = 'Cartão', end = '') => `${brand} final ${end}`,
  title: 'Meus cartões',
  add: 'Adicionar cartão',
  default: 'Principal',
  subscription: 'Assinatura',
  noAddress: 'Adicione um endereço para adicionar um cartão',
  newAddress: 'Novo endereço',
};

export const neededCard = {
  subscription: {
    title: 'Este cartão paga uma assinatura',
    subtitle: 'Para trocar o cartão, abra Minhas assinaturas.',
    buttonLabel: 'Ver minhas assinaturas',
  },
  club: {
    title: 'Este cartão paga o clube',
    subtitle: 'Para trocar o cartão, abra o clube.',
    buttonLabel: 'Abrir o clube',
  },
  buttonCancelLabel: 'Agora não',
};

export const whatIsCvv: {
  question: string;
  types: Record<number, string>;
  description: (digits: number) => string;
} = {
  types: { 3: 'Cartões com 3 números', 4: 'Cartões com 4 números' },
  description: digits =>
    digits === 4
      ? 'Na frente do cartão, acima do número, há um código de 4 números.'
      : `No verso do cartão, ao lado da assinatura, há um código de ${digits} números.`,
  question: 'O que é o código de segurança?',
};

export const pixInfo = ['O código Pix vale por', '30 minutos', 'depois de finalizar a compra.'];

export const creditCardFields = {
  number: {
    label: 'Número do cartão',
    placeholder: '0000 0000 0000 0000',
    required: 'Digite o número do cartão',
    pattern: 'Número de cartão inválido',
  },
  ownerName: {
    label: 'Nome impresso no cartão',
    placeholder: 'Como está no cartão',
    required: 'Digite o nome impresso no cartão',
  },
  expiration: {
    month: 'Mês',
    monthOf: 'Mês da validade',
    year: 'Ano',
    yearOf: 'Ano da validade',
    label: 'Validade',
    placeholder: 'mm/aaaa',
    required: 'Digite a validade',
    pattern: 'Validade inválida',
    externalError: { message: 'Confira a validade do cartão e tente novamente.' },
  },
  code: {
    label: 'Código de segurança',
    placeholder: 'CVV',
    required: 'Digite o código de segurança',
    min: 'O código tem 3 números',
    max: 'O código tem 3 números',
    minInternational: 'O código tem 4 números',
    maxInternational: 'O código tem 4 números',
  },
  isDefault: { value: 'Usar como cartão principal' },
  save: {
    value: 'Salvar cartão para as próximas compras',
    reason: 'A assinatura é paga com um cartão salvo',
    required: 'Marque para continuar',
  },
  installments: {
    interestFree: (installments: string) => `${installments} sem juros`,
    label: 'Parcelas',
    required: 'Escolha o número de parcelas',
  },
};
