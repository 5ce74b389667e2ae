import { form } from './form';

export const checkout = {
  payment: {
    title: 'Pagamento',
    required: 'Escolha a forma de pagamento',
    debitOpen: 'Valide o desconto em folha para continuar.',
    debitOutdated: 'O valor da compra mudou. Valide o desconto em folha de novo.',
    failed: 'Não conseguimos carregar as formas de pagamento.',
    cardUnavailable: 'Não conseguimos validar o cartão. Tente novamente.',
    cardNotForBoth:
      'Assinaturas e produtos de lojas parceiras não podem ser pagos juntos agora. Compre um de cada vez.',
    surplusTitle: 'Pague o valor restante',
    shippingTitle: 'Pague o frete',
    defaultFormFieldName: 'payment',
    secondaryFormFieldName: 'secondaryPayment',
    createCreditCard: 'Usar outro cartão',
    chooseCreditCard: 'Escolher cartão salvo',
    revalidateCreditCard: 'Validar cartão novamente',
    subscription: {
      billet: { prefix: 'Assinaturas são pagas com ', boldText: 'cartão de crédito.' },
      pix: { prefix: 'Assinaturas são pagas com ', boldText: 'cartão de crédito.' },
      accessibility: {
        billet: 'Boleto indisponível: assinaturas são pagas com cartão de crédito.',
        pix: 'Pix indisponível: assinaturas são pagas com cartão de crédito.',
      },
    },
  },
  shipping: {
    title: 'Receba em casa',
    required: 'Escolha uma forma de entrega',
    bottomSheet: { title: 'Escolha a entrega' },
  },
  products: { title: 'Produtos' },
  billingAddress: { label: 'Endereço de cobrança', required: 'Escolha o endereço de cobrança' },
  coupon: {
    icon: 'icon.custom.coupons.checkCoupon',
    label: 'Adicionar cupom',
    inputLabel: 'Código do cupom',
    requiredMessage: 'Digite o cupom',
    addCouponButtonLabel: 'Adicionar cupom',
    successMessage: 'Cupom adicionado!',
    gone: (name: string) => `A cesta mudou, e o cupom ${name} saiu dela.`,
    useAgain: 'Usar de novo',
    notRemoved: 'Não conseguimos remover o cupom. Tente novamente.',
    applied: { title: (name: string) => `Cupom ${name}`, freeShipping: 'Frete grátis' },
  },
  orderFailed: 'Não conseguimos finalizar o pedido. Tente novamente.',
  notSent: 'Seu pedido não foi enviado. Verifique sua conexão e finalize de novo.',
  inDoubt: {
    title: 'Estamos confirmando seu pedido',
    open: 'Não finalize de novo. Em até 2 minutos você vê aqui se o pedido foi feito.',
    offline:
      'Não finalize de novo. Você está sem conexão: assim que ela voltar, você vê aqui se o pedido foi feito.',
    made: (orderId: string) => `Seu pedido ${orderId} foi realizado. Veja aqui como ele está.`,
    notMade:
      'Seu último pedido não foi concluído. Os produtos continuam na sua cesta: você pode finalizar de novo.',
  },
  cartChanged: {
    other: 'Sua cesta mudou. Confira os produtos e o total e finalize de novo.',
    emptied: 'Sua cesta está vazia agora. Se você já finalizou esta compra, ela está em Meus pedidos.',
    newPrice: 'O preço de um produto mudou. Confira o novo total e finalize de novo.',
    newTotal: 'O total da compra mudou. Confira e finalize de novo.',
    couponGone: (name: string) => `O cupom ${name} não vale mais. Confira o novo total e finalize de novo.`,
  },
  orderStatusIndicator: { title: 'Estamos finalizando seu pedido' },
  buyAndPickUp: { selectOtherStore: 'Escolher outra loja' },
  withdraw: {
    title: 'Quem vai retirar?',
    required: 'Escolha quem vai retirar',
    firstPartyPickUp: 'Eu vou retirar',
    thirdPartyPickUp: 'Outra pessoa vai retirar',
    name: form.name,
    cpf: form.cpf,
  },
  whoPickUp: {
    title: 'Quem vai retirar o pedido?',
    titleDataWhoPickUp: 'Quem vai retirar?',
    labelMePickup: 'Eu vou retirar',
    labelOtherPickup: 'Outra pessoa vai retirar',
    chosen: 'Loja escolhida',
    labelButtonContinue: 'Continuar',
    withdrawnBy: 'Quem vai retirar:',
    form: { name: form.name, cpf: form.cpf },
    cardInformative: { label: 'Na retirada, é preciso mostrar um documento com foto.' },
  },
};

