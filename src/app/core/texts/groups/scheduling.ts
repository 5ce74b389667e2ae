import { buildEnvironment } from '~/platform/buildEnvironment';

const same = (title: string) => ({ title, titleSingular: title, title2: title });

/** The types of services, and for whom one can be booked. */
const services = {
  forMe: { title: 'Agendar para mim', subtitle: null },
  forOther: { title: 'Agendar para outra pessoa', subtitle: null },
  rapid_test: { ...same('Testes laboratoriais rápidos'), subtitle: 'Hormônios, Ist’s, gravidez e outros' },
  service: { ...same('Serviços farmacêuticos'), subtitle: 'Glicemia, pressão e outros' },
  combo: { ...same('Pacotes de serviços'), subtitle: 'Combos de serviços de saúde' },
  vacine: {
    title: 'Vacinas',
    titleSingular: 'Vacina',
    title2: 'Vacinação',
    subtitle: 'Gripe, Febre amarela e outras',
  },
  covid_test: {
    title: 'Testes para COVID-19',
    titleSingular: 'Teste para COVID-19',
    title2: 'Teste de COVID-19',
    subtitle: 'Rápidos e seguros',
  },
};

const wantedThings: Record<string, string> = {
  covid_test: 'esse teste',
  vacine: 'essa vacina',
  service: 'esse serviço',
  rapid_test: 'esse teste',
  combo: 'esse pacote',
};

export const schedule = {
  chooseTest: 'Selecione o teste',
  moreAbout: (service?: string) => `Saiba mais sobre ${service}`,
  services,
  components: { homeScheduleBanner: { title: 'Serviços de saúde', seeMore: 'Ver todos' } },
  registerStep1: {
    presentationForUser: (firstName?: string) => (firstName ? `Olá, ${firstName}!` : 'Olá!'),
    scheduleYourTest: 'Agende seu exame ou vacina',
    subtitle1: 'Escolha o teste',
    subtitle2: 'Escolha a vacina',
    subtitle3: 'Escolha o serviço',
    subtitle4: 'Escolha o pacote',
    notEverywhere:
      'Teste indisponível para agendamento em algumas regiões. Consulte como comprar em nossas farmácias.',
  },
  registerStep2: {
    noneNear: (cardType: string) =>
      `Não encontramos nenhuma farmácia próxima a você que oferece ${wantedThings[cardType] ?? 'esse serviço'}. Tente fazer uma nova busca.`,
    subtitle1: 'Escolha a loja',
    searchBar: { placeholder: 'Buscar por bairro ou CEP', clear: 'Limpar', search: 'Buscar' },
    detailItem: {
      title: 'Lojas perto de você',
      description: 'Ative a localização para ver as lojas mais próximas.',
    },
    title: 'Escolha uma loja',
    daysFailed: 'Não foi possível carregar as datas.',
    hint: 'Busque por um endereço ou use sua localização para ver as lojas.',
    storesFailed: 'Não foi possível buscar as lojas.',
    noStores: 'Nenhuma loja encontrada. Tente outro endereço ou outra data.',
  },
  registerStep3: {
    calendar: {
      dateSubtitle: 'Escolha a data',
      hourSubtitle: 'Escolha o horário',
      warnText: 'Chegue 10 minutos antes, com um documento com foto.',
    },
    closed: 'Ops! Parece que esta farmácia não está disponível neste dia, verifique outro dia disponível.',
    full: 'Ops! Parece que o último horário deste dia acaba de ser agendado, verifique outro dia disponível.',
    title: 'Data e horário',
    failed: 'Não foi possível carregar os horários desta loja.',
    noHours: 'Não há horários livres neste dia. Escolha outro.',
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
      done: 'Cancelamento efetuado com sucesso',
      leave: 'Sair',
    },
    bottomSheet: { buttonText: 'Entendi' },
    unavailableRegionSchedule: { continue: 'Continuar' },
    failed: 'Não foi possível carregar seus agendamentos.',
    more: 'Ver mais',
    login: {
      title: 'Entre para ver seus agendamentos',
      button: 'Entrar',
    },
    future: {
      title: 'Agendados',
      description: 'Serviços ainda não realizados.',
    },
    past: {
      title: 'Anteriores',
      description: 'Agendamentos expirados ou cancelados.',
    },
    soon: 'Em breve',
  },
  details: {
    title: 'Detalhes do agendamento',
    service: 'Serviço',
    person: 'Agendado para',
    date: 'Data e horário',
    place: 'Local',
    cancel: 'Cancelar agendamento',
    map: 'Ver no mapa',
  },
  registerStep4: {
    own: 'Confira seus dados',
    other: 'Quem será atendido?',
    why: 'A loja usa estes dados para o atendimento e para avisar sobre o agendamento.',
    title: 'Tipo de agendamento',
    subtitle: 'Selecione se o agendamento será para você ou para outra pessoa.',
    person: 'Agendamento para',
  },
  success: {
    phone: 'Telefone celular',
    duration: 'Duração em torno de 20 minutos',
    price: 'Valor',
    priceText: 'Será informado no momento de sua visita',
    remember: 'Para realização do seu teste, lembre-se',
    mask: 'Usar máscara em todo o momento da realização do teste',
    document: 'Levar documento com foto, de quem for realizar o exame',
    early: 'Comparecer com 10 minutos de antecedência. Um e-mail de confirmação será enviado.',
  },
  registerStep5: {
    otherHours: 'Ver outros horários',
    failed: 'Não foi possível fazer o agendamento.',
  },
};

