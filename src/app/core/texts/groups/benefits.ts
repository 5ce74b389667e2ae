import { buildEnvironment } from '~/platform/buildEnvironment';

export const benvira = {
  name: 'Benvira',
  activated: 'Benefício ativado! Os preços dos produtos foram atualizados.',
  notActivated: 'Não conseguimos ativar o seu benefício, tente novamente mais tarde.',
  notDeactivated: 'Não conseguimos desativar o seu benefício, tente novamente mais tarde.',
  cardUnavailable: 'Este benefício vale só em nossas lojas físicas.',
  clickHere: 'Encontre a mais perto',
  help: 'Preciso de ajuda',
  new: 'Novo',
  footerDescription: 'O valor é descontado do seu salário.',
  payrollDebitTitle: 'Desconto em folha',
  payrollDebitDescription: 'Compre agora e pague direto no seu salário.',
  buttons: { activateBenefit: 'Ativar benefício', activate: 'Ativar', active: 'Ativo' },
  labels: {
    tag: 'Benefício care',
    generic: 'Genéricos',
    branded: 'Medicamentos de marca',
    others: 'Outros produtos',
    from: 'A partir de',
    TG: 'em genéricos',
    NG: 'em genéricos selecionados',
    TM: 'em medicamentos de marca',
    NT: 'em medicamentos sem tarja',
    DI: 'em outros produtos',
  },
  listPage: {
    title: 'Seus benefícios',
    description: 'Economize nas compras da',
    description2: 'Ative um benefício para ver os preços com desconto.',
    buyAppAndStores: 'Para usar no aplicativo e nas lojas',
    buyStores: 'Para usar só nas lojas',
    buttonNotbenefit: 'Não encontrei meu benefício',
  },
  cardBenefitPrime: {
    textFreePrime: 'Frete grátis no seu benefício',
    descriptionTexts: (basket: string) => [`em compras a partir de ${basket}`, 'pelo aplicativo'],
  },
  activateBenefitCheckout: {
    successActivateBenefit: {
      firstPartMessage: 'Benefício ativado! Você economizou ',
      valueDiscount: (amount: string) => amount,
      lastPartMessage: ' nesta compra.',
    },
    errorActivateBenefit: { message: 'Não foi possível ativar o benefício. Tente novamente.' },
  },
  benviraCheckoutSection: {
    title: ['Ative o benefício ', ' e pague menos'],
    tag: (amount: string) => `Economize ${amount}`,
  },
  checkout: {
    benefitBottomSheet: {
      title: 'Você pode pagar menos!',
      description: ['Ative o ', 'seu melhor benefício', ' para esta compra:'],
      discountInfo: ['de desconto', 'De ', 'por'],
      buttonActivate: 'Ativar benefício',
      buttonContinue: 'Continuar sem desconto',
    },
  },
  payrollDebit: {
    button: {
      textValidationPayment: 'Validar desconto em folha',
      buttonValidationPaymentTestId: 'payroll-debit-validate',
    },
    alertMessageExceedingValue: {
      title: (amount: string) => `Faltam ${amount}`,
      description: 'Isso passa do seu limite. Em “Pague o valor restante”, escolha como pagar.',
    },
    alertMessageShippingValue: {
      title: (amount: string) => `Frete de ${amount}`,
      description: 'O frete não entra no desconto em folha. Em “Pague o frete”, escolha como pagar.',
    },
    progressBarValue: 'Valor usado',
    progressBarAvailable: 'Limite disponível',
    bottomSheet: {
      title: 'Mudar a forma de pagamento?',
      subtitle: 'O desconto em folha desta compra vai ser cancelado.',
      error: 'Não conseguimos cancelar o desconto em folha. Tente novamente.',
      changeButton: 'Mudar pagamento',
      continueButton: 'Manter desconto em folha',
      testIdContent: 'payroll-debit-cancel',
      testIdChangePaymentMethod: 'payroll-debit-change',
      testIdButtonContinue: 'payroll-debit-keep',
    },
    validationPage: {
      digit: (position: number) => `Número ${position} do token`,
      title: 'Desconto em folha',
      subtitle: 'Digite o token',
      description: 'Abra o aplicativo do benefício e copie o token de 6 números.',
      inputErrorText: 'Token inválido. Confira os números.',
      accepted: 'Desconto em folha validado!',
      buttons: { tokenValidate: 'Validar', openBenviraApp: 'Abrir aplicativo do benefício' },
      toast: { error: 'Não foi possível validar agora. Tente novamente.' },
    },
  },
  orderCancelled: {
    debitSubtitle: 'O desconto em folha desta compra foi cancelado.',
    freightOrDebit: 'Seu limite de desconto em folha volta em até 2 dias úteis.',
    exceeding: ['O valor do', 'desconto em folha', 'volta para o seu limite em até 2 dias úteis.'],
    secondPayment: {
      billet: ['O valor pago por', 'boleto', 'volta para a sua conta em até 10 dias úteis.'],
      credit: ['O valor pago no', 'cartão', 'volta em até 2 faturas.'],
    },
  },
  app: {
    schemeURL: 'benvira',
    androidStoreURL: buildEnvironment.BENVIRA_GOOGLE_PLAY_URL,
    iosStoreURL: buildEnvironment.BENVIRA_APP_STORE_URL,
  },
  modal: {
    alreadyActive: 'Você já tem um benefício ativo',
    oneAtATime: 'No momento, é possivel usar apenas um por vez.',
    activateFirst: 'Você precisa ativar um benefício para aproveitar o desconto disponível.',
    manage: 'Gerenciar seus benefícios',
    keep: 'Manter ativo',
    later: 'Ativar depois',
  },
  productError: {
    title: 'Tivemos um problema ao\nativar seu benefício',
    button: 'Voltar para compras',
  },
  detail: {
    nearest: (brand?: string) => `Quer saber qual é a ${brand} mais perto de você?`,
    discounts: 'Descontos exclusivos',
    buy: 'Comprar com este benefício',
  },
};

export const freightmeter = {
  benefit: 'frete grátis',
  buttonLabel: 'Ver cesta',
  promotionalMechanics: 'com o seu benefício',
};

export const cardMyBenefits = {
  title: 'Meus benefícios',
  description: 'Veja os descontos da sua empresa ou convênio.',
  newTitle: 'Preço com benefício',
  button: { label: 'Ver benefícios' },
};
