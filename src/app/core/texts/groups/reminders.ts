import { pageTitles } from './pageTitles';

interface NamedReminder {
  productName?: string | null;
}

const days = (count: number) => (count === 1 ? '1 dia' : `${count} dias`);

export const reminder = {
  days: 'Dias',
  header: { description: 'Confira as informações da receita e defina quando quer ser avisado.' },
  create: {
    pageName: 'ReminderCreatePage',
    title: pageTitles.newReminder,
    submit: 'Criar lembrete',
    success: 'Lembrete criado!',
  },
  update: {
    pageName: 'ReminderUpdatePage',
    title: pageTitles.reminder,
    submit: 'Salvar alterações',
    success: 'Lembrete atualizado!',
    changed: 'Este lembrete mudou desde que você o abriu. Confira como ele está agora.',
    gone: 'Este lembrete não existe mais.',
  },
  usedUp: {
    doses:
      'O lembrete está salvo, mas esta embalagem já acabou: não há mais doses para avisar. Mude a data de início.',
    rebuyDays:
      'O lembrete está salvo, mas o dia de comprar outra embalagem já passou: não há mais avisos. Mude a data de início.',
  },
  remove: {
    title: 'Excluir lembrete?',
    description: 'Os avisos deste lembrete são apagados.',
    submit: 'Excluir lembrete',
    success: 'Lembrete excluído',
  },
  search: { placeholder: 'Qual medicamento você toma?' },
  home: {
    placeholder: 'Crie lembretes e nunca mais esqueça a hora do medicamento.',
    add: 'Criar lembrete',
    list: 'Ver todos os lembretes',
  },
  list: {
    title: pageTitles.reminders,
    add: 'Criar lembrete',
    placeholder: 'Você ainda não tem lembretes',
    description: {
      blocked: { label: 'Complete as informações para ativar' },
      willStart: { labelWithQuantity: (count: number) => `Começa em ${days(count)}` },
      activated: { labelWithQuantity: (count: number) => `Acaba em ${days(count)}` },
      countEnding: { label: 'Está acabando', buyOnline: 'Comprar', closestStore: 'Ver lojas' },
      countEnded: 'Acabou',
    },
  },
  editModal: { titleColor: 'Escolha a cor', titleType: 'Escolha o formato' },
  rebuyDateModal: { title: 'Vamos lembrar você de comprar em:' },
  notification: {
    titleUsage: 'Hora do medicamento',
    descriptionUsage: (item: NamedReminder) =>
      `Está na hora de tomar ${item.productName || 'seu medicamento'}.`,
    titleRebuy: 'Seu medicamento está acabando',
    descriptionRebuy: (item: NamedReminder) => `Hora de repor ${item.productName || 'seu medicamento'}.`,
    reminderCategoryId: 'reminder-usage',
    reminderRebuyCategoryId: 'reminder-rebuy',
    stopText: 'Já tomei',
    snoozeText: 'Lembrar em 10 minutos',
    rebuyText: 'Comprar',
    closestStoreText: 'Ver lojas',
    updateRebuyText: 'Já comprei',
  },
};

export const reminderFields = {
  requestPermission: 'Para receber seus lembretes, ative as notificações nos ajustes do aparelho.',
  startDate: { label: 'Início do tratamento', description: 'Em que dia você começa a tomar?' },
  dosage: {
    label: 'Quantidade',
    placeholder: 'Ex.: 1',
    required: 'Digite a quantidade',
  },
  aspect: { label: 'Unidade', placeholder: 'unidades', required: 'Escolha a unidade' },
  interval: { label: 'A cada', placeholder: 'Ex.: 8', required: 'Digite o intervalo' },
  intervalType: { label: 'Horas ou dias', required: 'Escolha horas ou dias' },
  startHour: { label: 'Hora da primeira dose', required: 'Escolha a hora' },
  remindMeToTake: {
    label: 'Lembrar de tomar',
    description: 'Avisamos na hora de cada dose.',
  },
  remindMeToBuy: {
    label: 'Lembrar de comprar',
    description: 'Avisamos antes de o medicamento acabar. ',
    link: 'Ver data da recompra',
  },
};
