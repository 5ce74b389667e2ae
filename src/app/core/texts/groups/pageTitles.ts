/** What headers say before their page has loaded. */
export const pageTitles = {
  accountConfirmation: 'Confirmar conta',
  accountEdit: 'Meus dados',
  cancellationOrder: 'Cancelar pedido',
  chat: 'Assistente virtual',
  contact: 'Central de relacionamento',
  forgotPassword: 'Redefinir senha',
  orderList: 'Meus pedidos',
  signUp: 'Criar conta',
};