export const checkoutSuccess = {
  title: 'Pedido realizado!',
  description: (orderId: string) => `O número do seu pedido é ${orderId}. Acompanhe tudo em Meus pedidos.`,
  checkOrders: 'Ver meus pedidos',
  buyAndPickUp: {
    title: 'Retire na loja',
    openMapButton: 'Ver no mapa',
    disclaimer1: ['Leve um ', 'documento com foto', ' e o número do pedido.'],
    disclaimer2: 'Avisamos você quando o pedido estiver pronto.',
  },
  benviraCardDiscount: {
    title: 'Você comprou com o benefício',
    button: 'Ver detalhes do benefício',
    testIdText: 'benvira-card-discount-text',
    testIdImage: 'benvira-card-discount-image',
    testIdImageBenvira: 'benvira-card-discount-image-benvira',
    testIdButton: 'benvira-card-discount-button',
  },
  subscription: {
    infoMessagePrefix: 'Sua assinatura está ativa. Cuide dela em ',
    infoMessageSufix: 'Minhas assinaturas.',
    infoCardTitle: 'Sua assinatura está ativa',
    infoCardSubTitle: ['Nos próximos pedidos, a entrega é ', 'grátis', '.'],
    accessibility: {
      infoCardAccessibility: 'Sua assinatura está ativa. Nos próximos pedidos, a entrega é grátis.',
    },
  },
};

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
  title: 'Meus cartões',
  add: 'Adicionar cartão',
  default: 'Principal',
  subscription: 'Assinatura',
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

export const whatIsCvv: { types: Record<number, string>; description: (digits: number) => string } = {
  types: { 3: 'Cartões com 3 números', 4: 'Cartões com 4 números' },
  description: digits =>
    digits === 4
      ? 'Na frente do cartão, acima do número, há um código de 4 números.'
      : `No verso do cartão, ao lado da assinatura, há um código de ${digits} números.`,
};

export const controlled = {
  advice: {
    controlled_medicine_title: 'Venda sob prescrição médica',
    controlled_medicine: 'A receita fica retida na entrega ou na retirada.',
    refrigerator_medicine_title: 'Produto refrigerado: retire na loja em até 2 dias.',
    checkout_success_page: {
      delivery: {
        info: 'Seu pedido tem medicamento controlado. Deixe a receita original pronta para a entrega.',
        contact: 'Nosso farmacêutico pode ligar para você.',
      },
      buy_and_pickup: {
        info: 'Para retirar o medicamento controlado, leve um ',
        personal_document: 'documento com foto',
        and: ' e a ',
        original_prescription: 'receita original.',
      },
    },
  },
  prescription: {
    please_add_prescription: 'Envie a receita do medicamento controlado para continuar.',
    send_the_prescription: 'Envie a receita',
    send: 'Enviar',
    sended: 'Enviada',
  },
  upload: {
    prescription_digital_send: 'Receita médica',
    sale_under_medical_prescription: 'Há medicamentos vendidos só com receita na sua cesta.',
    user_have_another_prescription: 'Tem outra receita?',
    add_prescription: 'Adicionar receita',
    prescription: 'Receita',
    prescription_added: 'Receita adicionada ao pedido',
    send_prescription: 'Enviar receita',
    title: 'De quem é a receita?',
    subtitle: 'Precisamos dos dados do paciente para conferir a receita destes medicamentos:',
    patient: 'Paciente',
    patient_holder: (name: string) => `Eu, ${name}`,
    patient_other: 'Outra pessoa',
    patient_name: 'Nome do paciente',
    patient_birthdate: 'Data de nascimento',
    gender: 'Sexo',
    gender_required: 'Escolha uma opção',
    choose_source: 'Selecione uma opção',
    from_camera: 'Abrir a câmera',
    from_library: 'Selecionar uma foto',
    send_prescription_file: 'Foto ou arquivo da receita',
    choose_file: 'Escolher arquivo',
    about_file_1: 'A receita precisa estar inteira e legível.',
    about_file_2: 'Aceitamos fotos JPG ou PNG de até 5 MB.',
    about_file_3: 'Confira se a receita está assinada e na validade.',
    info_prescription_checkout: 'Guarde a receita original: ela é conferida na entrega.',
    camera_error_camera_unavailable: 'A câmera não está disponível.',
    camera_error_permission: 'Permita o uso da câmera e das fotos nos ajustes do aparelho.',
    camera_error_others: 'Não foi possível abrir a foto. Tente novamente.',
    cannot_open_gallery: 'Permita o acesso às fotos nos ajustes do aparelho.',
    photo_max_size: 'O arquivo é grande demais. Escolha um de até 5 MB.',
  },
};

export const prescription = { title: 'Receita', change: 'Trocar receita' };
