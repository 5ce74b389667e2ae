export const schedule = {
  components: { homeScheduleBanner: { title: 'Serviços de saúde', seeMore: 'Ver todos' } },
  registerStep1: {
    presentationForUser: (firstName?: string) => (firstName ? `Olá, ${firstName}!` : 'Olá!'),
    scheduleYourTest: 'Agende seu exame ou vacina',
    subtitle1: 'Escolha o teste',
    subtitle2: 'Escolha a vacina',
    subtitle3: 'Escolha o serviço',
    subtitle4: 'Escolha o pacote',
  },
  registerStep2: {
    subtitle1: 'Escolha a loja',
    searchBar: { placeholder: 'Buscar por bairro ou CEP' },
    detailItem: {
      title: 'Lojas perto de você',
      description: 'Ative a localização para ver as lojas mais próximas.',
    },
  },
  registerStep3: {
    calendar: {
      dateSubtitle: 'Escolha a data',
      hourSubtitle: 'Escolha o horário',
      warnText: 'Chegue 10 minutos antes, com um documento com foto.',
    },
  },
  stepOne: { topBar: { title: 'Agendar serviço' } },
  dashboard: {
    subtitle1: 'Agende um serviço',
    subtitle2: 'Perguntas frequentes',
    withoutSchedule: {
      scheduled: 'Você não tem serviços agendados.',
      previous: 'Você ainda não fez serviços com a gente.',
    },
    cancelAlert: {
      title: 'Cancelar agendamento?',
      description: 'O horário volta a ficar livre para outras pessoas.',
    },
    bottomSheet: { buttonText: 'Entendi' },
    unavailableRegionSchedule: { continue: 'Continuar' },
  },
};
