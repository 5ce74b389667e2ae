/*
 * Finds stores near a place or by text and hands out their flyers. `findStores` does the work for
 * both lists: it settles the place to measure from, filters by words or radius, applies the chosen
 * filters, sorts by distance and cuts a page. `toStore` then shapes just the stores of that page.
 * The flyer list is the same search with the tabloid filter always on.
 */
import { isOpenAllDay, isOpenAt, type Moment } from '../data/openingHours.ts';
import { distance, findCity, type Position } from '../data/places.ts';
import { type Store, stores } from '../data/stores.ts';
import { drawFlyer } from '../pictures/drawFlyer.ts';
import type {
  QueryGetTabloidArgs,
  QueryListStoreArgs,
  StoreFiltersInput,
  StoreListResult,
  Store as StoreRecord,
  StoreSchedule,
  TabloidResult,
} from '../schema.generated.ts';
import { normalize } from '../search/matchTerm.ts';
import { paginate } from '../search/paginate.ts';
import type { Context } from './Context.ts';
import { positionOf } from './stores.ts';

/**
 * The radius applies when no words are left to search by, including when the text names a city.
 */
const KILOMETRES = 100;

/** "3:09:05" is Wednesday at 9:05; without a time the server's clock counts. */
function momentOf(time: string | null | undefined): Moment {
  // Writing the time out for São Paulo and parsing it again gives a date whose `getDay` and
  // `getHours` show the clock there, whatever the server's own time zone.
  const here = new Date(new Date().toLocaleString('en-US', { timeZone: 'America/Sao_Paulo' }));
  const [weekday = 0, hours = 0, minutes = 0] = time?.split(':').map(Number) ?? [
    here.getDay(),
    here.getHours(),
    here.getMinutes(),
  ];
  // Minutes since midnight: "3:09:05" gives weekday 3 and 9 * 60 + 5 = 545. Parts left out count
  // as 0, so "3" is Wednesday at midnight.
  return { weekday, minutes: hours * 60 + minutes };
}

type Filter = (store: Store, time: string | null | undefined) => boolean;

/**
 * Being keyed by the input's own fields, this stops compiling when a filter is added to the schema
 * without a test here. The two tests on today's hours use the time; the others ignore it. A store
 * without a schedule passes those two only if it is open around the clock.
 */
const filters: Record<keyof StoreFiltersInput, Filter> = {
  openNow: ({ fullTime, schedule }, time) =>
    fullTime || (schedule !== null && isOpenAt(momentOf(time), schedule)),
  openToday24h: ({ fullTime, schedule }, time) =>
    fullTime || (schedule !== null && isOpenAllDay(momentOf(time), schedule)),
  open24h: ({ fullTime }) => fullTime,
  farmPopular: ({ isPopularPharmacy }) => isPopularPharmacy,
  parking: ({ hasParking }) => hasParking,
  whatsapp: ({ mobilePhones }) => mobilePhones.length > 0,
  tabloid: ({ priceRange }) => priceRange > 0,
};

/**
 * "08:00:00" becomes "08:00"; a missing time stays missing.
 */
const withoutSeconds = (schedule: StoreSchedule): StoreSchedule =>
  Object.fromEntries(Object.entries(schedule).map(([name, time]) => [name, time?.slice(0, 5)]));

function toStore(store: Store, from: Position): StoreRecord {
  const { id, name, street, number, district, city, zipCode, latitude, longitude } = store;
  // One store in three has its name and street in capitals, so the app can't rely on a uniform
  // spelling.
  const isShouted = id % 3 === 0;
  return {
    id: String(id),
    name: isShouted ? name.toUpperCase() : name,
    address: {
      street: isShouted ? street.toUpperCase() : street,
      number,
      complement: id % 7 === 0 ? 'Loja 2' : null,
      district,
      city: city.name,
      state: city.state,
      zipCode,
    },
    location: { latitude: latitude.toFixed(6), longitude: longitude.toFixed(6), zipCode },
    distanceKMFromSearch: Math.round(distance(from, store) * 10) / 10,
    email: `loja${id}@quor.example`,
    fullTime: store.fullTime,
    hasParking: store.hasParking,
    mobilePhone: store.mobilePhones,
    phones: store.phones,
    popularPharmacy: store.isPopularPharmacy,
    priceRange: store.priceRange,
    schedule: store.schedule && withoutSeconds(store.schedule),
  };
}

/** Every word that the customer typed stands somewhere in the store's name or address. */
export function matches({ name, street, district, city, zipCode }: Store, words: string[]): boolean {
  // The leading space lets the first word be found like the rest: each typed word must begin a
  // word of the text. In " drogaria centro", "cen" fits and "entro" doesn't.
  const text = ` ${normalize([name, street, district, city.name, city.state, zipCode].join(' '))}`;
  return words.every(word => text.includes(` ${word}`));
}

/** The nearest stores first. A search by text looks in the whole country; a postal code moves the place searched from. */
function findStores({ location, query, pagination, filters: chosen }: QueryListStoreArgs, isWanted: Filter) {
  const typedCity = findCity(query);
  const from = typedCity ?? positionOf(location);
  // Even a search by text needs a place, as the distance is both the order and part of each
  // result. Without one the list is empty but still has a valid pagination.
  if (!from) return { stores: [], pagination: paginate([], pagination).pagination };

  // A text that named a city has done its work as the starting point. Matching its words too would
  // shut out near stores in neighbouring towns.
  const words = typedCity
    ? []
    : normalize(query ?? '')
        .split(' ')
        .filter(Boolean);
  // A key that is present switches its filter on, and its value goes along as the time to test.
  const names = Object.keys(chosen ?? {}) as (keyof StoreFiltersInput)[];
  const found = stores
    .filter(store => (words.length > 0 ? matches(store, words) : distance(from, store) < KILOMETRES))
    .filter(
      store => isWanted(store, null) && names.every(name => filters[name](store, chosen?.[name] as string)),
    )
    .sort((one, other) => distance(from, one) - distance(from, other));
  const page = paginate(found, pagination);
  return { stores: page.items.map(store => toStore(store, from)), pagination: page.pagination };
}

export const storeLocatorQueries = {
  listStore: (wanted: QueryListStoreArgs): StoreListResult => findStores(wanted, () => true),
  // The extra test gets null as its time, which the tabloid filter doesn't look at.
  listStoreFlyers: (wanted: QueryListStoreArgs): StoreListResult => findStores(wanted, filters.tabloid),

  getTabloid({ priceRangeId }: QueryGetTabloidArgs, { state }: Context): TabloidResult {
    const docTabloide = drawFlyer(priceRangeId, state.brand);
    // A price range without a flyer gives a null `tabloid` instead of an error.
    return { tabloid: docTabloide ? { docTabloide } : null };
  },
};