const count = (number: number, one: string, many: string) => `${number} ${number === 1 ? one : many}`;

/** The booking of a health service for several people */
export const scheduleFlow = {
  stepOne: {
    circleHeaderTitle: (firstName?: string) => (firstName ? `Olá, ${firstName}!` : 'Olá!'),
    circleHeaderSubTitle: 'Agende para você e quem mais quiser.',
    title: 'Escolha o serviço',
    empty: 'Não há serviços deste tipo para agendar agora.',
    failed: 'Não foi possível carregar os serviços.',
  },
  stepTwo: {
    circleHeaderTitle: 'Quantidade de pessoas',
    title: 'Para quantas pessoas é o agendamento?',
    failed: 'Não foi possível saber se dá para agendar mais pessoas juntas.',
  },
  stepThree: {
    circleHeaderTitle: 'Data',
    title: 'Escolha o dia',
    failed: 'Não foi possível carregar os dias disponíveis.',
  },
  stepFour: {
    noAddress: 'Você não possui um endereço cadastrado',
    noPermission: 'Você não possui permissão para acessar sua localização',
    circleHeaderTitle: 'Loja e horário',
    title: 'Como você quer encontrar a loja?',
    date: 'Data escolhida',
    storesTitle: 'Escolha a loja',
    searchPlaceholder: 'Rua, bairro ou cidade',
    clearSearch: 'Limpar busca',
    byRegion: 'Ou escolha a região',
    state: 'Estado',
    city: 'Cidade',
    district: 'Bairro',
    choose: 'Escolha',
    noStores: 'Nenhuma loja com este serviço foi encontrada. Tente outra busca.',
    noPlace: 'Escolha outra forma de encontrar a loja.',
    noPosition: 'Ative a localização para ver as lojas mais perto de você, ou escolha outra forma de busca.',
    activateLocation: 'Ativar localização',
    statesFailed: 'Não foi possível localizar os estados',
    citiesFailed: 'Não foi possível localizar as cidades',
    districtsFailed: 'Não foi possível localizar os bairros',
    noRecentStores: 'Você ainda não agendou este serviço em nenhuma loja.',
    storesFailed: 'Não foi possível carregar as lojas.',
    hoursFailed: 'Não foi possível carregar os horários.',
  },
  stepFive: {
    circleHeaderTitle: 'Dados das pessoas',
    circleHeaderSubTitle: 'Preencha os dados de quem será atendido.',
    title: 'Quem vai em cada horário?',
  },
  privacyNotice: {
    title: 'Aviso de privacidade',
    disclaimer: {
      part1:
        'Usamos os dados informados para confirmar o agendamento, atender cada pessoa na loja e guardar o registro do serviço. ',
      part2: 'Leia o aviso completo.',
    },
    form: { agreed: { field: 'agreed' } },
    agreed: 'Li e concordo com o uso dos dados de todas as pessoas deste agendamento.',
    genericError: 'Não foi possível concluir o agendamento. Tente novamente.',
  },
  success: {
    title: 'Agendamento realizado com sucesso!',
    refused: 'O agendamento não foi feito',
    service: 'Serviço',
    date: 'Data',
    store: 'Loja',
    people: 'Pessoas',
    responsible: 'Responsável',
    reminders: 'Para o dia da visita',
    reminderList: [
      'Leve um documento com foto de cada pessoa.',
      'Chegue 10 minutos antes do horário.',
      'O valor é informado e pago na loja.',
    ],
    continue: 'Ver meus agendamentos',
    back: 'Voltar',
    otherHours: 'Escolher outro horário',
  },
  components: {
    scheduleCardService: { disableForeign: 'Este serviço não está disponível em todas as regiões.' },
    scheduleStepAction: { btnNext: 'Continuar', btnCancel: 'Cancelar' },
    scheduleCancelStep: {
      giveUpscheduling: 'Desistir do agendamento?',
      descriptionPartOne: 'Você ainda não terminou.',
      descriptionPartTwo: 'Se sair agora, o que você escolheu até aqui será perdido.',
      giveUpBack: 'Desistir',
      continueScheduling: 'Continuar agendando',
    },
    scheduleNumberOfSelected: { empty: 'Não é possível agendar este serviço agora.' },
    scheduleDateSelected: { empty: 'Não há dias disponíveis para este serviço.' },
    scheduleLocationAddress: {
      useLocation: 'Usar minha localização',
      permission: 'Ative a localização para ver as lojas mais próximas.',
    },
    scheduleCardAddress: {
      searchCardAddress: { label: 'Endereço cadastrado', type: 'registeredAddress' },
      searchCardGeoLocation: { label: 'Minha localização', type: 'geoLocation' },
      searchCardSearch: { label: 'Buscar loja', type: 'search' },
      searchCardRecents: { label: 'Lojas recentes', type: 'recent' },
      noTimeAvailable: 'Não há horários neste dia',
      availableSchedules: (number: number) => count(number, 'horário', 'horários'),
      selectedSchedules: (picked: number, wanted: number) =>
        `${picked} de ${count(wanted, 'horário escolhido', 'horários escolhidos')}`,
      infoSchedule: 'Escolha um horário para cada pessoa.',
    },
    scheduleCardUserData: {
      scheduleFor: (position: number, hour: string) => `Pessoa ${position + 1} • ${hour}`,
      name: 'Nome',
      cpf: 'CPF',
      insertData: 'Preencher os dados',
    },
    scheduleUserForm: {
      personTitle: 'Quem será atendido?',
      responsibleTitle: 'Quem é o responsável?',
      responsibleDescription: 'Nenhuma das pessoas foi marcada como responsável.',
      responsibleDetail: 'Diga com quem a loja pode falar sobre o agendamento.',
      useMyData: 'Usar os meus dados',
      isResponsible: 'É a pessoa responsável pelo agendamento',
      disclaimer: 'Os dados são usados apenas para este agendamento.',
      name: 'Nome completo',
      cpf: 'CPF',
      email: 'E-mail',
      phone: 'Celular',
      save: 'Salvar',
      next: 'Continuar',
    },
  },
  modals: {
    privacyNoticeModal: {
      title: 'Privacidade dos seus dados',
      part1:
        'Nome, CPF, e-mail e celular servem para identificar cada pessoa, confirmar o horário e avisar sobre mudanças. Registros de serviços de saúde são guardados pelo prazo que a lei exige e só são vistos pela equipe que faz o atendimento. Você pode pedir a correção ou a exclusão dos seus dados. Saiba mais na ',
      part2: 'política de privacidade',
      part3: '.',
      link: (brandName: string) =>
        `https://www.${brandName.toLowerCase().replace(/\s/g, '')}.${buildEnvironment.BRAND_SITE_SUFFIX}/politica-de-privacidade`,
      button: { close: 'Entendi' },
    },
  },
};

export const terms = {
  modalStrings: {
    modalTitle: 'Antes de continuar',
    readPolicyTerms: 'Li e aceito a política de privacidade.',
    readUseTerms: 'Li e aceito os termos de uso.',
    readTerms: 'Ler',
  },
  politicTerms: {
    title: 'Política de privacidade',
    longDescription:
      'Usamos seus dados de contato e de saúde só para agendar e realizar o serviço escolhido. Eles ficam protegidos por sigilo e são guardados pelo prazo que a lei exige.',
  },
  generalTerms: {
    title: 'Termos de uso',
    longDescription:
      'Chegue 10 minutos antes do horário, com um documento com foto. Você pode cancelar ou remarcar pelo aplicativo até 2 horas antes. Menores de 18 anos precisam de um responsável.',
  },
};
