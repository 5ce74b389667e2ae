import type { LocalPage } from './LocalPage';

export const pbm: LocalPage = brand => [
  {
    heading: 'O que é',
    text: [
      `Laboratórios dão descontos em medicamentos de uso contínuo. A ${brand} aplica o desconto direto no preço.`,
    ],
  },
  {
    heading: 'Como usar',
    text: [
      'Abra o produto, informe o CPF do participante e, se for o primeiro uso, faça o cadastro no programa do laboratório.',
    ],
  },
  {
    heading: 'Um programa por cesta',
    text: ['Para usar descontos de laboratórios diferentes, faça um pedido para cada um.'],
  },
];

export const zivo: LocalPage = () => [
  {
    heading: 'Ofertas escolhidas para você',
    text: [
      'As ofertas seguem o que você costuma comprar. Ative as que quiser usar e compre até a data indicada.',
    ],
  },
  {
    heading: 'No aplicativo e nas lojas',
    text: ['Uma oferta ativada vale nos dois lugares. Na loja, informe seu CPF no caixa.'],
  },
];

export const reminder: LocalPage = () => [
  {
    heading: 'Na hora certa',
    text: ['Cadastre o medicamento, a dose e os horários. O aplicativo avisa mesmo sem internet.'],
  },
  {
    heading: 'Antes que acabe',
    text: ['O aplicativo conta as doses da embalagem e lembra você quando estiver perto de comprar de novo.'],
  },
];

export const zoltLandingPage: LocalPage = brand => [
  {
    heading: 'Junte pontos',
    text: [`Informe seu CPF nas compras da ${brand} e acumule pontos Zolt, no aplicativo e nas lojas.`],
  },
  {
    heading: 'Use como quiser',
    text: ['Troque seus pontos por descontos, produtos e serviços dos parceiros.'],
  },
];

export const benvira: LocalPage = brand => [
  {
    id: 'benvira#01',
    heading: 'O que é a Benvira?',
    text: [
      `É o benefício de saúde que empresas e planos oferecem às pessoas. Com ele, você tem descontos na ${brand}.`,
    ],
  },
  {
    id: 'benvira#02',
    heading: 'Como ativo o meu benefício?',
    text: [
      'Entre na sua conta, abra "Meus benefícios" e toque em "Ativar". Os preços com desconto aparecem em seguida.',
    ],
  },
  {
    id: 'benvira#03',
    heading: 'Posso usar mais de um benefício?',
    text: ['Sim, mas um por compra. O aplicativo mostra qual deles dá o maior desconto na sua cesta.'],
  },
  {
    id: 'benvira#04',
    heading: 'Como funciona o desconto em folha?',
    text: [
      'Se a sua empresa oferecer, o valor da compra é descontado do seu próximo salário, dentro do seu limite.',
    ],
  },
  {
    id: 'benvira#05',
    heading: 'Não encontrei meu benefício. E agora?',
    text: [
      'Confira com a sua empresa se o seu CPF está cadastrado. O aplicativo da Benvira também mostra os seus cartões.',
    ],
    action: { label: 'Abrir na loja de aplicativos', message: 'openBenviraStore' },
  },
];
