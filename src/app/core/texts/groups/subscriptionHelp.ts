import { brandContacts } from '@zq-bc/ports';

export const needHelpMenu = {
  title: 'Precisa de ajuda?',
  menu: [
    {
      id: 'faq',
      icon: 'zqicon-question-circle',
      title: 'Perguntas frequentes',
      pageName: 'SubscriptionFAQPage',
    },
    { id: 'terms', icon: 'zqicon-document', title: 'Termos e condições', pageName: 'TermsAndConditions' },
  ],
};

export const mySubscriptionNeedHelp = {
  pageOptions: { title: 'Ajuda' },
  pageTitle: 'Perguntas frequentes',
  textFieldPlaceholder: 'Qual é a sua dúvida?',
  emptyResult: 'Não encontramos uma resposta. Tente buscar por outra palavra.',
  duvidasFrequentes: [
    {
      id: 'what',
      title: 'O que é a assinatura?',
      content:
        '<p>É uma compra que se repete. Você escolhe os produtos, a semana e a frequência, e nós entregamos na data certa.</p>',
    },
    {
      id: 'price',
      title: 'Quanto custa assinar?',
      content: '<p>Nada. Você paga só os produtos, e o frete é grátis a partir do 2º pedido.</p>',
    },
    {
      id: 'payment',
      title: 'Quando é feita a cobrança?',
      content: '<p>No cartão de crédito cadastrado, antes de cada entrega.</p>',
    },
    {
      id: 'products',
      title: 'Quais produtos posso assinar?',
      content:
        '<p>Os que mostram a opção <b>Assinatura</b> na página do produto, até 30 unidades de cada um. Medicamentos que exigem receita retida não podem ser assinados.</p>',
    },
    {
      id: 'change',
      title: 'Posso mudar os produtos ou a data?',
      content:
        '<p>Sim. Em <b>Minhas assinaturas</b>, escolha a assinatura e edite:</p><ul><li>os produtos e as quantidades</li><li>a semana e a frequência</li><li>o endereço e o cartão</li></ul><p>Enquanto um pedido está em preparação ou a caminho, os produtos e a frequência ficam como estão.</p>',
    },
    {
      id: 'prices',
      title: 'Os preços podem mudar?',
      content: '<p>Sim. Cada pedido é cobrado pelo preço do dia.</p>',
    },
    {
      id: 'refused',
      title: 'E se o pagamento for recusado?',
      content:
        '<p>A assinatura fica suspensa, e você vê um aviso em <b>Minhas assinaturas</b>. Escolha outro cartão para voltar a receber.</p>',
    },
    {
      id: 'cancel',
      title: 'Como cancelo?',
      content:
        '<p>Em <b>Minhas assinaturas</b>, escolha a assinatura e toque em <b>Preciso de ajuda</b>. Você cancela quando quiser e sem multa.</p>',
    },
  ],
};

/** What holds for prices and stock. `site` is the brand's. */
export const commercialConditions = (
  site: string,
): { title?: string; description: string; link?: string }[] => [
  { title: 'Preço', description: 'Vale o preço do dia da cobrança de cada pedido.' },
  {
    title: 'Estoque',
    description: 'Se faltar um produto, enviamos os outros e cobramos só o que foi enviado.',
  },
  {
    title: 'Pagamento',
    description: 'Se o cartão for recusado, a assinatura fica suspensa até que você escolha outro.',
  },
  { description: 'As condições completas estão em nosso site:', link: `https://${site}/assinatura` },
];

export const termsAndConditions = {
  pageTitle: 'Termos e condições',
  termsAndConditions: {
    title: 'Como funciona a assinatura',
    content: [
      'A assinatura repete a compra dos produtos escolhidos, na semana e na frequência que você definir.',
      'Medicamentos que exigem receita retida não podem ser assinados.',
    ],
  },
  advantages: {
    title: 'Vantagens',
    subTitle: 'Quem assina tem:',
    content: [
      { title: 'Frete grátis', description: 'a partir do 2º pedido.' },
      { title: 'Sem fidelidade', description: 'cancele quando quiser, sem multa.' },
    ],
    exclusiveService: {
      title: 'Atendimento exclusivo',
      content: 'Fale com a gente pelo e-mail',
      email: brandContacts.Calmiquor.subscriptionEmail,
      openingHours: 'todos os dias, das 8h às 20h.',
    },
  },
  frequencyAndPeriod: {
    title: 'Frequência e período',
    subTitle: 'Você escolhe quando receber.',
    content: {
      title: 'Opções de entrega:',
      descriptions: ['a cada 30, 60 ou 90 dias', 'na 1ª, 2ª, 3ª ou 4ª semana do mês'],
    },
  },
  commercialConditions: {
    title: 'Condições comerciais',
    content: commercialConditions(brandContacts.Calmiquor.site),
  },
  aggrement: 'Ao assinar, você concorda com estas condições.',
};
