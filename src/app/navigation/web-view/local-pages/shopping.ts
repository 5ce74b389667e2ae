import type { LocalPage } from './LocalPage';

const stores = { label: 'Ver lojas', message: 'openPage;stores' };

export const howToBuy: LocalPage = brand => [
  {
    heading: '1. Encontre o produto',
    text: [
      `Navegue pelas categorias ou busque pelo nome, pelo princípio ativo ou pelo código de barras no aplicativo ${brand}.`,
    ],
  },
  {
    heading: '2. Monte sua cesta',
    text: [
      'Escolha a quantidade e adicione o produto. Os descontos a que você tem direito aparecem na cesta.',
    ],
  },
  {
    heading: '3. Escolha como receber',
    text: ['Receba em casa ou retire em uma loja. O prazo e o valor aparecem antes do pagamento.'],
  },
  {
    heading: 'Medicamentos com receita',
    text: [
      'Tenha a receita em mãos: ela é conferida na entrega ou na retirada.',
      'A de controlados e antibióticos fica retida. Para receber um deles em casa, envie a receita também durante a compra.',
    ],
  },
];

export const freightAndDelivery: LocalPage = () => [
  {
    heading: 'Quanto custa',
    text: [
      'O frete depende do seu CEP, do peso do pedido e da rapidez da entrega. O valor aparece na cesta, antes do pagamento.',
    ],
  },
  {
    heading: 'Quando chega',
    text: [
      'O prazo começa a contar quando o pagamento é aprovado.',
      'Pedidos com receita começam a contar depois da conferência do farmacêutico.',
    ],
  },
  {
    heading: 'Quem recebe',
    text: ['Qualquer pessoa maior de 18 anos no endereço pode receber o pedido com um documento com foto.'],
  },
];

export const exchange: LocalPage = () => [
  {
    heading: 'Prazo',
    text: [
      'Você tem 7 dias corridos, a partir do recebimento, para desistir da compra, e 30 dias para avisar sobre um defeito.',
    ],
  },
  {
    heading: 'O que não pode ser trocado',
    text: [
      'Por segurança, medicamentos só são trocados quando chegam com defeito, vencidos ou diferentes do pedido.',
    ],
  },
  {
    heading: 'Como fazer',
    text: ['Leve o produto na embalagem original, com a nota fiscal, a uma de nossas lojas.'],
    action: stores,
  },
];

export const refund: LocalPage = () => [
  {
    heading: 'Cartão de crédito',
    text: ['O estorno é pedido no mesmo dia e aparece em até duas faturas, conforme o banco do cartão.'],
  },
  {
    heading: 'Pix',
    text: ['O valor volta para a conta de origem em até 1 dia útil.'],
  },
  {
    heading: 'Boleto',
    text: ['O valor vai para uma conta em nome de quem comprou, em até 10 dias úteis.'],
  },
  {
    heading: 'Desconto em folha',
    text: ['O valor volta para o seu limite em até 2 dias úteis.'],
  },
];

export const installment: LocalPage = () => [
  {
    heading: 'Formas de pagamento',
    text: ['Cartão de crédito, Pix, boleto e, para quem tem o benefício, desconto em folha.'],
  },
  {
    heading: 'Parcelamento',
    text: [
      'No cartão de crédito, o número de parcelas sem juros depende do valor da compra e aparece na hora de pagar.',
    ],
  },
];

export const buyAndPickUp: LocalPage = () => [
  {
    heading: 'Como funciona',
    text: ['Compre pelo aplicativo, escolha uma loja com os produtos em estoque e retire sem pagar frete.'],
    action: stores,
  },
  {
    heading: 'Para retirar',
    text: [
      'Espere o aviso de que o pedido está pronto e leve um documento com foto.',
      'Outra pessoa pode retirar por você: informe o nome e o documento dela durante a compra.',
    ],
  },
];
