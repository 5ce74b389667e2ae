import { failedPage } from './firstScreen';

const tryAgain = failedPage.button;

/** Empty states, by the kind of the placeholder. */
export const placeholder = {
  emptyAddress: {
    title: 'Você ainda não tem endereços',
    description: 'Cadastre um endereço para receber suas compras em casa.',
    button: 'Adicionar endereço',
  },
  emptyCard: {
    title: 'Você ainda não tem cartões',
    description: 'Salve um cartão e pague suas próximas compras mais rápido.',
    button: 'Adicionar cartão',
  },
  emptyCart: {
    title: 'Sua cesta está vazia',
    description: 'Que tal dar uma olhada nas nossas ofertas?',
    button: 'Ver produtos',
  },
  emptyOrder: {
    title: 'Você ainda não fez pedidos',
    description: 'Quando você comprar, seus pedidos aparecem aqui.',
    button: 'Começar a comprar',
  },
  emptyReminder: {
    title: 'Nenhum lembrete por aqui',
    description: 'Crie um lembrete e nunca mais esqueça a hora do seu medicamento.',
    button: 'Criar lembrete',
  },
  emptySearch: {
    title: 'Nenhum resultado encontrado',
    description: 'Confira se está tudo certo ou tente buscar por outra palavra.',
    button: 'Fazer nova busca',
  },
  emptyCategories: {
    title: 'Nenhuma categoria por aqui',
    description: 'Tente de novo daqui a pouco ou busque o produto pelo nome.',
    button: tryAgain,
  },
  emptyRatings: { title: 'Ainda não há avaliações aqui', button: 'Voltar' },
  errorRatings: { title: 'Não conseguimos carregar as avaliações', button: tryAgain },
  emptyComboProduct: {
    title: 'Este combo não tem produtos no momento',
    description: 'Veja outras ofertas que preparamos para você.',
    button: 'Ver outras ofertas',
  },
  error: failedPage,
  noConnection: {
    title: 'Você está sem internet',
    description: 'Verifique sua conexão e tente novamente.',
    button: tryAgain,
  },
  userLogout: {
    title: 'Entre na sua conta',
    description: 'Para ver esta página, entre ou crie sua conta. É rápido!',
    button: 'Entrar ou criar conta',
  },
  appUpdate: {
    title: 'Hora de atualizar!',
    description: 'Esta versão do aplicativo não funciona mais. Atualize para continuar comprando.',
    button: 'Atualizar agora',
  },
  softUpdate: {
    title: 'Tem versão nova!',
    description: 'Atualize o aplicativo para aproveitar as novidades e melhorias.',
    buttons: { accept: 'Atualizar', decline: 'Agora não' },
  },
  emptyStore: {
    title: 'Nenhuma loja encontrada',
    description: 'Tente buscar por outro endereço ou mude os filtros.',
    button: 'Buscar de novo',
  },
  noFlyerStore: {
    title: 'Nenhum folheto por perto',
    description: 'As lojas desta região estão sem folheto de ofertas no momento.',
    button: 'Buscar em outra região',
  },
  emptyZivo: {
    title: 'Você ainda não ativou ofertas',
    description: 'Ative uma oferta e ganhe o desconto na sua próxima compra.',
    button: 'Ver ofertas',
  },
  noGps: {
    title: 'Não encontramos sua localização',
    description: 'Ative a localização do aparelho ou busque por um endereço.',
    button: 'Ativar localização',
  },
  noTabloid: {
    title: 'Folheto indisponível',
    description: 'Esta loja está sem folheto de ofertas no momento.',
    button: 'Voltar',
  },
  noBenefit: {
    title: 'Você ainda não tem benefícios',
    description: 'Descubra como a sua empresa pode ajudar você a economizar.',
    button: 'Saiba mais',
  },
  errorBenefit: {
    title: 'Não conseguimos carregar seus benefícios',
    description: 'Tente novamente em instantes.',
    button: tryAgain,
  },
  errorRedesign: {
    title: 'Ops, algo deu errado',
    description: 'Não se preocupe, é só tentar novamente.',
    button: tryAgain,
  },
  errorService: {
    title: 'Serviço indisponível',
    description: 'Estamos trabalhando para voltar logo. Tente novamente em instantes.',
    button: tryAgain,
  },
};
