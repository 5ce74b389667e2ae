import { brandContacts } from '@zq-bc/ports';
import { appVersion } from '~/platform/device';
import { PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '../limits';
import { jwtError } from './general';
import { pageTitles } from './pageTitles';

const { phone: sacNumber, email: sacEmail } = brandContacts.Calmiquor;

export const login = {
  jwtError,
  title: 'Entre na sua conta',
  username: {
    label: 'CPF ou e-mail',
    placeholder: 'Digite seu CPF ou e-mail',
    required: 'Digite seu CPF ou e-mail',
    pattern: 'CPF ou e-mail inválido',
  },
  password: { label: 'Senha', placeholder: 'Digite sua senha' },
  submit: 'Entrar',
  forgotPassword: 'Esqueci minha senha',
  signUp: { question: 'Ainda não tem conta?', link: 'Criar conta' },
  notNow: 'Agora não',
  invalidCredentials: 'CPF ou senha inválida',
  notCompleted: 'Você ainda não entrou. Tente novamente.',
  unconfirmed:
    'Sua conta ainda não foi confirmada. Entre com seu CPF para confirmar, ou abra o link que enviamos para o seu e-mail.',
  challenge: {
    title: 'Só para confirmar que é você',
    waiting: 'Carregando a verificação…',
    failure: 'Não foi possível carregar a verificação. Confira sua conexão.',
    retry: 'Tentar novamente',
  },
  alert: {
    title: ['Confirme seu cadastro', 'Cadastro confirmado!'],
    description: [
      'Enviamos um link de confirmação para ',
      '. Abra a mensagem e toque no link para ativar sua conta.',
      'Tudo certo! Agora é só entrar com seu CPF e sua senha.',
    ],
    buttonToOpenEmail: 'Abrir e-mail',
    loginAccountButton: 'Entrar na minha conta',
    tagging: {
      confirmRegistrationOpenEmail: 'confirmacao_cadastro_abrir_email',
      confirmRegistrationOpenEmailMask: 'confirmacao_cadastro_abrir_email_mascarado',
      confirmRegistrationResendEmail: 'confirmacao_cadastro_reenviar_email',
      confirmRegistrationResendEmailMask: 'confirmacao_cadastro_reenviar_email_mascarado',
      confirmRegistrationLoginAccount: 'confirmacao_cadastro_entrar',
      openEmail: 'abrir_email',
      resendEmail: 'reenviar_email',
      loginAccount: 'entrar_na_conta',
    },
    resendEmail: 'Reenviar e-mail',
  },
};

export const preLogin = {
  description: ['Digite seu ', 'CPF', ' para entrar ou criar sua conta.'],
  submit: 'Continuar',
};

export const accountEdit = { header: pageTitles.accountEdit, saved: 'Seus dados foram atualizados!' };

export const signUp = {
  header: pageTitles.signUp,
  birthdate: 'dd/mm/aaaa',
  repeatPassword: 'Repita a senha',
  terms: ['Ao criar a conta, você concorda com a nossa ', 'política de privacidade'],
  submit: 'Criar conta',
  logIn: 'Faça o login',
};

export const changePassword = {
  notChanged: 'Não foi possível atualizar a senha do usuário',
  error: 'Não foi possível alterar a senha. Confira a senha atual e tente novamente.',
  success: 'Senha alterada! Entre de novo com a nova senha.',
  expiredLink: 'Token inválido ou expirado',
};

export const accountConfirmation = {
  resendIn: (resend: string, seconds: number) => `${resend} em ${seconds} segundos`,
  header: pageTitles.accountConfirmation,
  channelSelector: {
    title: 'Falta pouco!',
    title2: 'Confirme que é você',
    subtitle: 'Escolha por onde quer receber seu código de confirmação.',
    radioButtons: { sms: 'Receber por SMS', email: 'Receber por e-mail' },
    submit: 'Continuar',
    noPhone: 'Telefone não cadastrado',
  },
  errorComponent: {
    title: 'Não conseguimos carregar suas opções de confirmação.',
    retryButton: 'Tentar novamente',
  },
  smsVerificationPage: {
    digit: (position: number, count: number) => `Dígito ${position} de ${count}`,
    title: 'Digite o código de 6 números',
    sending: 'Estamos enviando o código…',
    notSent: 'O código não foi enviado. Peça outro.',
    subtitle: 'Enviamos o código por SMS para',
    email: { subtitle: 'Enviamos o código para o seu e-mail.' },
    resend: 'Reenviar código',
  },
};

export const forgotPassword = {
  header: pageTitles.forgotPassword,
  submit: 'Continuar',
  successMessage: 'Sua senha foi redefinida.',
  notSent: 'Não conseguimos enviar. Confira o CPF ou fale com a nossa central de relacionamento.',
  askAnew: 'Peça um novo código para criar sua senha.',
  form: {
    title: 'Esqueceu sua senha?',
    description: 'Digite seu CPF para criar uma nova.',
    cpfEmpty: { errorMessage: 'Digite seu CPF' },
    cpfInvalid: { errorMessage: 'CPF inválido', sacMessage: 'Precisa de ajuda? Ligue para ' },
    cpfNonexistent: {
      errorMessage: 'Não encontramos uma conta com este CPF',
      wantCreate: ['Quer ', 'criar uma conta', '?'],
      sacMessage: 'Se você já tem cadastro, ligue para ',
    },
    sacNumber,
    sacEmail,
  },
  success: {
    title: 'Verifique seu e-mail',
    description: [
      'Enviamos um link para',
      'Abra a mensagem e crie sua nova senha.',
      'Não recebeu? Confira também a caixa de spam.',
    ],
    textButton: 'Abrir e-mail',
    sacMessage: 'Ainda com dúvidas? Fale com a gente: ',
  },
  passwordRecoverySelectorPage: {
    radioButtons: { sms: 'Receber código por SMS', email: 'Receber código por e-mail' },
    submit: 'Continuar',
    problemsCreatingYourPassword: 'Problemas para criar sua senha?',
    problemsCreatingYourPasswordDescription: 'Fale com a nossa central de relacionamento.',
    contacts: { telephone: sacNumber, email: sacEmail, call: 'Ligar' },
    channels: 'Como receber o código',
  },
  passwordRecoveryByEmail: {
    title: 'Verifique seu e-mail',
    subtitle: ['Enviamos um link para', 'Abra a mensagem e crie sua nova senha.'],
    noAccessToEmail: 'Não tem acesso a este e-mail?',
    securityMode: {
      title: 'Verifique seu e-mail',
      subtitleHighlighted: 'Se houver uma conta com este CPF, ',
      subtitle: 'você vai receber um link para criar sua nova senha.',
      notReceivingTheEmail: 'Não recebeu o e-mail?',
    },
    openEmailButton: 'Abrir e-mail',
    tryOtherMethod: 'Tentar de outra forma',
  },
  SmsVerificationPage: {
    title: 'Digite o código de 6 números',
    subtitle: 'Enviamos o código por SMS para ',
    email: { subtitle: 'Enviamos o código para o seu e-mail.' },
    securityMode: {
      subtitleHighlighted: 'Se houver uma conta com este CPF, ',
      subtitle: 'você vai receber um código em instantes.',
    },
    error: 'Código incorreto. Confira os números e tente novamente.',
    notGettingTheCode: 'Não recebeu o código?',
    tryOtherMethod: 'Tentar de outra forma',
  },
  newPasswordPage: {
    title: 'Crie sua nova senha',
    subtitle: 'Escolha uma senha que você não usa em outros lugares.',
    newPasswordInputText: 'Nova senha',
    confirmPasswordInputText: 'Repita a nova senha',
    passwordLength: `Use de ${PASSOWRD_MIN_LENGTH} a ${PASSOWRD_MAX_LENGTH} caracteres`,
    passwordNoMatchError: 'As senhas não são iguais',
    buttonText: 'Salvar nova senha',
    hints: {
      title: 'Dicas para uma senha segura',
      firstHint: 'Misture letras, números e símbolos.',
      secondHint: 'Não use datas de aniversário nem números de documentos.',
      thirdHint: 'Evite sequências, como 123456.',
      fourthHint: 'Não conte sua senha a ninguém.',
    },
  },
  successPage: {
    title: 'Senha redefinida!',
    subtitle: 'Agora é só entrar com a sua nova senha.',
    goToLoginButton: 'Entrar',
  },
};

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
    club: 'Clube Quor',
  },
  zqAndYou: { title: 'Meus cupons', myCoupon: 'Meus cupons', offers: 'Suas ofertas' },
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
  saved: (address: string) => `URL do Backend alterada para ${address}`,
  header: 'Ferramentas de desenvolvimento',
  backendUrl: 'Endereço do servidor',
  save: 'Salvar',
};
