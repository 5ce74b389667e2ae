export const storesList = {
  title: 'Lojas',
  searchStore: 'Buscar por endereço ou CEP',
  open: 'Aberta',
  closed: 'Fechada',
  openNow: 'Aberta agora',
  open24h: 'Aberta 24 horas',
  openToday24h: 'Aberta 24 horas hoje',
  o24h: '24 horas',
  closesAt: (hour: string) => `Fecha às ${hour}`,
  openHours: (start: string, end: string) => `${start} às ${end}`,
  distance: (metres: number) => {
    if (!Number.isFinite(metres)) return '';
    if (metres < 1000) return `${Math.round(metres)} m`;
    return `${(metres / 1000).toFixed(1).replace('.', ',')} km`;
  },
  route: 'Rota',
  routeExtended: 'Como chegar',
  showRoute: 'Ver rota',
  flyer: 'Folheto',
  tabloid: 'Folheto',
  phone: 'Ligar',
  mobile: 'WhatsApp',
  whatsapp: 'WhatsApp',
  seeMore: 'Ver mais',
  chooseFlyer: 'Escolha uma loja para ver o folheto dela.',
  detail: {
    title: 'Detalhes da loja',
    schedule: {
      sunday: 'Domingo',
      monday: 'Segunda-feira',
      tuesday: 'Terça-feira',
      wednesday: 'Quarta-feira',
      thursday: 'Quinta-feira',
      friday: 'Sexta-feira',
      saturday: 'Sábado',
    },
    additionalInfo: { parking: 'Estacionamento no local' },
  },
  map: {
    myLocation: 'Você está aqui',
    search: 'Buscar nesta área',
    chooseMapAppMessage: 'Com qual aplicativo você quer ver a rota?',
    disclaimer: 'Estoque e horários podem mudar. Se preferir, ligue antes de ir à loja.',
  },
  noGps: 'Ative a localização para ver as lojas mais perto de você.',
};

export const tabloid = { pdfAlert: 'As ofertas valem para a loja escolhida, enquanto durarem os estoques.' };

export const stores = {
  appMissing: 'Aplicativo não encontrado.',
  hours: {
    fromTo: (start: string, end: string) => `${start} às ${end}`,
    closed: 'Fechada',
    everyDay: 'Todos os dias',
    weekdays: 'Segunda a sexta',
    saturday: 'Sábado',
    sunday: 'Domingo',
  },
  contact: {
    copy: (phone: string) => `Copiar ${phone}`,
    copied: 'Copiado com sucesso',
    title: 'Contato',
    call: 'Ligar',
  },
  filter: {
    chosen: (count: number) => `Filtros, ${count} escolhidos`,
    popular: 'Farmácia Popular',
    clear: 'Limpar filtros',
    apply: 'Aplicar',
    title: 'Filtrar por',
    nothing: 'Não temos resultados para essa combinação de filtros',
    button: 'Filtros',
  },
  flyer: {
    zoomIn: 'Aumentar',
    zoomOut: 'Diminuir',
    previous: 'Página anterior',
    next: 'Próxima página',
  },
  openSettings: 'Abrir configurações',
  map: {
    store: 'Loja',
    title: 'Mapa',
    toMe: 'Ir para a minha localização',
  },
};
