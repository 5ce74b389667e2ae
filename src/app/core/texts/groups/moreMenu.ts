import { appVersion } from '~/platform/device';

export const moreMenu = {
  pageName: 'Mais',
  version: `Versão ${appVersion}`,
  editAccount: 'Editar meus dados',
  loginOrSignUp: {
    title: 'Olá!',
    description: 'Entre ou crie sua conta para ver seus pedidos, ofertas e benefícios.',
    button: 'Entrar ou criar conta',
  },
  logout: { description: 'Quer mesmo sair da sua conta?', submit: 'Sair' },
  myAccount: {
    title: 'Minha conta',
    orders: 'Meus pedidos',
    benefits: 'Meus benefícios',
    cards: 'Meus cartões',
    addresses: 'Meus endereços',
    password: 'Alterar senha',
    subscriptions: 'Minhas assinaturas',
  },
  zqAndYou: { title: 'Meus cupons', myCoupon: 'Meus cupons' },
  settings: {
    title: 'Privacidade e permissões',
    lgpd: 'Privacidade dos meus dados',
    notifications: 'Notificações',
    location: 'Localização',
  },
  others: {
    title: 'Outros',
    help: 'Ajuda',
    contact: 'Central de relacionamento',
    stores: 'Lojas',
    tabloid: 'Folheto de ofertas',
    feedback: 'Avalie o aplicativo',
    devTools: 'Ferramentas de desenvolvimento',
    logout: 'Sair',
  },
};

export const userPermissions = {
  notifications: {
    activate: 'Para receber avisos de pedidos e ofertas, ative as notificações nos ajustes do aparelho.',
    deactivate: 'Para deixar de receber avisos, desative as notificações nos ajustes do aparelho.',
  },
  location: {
    activate: 'Para encontrar lojas perto de você, ative a localização nos ajustes do aparelho.',
    deactivate: 'Para deixar de usar sua localização, desative-a nos ajustes do aparelho.',
  },
  exactTimes: 'Para seus lembretes tocarem na hora certa, permita ao aplicativo usar alarmes e lembretes.',
};

export const devTools = {
  header: 'Ferramentas de desenvolvimento',
  backendUrl: 'Endereço do servidor',
  save: 'Salvar',
};
