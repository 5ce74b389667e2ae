export const pbm = {
  notApplied: 'Desconto não aplicado. Informe o CPF cadastrado no programa de laboratório ou cadastre-se.',
  notInProgramme: 'Este CPF ainda não está no programa do laboratório. Cadastre-se para ter o desconto.',
  externalSignup: 'O cadastro neste programa é feito no site do laboratório.',
  fillCpf: (points: number) => `O programa dá ${points} pontos a cada real.`,
  pbmModal: {
    registerFound: {
      title: 'Você já tem cadastro',
      message: 'Entre na sua conta para ativar o desconto.',
      buttonText: 'Entrar',
    },
    registerNotFound: {
      title: 'Cadastro não encontrado',
      message: 'Crie sua conta para ativar o desconto.',
      buttonText: 'Criar conta',
    },
  },
  signUp: {
    invitation: (programme?: string | null) =>
      `Cadastre-se no programa ${programme ?? ''} para ganhar descontos exclusivos!`,
    error: 'O cadastro neste programa está indisponível. Tente novamente mais tarde.',
    birthdate: 'Data de nascimento',
    address: 'Endereço',
    professional: 'Dados do Profissional',
    terms: 'Termos',
  },
  conflict: {
    givenUp: (name: string) => `O desconto do programa ${name} foi cancelado.`,
    title: 'Conflito de descontos',
    cancel: 'Cancelar desconto',
    active: 'Você já possui desconto no seguinte programa:',
    tag: 'Programa já ativado',
    question: 'Deseja cancelar o atual para ativar o desconto selecionado?',
  },
  discountCard: {
    title: 'Economize com descontos de laboratório!',
    label: 'Cpf, cartão ou cupom',
    placeholder: 'Digite seu cpf, cartão ou cupom',
    remove: 'Cancelar desconto',
    apply: 'Aplicar desconto',
    signUpOnSite: 'Cadastrar no site',
  },
  discountInfo: {
    title: 'Desconto de laboratório',
    subtitle: 'Esse desconto pode sofrer alterações.',
    description:
      'O valor de desconto apresentado corresponde ao desconto mínimo oferecido pelo programa. Este valor de desconto pode alterar de acordo com os itens da cesta, a quantidade do produto e o CPF, cartão ou cupom informado.',
  },
  loading: 'Carregando...',
};

export const pbmShowCase = { sectionTitle: 'Programas de laboratórios', seeMore: 'Ver todos' };

export const tooltipModal = {
  header: 'Desconto de Laboratório',
  body: 'Os laboratórios dão descontos em medicamentos de uso contínuo. Informe seu CPF, cartão ou cupom do programa e o desconto entra na sua cesta.',
  buttonText: 'Entendi',
};

export const cardPbmInfo = {
  title: 'Desconto de Laboratório',
  description: 'Cadastre-se e economize em medicamentos de uso contínuo.',
  button: { label: 'Conhecer programas' },
  pbmDetails: {
    title: 'Como funciona',
    firstCard: {
      title: 'Economize',
      descriptions: 'Veja na página do medicamento o preço para quem participa do programa.',
    },
    secondCard: {
      title: 'Cadastre-se',
      descriptions: 'Informe seu CPF e, se ainda não participa, faça o cadastro na hora.',
    },
  },
};

export const discountPricePointsPbm = {
  payLabel: 'Pague',
  accumulateLabel: 'Acumule',
  pointsLabel: 'pontos',
  howToKnowDiscountValue: 'Informe seu CPF para ver o desconto',
};

export const discountCardPbm = { seeAllDiscounts: 'Ver todos os descontos' };

export const discountRulesPbm = { modalTitle: 'Regras de desconto' };

export const recipeBannerPbm = {
  labNeedsSomeInformations: 'O laboratório precisa de algumas informações',
  doctorBannerTitle: 'Dados do médico',
  presciptionBannerTitle: 'Dados da receita',
  doctorState: { label: 'Estado do CRM', required: 'Escolha o estado' },
  doctorRegister: { label: 'CRM', placeholder: 'Número', required: 'Digite o CRM' },
  recipeDate: {
    label: 'Data da receita',
    placeholder: 'DD/MM/AAAA',
    maxDate: 'A data da receita não pode ser no futuro',
  },
  saveButton: 'Informar dados',
  accessibility: {
    state: 'Selecionar estado',
    register: 'Inserir registro médico',
    date: 'Inserir data da receita',
  },
};

export const conflictAlert = {
  title: 'Desconto inválido',
  conflictText:
    'Você tem itens com Desconto de Laboratório em conflito na sua cesta. Continue para comprar sem desconto.',
};
