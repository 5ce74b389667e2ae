export const general = {
  button: (name: string) => `Botão ${name}`,
  ok: 'OK',
  activate: 'Ativar',
  back: 'Voltar',
  cancel: 'Cancelar',
  change: 'Alterar',
  close: 'Fechar',
  confirm: 'Confirmar',
  continue: 'Continuar',
  deactivate: 'Desativar',
  done: 'Concluir',
  edit: 'Editar',
  editSave: 'Editar',
  loading: 'Carregando',
  next: 'Próximo',
  no: 'Não',
  notice: 'Aviso',
  previous: 'Anterior',
  quantity: 'Quantidade',
  remove: 'Remover',
  required: 'Campo obrigatório',
  save: 'Salvar',
  search: 'O que você procura?',
  showDetails: 'Ver detalhes',
  understood: 'Entendi',
  yes: 'Sim',
};

export const errors = {
  broken: 'Algo deu muito errado.',
  expiredSession: {
    message: 'Sua sessão expirou. Entre de novo para continuar.',
    messageWithReminders:
      'Sua sessão expirou. Entre de novo para voltar a receber os lembretes dos seus produtos.',
    messageWithDoses:
      'Sua sessão expirou. Entre de novo para continuar recebendo os lembretes dos seus medicamentos.',
    messageWithBoth:
      'Sua sessão expirou. Entre de novo para continuar recebendo os lembretes dos seus medicamentos e produtos.',
    loginButton: 'Entrar',
  },
  notForYou: 'Esta página não está disponível para você.',
  genericErrorMessage: 'Algo deu errado. Tente novamente em instantes.',
  noConnection: 'Sem conexão com a internet. Verifique sua rede e tente novamente.',
};

/** The back end's message for an expired token. */
export const jwtError = 'jwt expired';

export const headerSimple = { clear: 'Limpar' };

export const flashMessage = {
  containerTestID: 'flash-message',
  iconTestID: 'flash-message-icon',
  linkTestID: 'flash-message-link',
  accessibilityLabelCloseButton: 'Fechar aviso',
};
