import type { Address, CreditCard, LgpdConsentRecord, User } from '../schema.generated.ts';
import { MONTH } from './club.ts';
import { findAddress } from './places.ts';

/** Whom to log in as: README.md has the table. */
export interface Customer {
  user: User;
  password: string;
  isConfirmed: boolean;
  isInB2C: boolean;
  /** Since when the customer belongs to the club, which card pays for it, and until when a cancelled one holds */
  club: { since: number; gatewayId: string; until?: number } | null;
  addresses: Address[];
  cards: CreditCard[];
  consents: LgpdConsentRecord | null;
  /** Codes of offers and coupons */
  activatedOffers: string[];
  /** Coupons for a whole purchase that an order has had */
  usedCoupons?: string[];
  /** What the customer allowed when the offers were last put together */
  offersMadeFor?: { isAllowed: boolean };
  /** Has no offers of their own yet */
  hasNoOffers?: true;
  loyalty?: Loyalty;
}

/** In the loyalty programme; the code tells how far a request to join has come. */
export interface Loyalty {
  isMember: boolean;
  /** The registration has begun and isn't finished. */
  isPreRegistered?: true;
  /** The programme has ended the account. */
  isStopped?: true;
  oneClickCode: 60 | 61 | 62 | null;
  points: number;
  /** Has opted in without one tap */
  hasOptedIn?: boolean;
  /** How often the app may still ask before a new request is granted */
  checksLeft?: number;
  /** What the month's missions know: whether they have been started, and the purchases in reais */
  missions?: { isStarted: boolean; spent: number };
}

interface Entry {
  cpf: string;
  name: string;
  password: string;
  birthdate: string;
  gender: number;
  /** Name, postal code and number of each address, the main one first */
  addresses?: [name: string, zipCode: string, number: string][];
  cards?: string[];
  isUnconfirmed?: true;
  isInB2C?: true;
  monthsInClub?: number;
  /** Has answered yes to all that may be done with their data */
  allowsAll?: true;
  hasNoOffers?: true;
  loyalty?: Loyalty;
}

const table: Entry[] = [
  {
    cpf: '52998224725',
    name: 'Marina Teles',
    password: 'marina123',
    birthdate: '1990-03-05',
    gender: 1,
    addresses: [
      ['Casa', '01310-100', '1578'],
      ['Trabalho', '04538-132', '300'],
      ['Mãe', '13015-904', '42'],
    ],
    cards: ['VI 4242', 'MC 5454'],
  },
  {
    cpf: '11144477735',
    name: 'Otávio Brandão',
    password: 'otavio123',
    birthdate: '1984-11-20',
    gender: 2,
    addresses: [['Casa', '80010-030', '210']],
    cards: ['MC 8210'],
    isInB2C: true,
  },
  {
    cpf: '31415926590',
    name: 'Iara Monteiro',
    password: 'iara1234',
    birthdate: '2001-07-14',
    gender: 1,
    isUnconfirmed: true,
  },
  {
    cpf: '27182818205',
    name: 'Caetano Rocha',
    password: 'caetano123',
    birthdate: '1972-01-31',
    gender: 2,
    addresses: [['Casa', '05407-002', '88']],
    cards: ['EL 3390'],
    monthsInClub: 13,
    allowsAll: true,
    loyalty: {
      isMember: true,
      oneClickCode: 61,
      points: 12_480,
      missions: { isStarted: false, spent: 87.4 },
    },
  },
  { cpf: '16180339805', name: 'Lia Andrade', password: 'lia12345', birthdate: '1998-09-09', gender: 1 },
  {
    cpf: '14142135651',
    name: 'Benedita Lopes',
    password: 'benedita1',
    birthdate: '1958-05-27',
    gender: 1,
    addresses: [['Casa', '22041-001', '1702']],
    cards: ['VI 1117'],
    loyalty: { isMember: false, oneClickCode: 62, points: 0 },
  },
  {
    cpf: '17320508052',
    name: 'Davi Nogueira',
    password: 'davi1234',
    birthdate: '1995-12-02',
    gender: 2,
    addresses: [['Casa', '69301-110', '51']],
    hasNoOffers: true,
  },
  {
    cpf: '22360679767',
    name: 'Joaquim Prado',
    password: 'joaquim1',
    birthdate: '1979-08-16',
    gender: 2,
    addresses: [['Casa', '04538-132', '912']],
    cards: ['MC 6120'],
    loyalty: { isMember: false, oneClickCode: 60, points: 0 },
  },
  {
    cpf: '26457513182',
    name: 'Noemi Castanho',
    password: 'noemi123',
    birthdate: '1987-04-18',
    gender: 1,
    addresses: [['Casa', '13015-904', '77']],
    loyalty: { isMember: false, isPreRegistered: true, oneClickCode: null, points: 0 },
  },
  {
    cpf: '31622776631',
    name: 'Teodoro Figueira',
    password: 'teodoro1',
    birthdate: '1968-10-07',
    gender: 2,
    addresses: [['Casa', '30130-010', '405']],
    loyalty: { isMember: true, oneClickCode: 61, points: 950 },
  },
];

