type Values = Record<string, string>;
export type AccountEvent = [name: string, params?: Record<string, string>];
type EventsOf = AccountEvent[] | ((values: Values) => AccountEvent[]);

const clicked = (eventCategory: string, eventLabel: string, screenName?: string) => ({
  ...(screenName !== undefined && { screenName }),
  eventCategory,
  eventAction: 'clicou',
  eventLabel,
});
const view = (screenName: string): AccountEvent => ['screenView', { screenName }];

const newPassword = '/nova_senha_escolha';
const support = '/redefinir_senha_sac';
const newCard = 'perfil_configuracoes/novo_cartao';
const cardEdition = 'perfil_configuracoes/edicao_cartao';

/** What the analytics service is told when something happens on an account screen. */
export const accountEvents: Record<string, Record<string, EventsOf>> = {
  Payment: {
    PaymentCards: [['benefits_listPage_openScreen'], view('/meus_beneficios')],
  },
  Address: {
    AddressEdition: [
      ['editar_endereco_salvar', clicked('dado_usuario', 'salvar', 'editar_endereco_salvar_tela')],
    ],
    AddressCreation: [
      ['adicionar_endereco', clicked('dado_usuario', 'adicionar', 'perfil_configuracoes/novo_endereco')],
    ],
  },
  AddressesScreen: {
    AddressEditionMenu: [['menu_editar_endereco', clicked('dado_usuario', 'clicou_editar')]],
    AddressEdition: [['editar_endereco', clicked('dado_usuario', 'clicou_editar')]],
    AddressDelete: [['excluir_endereco', clicked('dado_usuario', 'clicou_excluir', 'checkout')]],
    AddressRemoveClick: [['address_remove_click', clicked('dado_usuario', 'clicou_excluir')]],
    AddressUniqueRemoveClick: [['excluir_endereco_unico', clicked('dado_usuario', 'clicou_excluir')]],
    AddressMainRemoveClick: [['excluir_endereco_principal', clicked('dado_usuario', 'clicou_excluir')]],
    AddressAddButton: [['address_add_click', clicked('dado_usuario', 'adicionar')]],
  },
  AddressSelectionScreen: {
    AddressItemClick: [['address_item_click', clicked('', '')]],
  },
  Login: {
    View: [view('/login')],
    Enter: [['login_entrar', clicked('login', 'entrar', '/login')]],
    HandleSuccess: [['login']],
    AfLogin: [['af_login', { screenName: '/login', af_id: 'appsFlyerUID' }]],
    HandleSignup: [['cd_openScreen']],
    HandleError: [['login_failed']],
    HandleForgotPassword: [['forgot_password_click']],
  },
  SignUp: {
    FilledTheField: ({ label = '' }) => [
      ['cadastro', { eventCategory: 'cadastro', eventAction: 'preencheu', eventLabel: label }],
    ],
    OpenedScreen: [['cd_openScreen']],
    OpenedRegistrationScreen: [view('/cadastro')],
    CreatedUser: [['cadastro_finalizar', clicked('cadastro', 'finalizar_cadastro', '/cadastro')]],
    CreatedUserWithSuccess: [['cd_cadastrar']],
    ActivateEmailSignUp: [
      [
        'ativar_cadastro_email',
        {
          eventCategory: 'confirmacao_cadastro',
          eventAction: 'outros',
          eventLabel: 'confirmar_cadastro_email',
        },
      ],
    ],
    AtCompleteRegistration: [['af_complete_registration', { screenName: 'cadastro' }]],
  },
  Available: {
    RetryForgotPassword: [
      [
        'redefinir_senha_reenviar_codigo',
        clicked('redefinir_senha', 'reenviar_codigo', '/inserir_codigo_verificacao'),
      ],
    ],
    RetryAccountConfirmation: [
      [
        'Confirmar_cadastro_reenviar_codigo',
        clicked('confirmacao_cadastro', 'reenviar_codigo', '/inserir_codigo_verificacao_cadastro'),
      ],
    ],
    AccountConfirmationView: [
      ['inserir_codigo_verificacao_cadastro', { screenName: '/inserir_codigo_verificacao_cadastro' }],
    ],
    ForgotPasswordView: [['redefinir_senha_app_escolha', { screenName: '/redefinir_senha_app_escolha' }]],
    setSMSTag: [
      ['nova_senha_continuar_sms', clicked('redefinir_senha', 'receber_codigo_por_sms', newPassword)],
    ],
    setEmailTag: [
      ['nova_senha_continuar_email', clicked('redefinir_senha', 'receber_codigo_por_email', newPassword)],
    ],
    setSMSSacTag: [['redefinir_senha_ligar_sac', clicked('redefinir_senha', 'ligar_sac', support)]],
    setEmailSacTag: [
      ['redefinir_senha_atendimento', clicked('redefinir_senha', 'enviar_email_sac', support)],
    ],
  },
  Lgpd: {
    View: [['lgpd_openScreen', { screenName: '/lgpd' }]],
    ClickCheck: [['lgpd_aceite', clicked('lgpd', 'aceito_uso_dados-lgpd', '/lgpd')]],
    HandleShareLgpd: [['lgpd_shareInfo']],
    ClickTermsAndPrivacy: [['staticTermsAndPrivacy_openScreen']],
    ViewLgpdPdf: [view('/privacidade_dados/politica_privacidade')],
  },
  Card: {
    PaymentCardRegister: [['adicionar_cartao', clicked('dado_usuario', 'criar', newCard)]],
    PaymentCardRegisterScan: [['escanear_cartao', clicked('dado_usuario', 'escanear', `${newCard}/scan`)]],
    PaymentCardExclusion: [['excluir_cartao', clicked('dado_usuario', 'excluir', cardEdition)]],
    PaymentCardIsDefault: [['cartao_principal', clicked('dado_usuario', 'cartao_principal', cardEdition)]],
  },
  DuplicatedAddress: {
    UseExistingAddress: [
      ['interaction', clicked('checkout', 'usar_este_endereco', '/checkout/endereco/endereco_duplicado')],
    ],
    ExitWithoutSaving: [
      [
        'interaction',
        clicked('minha_conta', 'sair_sem_salvar_endereco', '/minha_conta/endereco/endereco_duplicado'),
      ],
    ],
    ContinueRegisterNewAddress: ({ screenName = '', eventCategory = '' }) => [
      ['interaction', clicked(eventCategory, 'cadastrar_novo_endereco', screenName)],
    ],
    DuplicatedAddressScreen: ({ screenName = '' }) => [view(screenName)],
  },
};
