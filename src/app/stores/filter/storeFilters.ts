export const StoreFilterId = {
  NOW_OPEN: 'openNow',
  OPEN_24H: 'open24h',
  OPEN_TODAY_24H: 'openToday24h',
  FARM_POP: 'farmPopular',
  PARKING: 'parking',
  WHATSAPP: 'whatsapp',
  TABLOID: 'tabloid',
} as const;

export type StoreFilterId = (typeof StoreFilterId)[keyof typeof StoreFilterId];

/** The chosen filters, in the order in which they were chosen */
export type FilterIds = readonly StoreFilterId[];

interface FilterSection {
  category: string;
  active: boolean;
  items: { id: StoreFilterId; title: string }[];
}

export const STORE_FILTERS: FilterSection[] = [
  {
    category: 'Horários',
    active: false,
    items: [
      { id: StoreFilterId.NOW_OPEN, title: 'Abertas agora' },
      { id: StoreFilterId.OPEN_TODAY_24H, title: 'Abertas hoje 24 horas' },
    ],
  },
  {
    category: 'Quero encontrar',
    active: false,
    items: [
      { id: StoreFilterId.FARM_POP, title: 'Farmácia Popular' },
      { id: StoreFilterId.PARKING, title: 'Estacionamento gratuito' },
      { id: StoreFilterId.WHATSAPP, title: 'Whatsapp' },
      { id: StoreFilterId.TABLOID, title: 'Folheto de ofertas' },
    ],
  },
];

/** Whether the customer has applied filters since the app started; from then on an empty choice can be applied too. */
export const STORE_BUTTON_PRESSED = { isPressed: false };