function toAddress(
  [name, zipCode, number]: [string, string, string],
  id: number,
  phone: string,
  isDefault: boolean,
): Address {
  const found = findAddress(zipCode);
  if (!found) throw new Error(`No address has the postal code ${zipCode}`);
  return {
    ...found,
    id: String(id),
    name,
    number,
    complement: '',
    phone,
    isDefault,
    hasAdjustment: false,
    isInActiveSubscription: false,
    subscriptions: [],
  };
}

function toCard(text: string, id: number, ownerName: string, isDefault: boolean): CreditCard {
  const [type = '', lastNumbers = ''] = text.split(' ');
  return {
    id,
    idString: `cartao-${id}`,
    type,
    lastNumbers,
    ownerName: ownerName.toUpperCase(),
    isDefault,
    gatewayId: `gateway-${id}`,
    isCardMarketplace: false,
    isInActiveSubscription: false,
    subscriptions: [],
  };
}

const allConsents: LgpdConsentRecord = {
  sms: 'S',
  email: 'S',
  telefone: 'S',
  notificacao_app: 'S',
  pbm: 'S',
  site_app_farmacia: 'S',
};

/** A fresh copy, since customers change. */
export function createCustomers(): Customer[] {
  return table.map(({ cpf, name, password, birthdate, gender, ...entry }, index) => {
    const id = 1001 + index;
    const phoneMobile = `1198${String(7_654_321 - index * 1111)}`;
    const [firstName = ''] = name
      .normalize('NFD')
      .replace(/[\u0300-\u036f]/g, '')
      .toLowerCase()
      .split(' ');
    return {
      user: {
        id,
        cpf,
        name,
        email: `${firstName}@exemplo.com`,
        vucCode: `V${id}`,
        legacyId: 5000 + id,
        phoneMobile,
        phoneResidential: '',
        gender,
        birthdate,
        subscriber: false,
      },
      password,
      isConfirmed: !entry.isUnconfirmed,
      isInB2C: entry.isInB2C ?? false,
      club: entry.monthsInClub
        ? { since: Date.now() - (entry.monthsInClub + 0.5) * MONTH, gatewayId: `gateway-${id * 10 + 1}` }
        : null,
      addresses: (entry.addresses ?? []).map((address, position) =>
        toAddress(address, id * 10 + position + 1, phoneMobile, position === 0),
      ),
      cards: (entry.cards ?? []).map((card, position) =>
        toCard(card, id * 10 + position + 1, name, position === 0),
      ),
      consents: entry.allowsAll ? { ...allConsents } : null,
      activatedOffers: [],
      hasNoOffers: entry.hasNoOffers,
      loyalty: structuredClone(entry.loyalty),
    };
  });
}
