/*
 * Holds the two stores and the customer's position that the store cards are drawn with.
 */
import type { Store } from '~/app/stores';

/**
 * Weekdays and Saturday share the same hours, and null stands for a Sunday without any.
 */
const hours = (start: string, end: string) => ({
  mondayFridayStart: start,
  mondayFridayEnd: end,
  saturdayStart: start,
  saturdayEnd: end,
  sundayStart: null,
  sundayEnd: null,
});

/**
 * Strings, like the coordinates in a store's location.
 */
export const here = { latitude: '-23.5614', longitude: '-46.6559' };

export const sampleStore: Store = {
  id: '1',
  name: 'JARDIM DAS PALMEIRAS',
  address: {
    street: 'Avenida Doutor Getúlio Vargas de Oliveira',
    number: '1842',
    complement: 'Loja 2',
    district: 'Bela Vista',
    city: 'São Paulo',
    state: 'SP',
    zipCode: '01310100',
  },
  location: { latitude: '-23.5505', longitude: '-46.6333' },
  fullTime: false,
  schedule: hours('08:00', '22:00'),
  phones: ['(11) 3003-7074', '0xx11 4004-7074'],
  mobilePhone: ['11 93003-7074'],
  hasParking: true,
  popularPharmacy: true,
  priceRange: 1,
};

/**
 * The spread is shallow: address, location and schedule are the same objects as in sampleStore, so
 * a change to one in place shows in both.
 */
export const plainStore: Store = {
  ...sampleStore,
  id: '2',
  name: 'Centro',
  fullTime: true,
  mobilePhone: null,
  priceRange: 0,
};
