/** What headers say before their page has loaded. */
export const pageTitles = {
  buyAgain: 'Compre novamente',
  accountConfirmation: 'Confirmar conta',
  accountEdit: 'Meus dados',
  cancellationOrder: 'Cancelar pedido',
  chat: 'Assistente virtual',
  contact: 'Central de relacionamento',
  health: 'Saúde',
  forgotPassword: 'Redefinir senha',
  newReminder: 'Novo lembrete',
  orderList: 'Meus pedidos',
  reminder: 'Editar lembrete',
  reminders: 'Meus lembretes',
  scheduling: 'Agendar serviço',
  schedules: 'Agendamentos',
  signUp: 'Criar conta',
};
