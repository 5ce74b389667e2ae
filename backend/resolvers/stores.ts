/*
 * Answers the store queries: it finds pick-up stores near a position or in a typed city or
 * district, and says how much of the wanted products each one holds. A location becomes a
 * position, the position picks and orders the stores, and toPickUpStore turns each into the
 * schema's shape with its stock. The neighbourhood query works by names instead of distance, but
 * ends in the same conversion.
 */
import { type City, cities, distance, districts, findCity, type Position } from '../data/places.ts';
import { type Store, stockAt, stores } from '../data/stores.ts';
import type {
  LocationInput,
  NearestStores,
  PickUpStore,
  QueryNearestStoresArgs,
  QueryStoresByLocationArgs,
  QueryStoresByNeighborhoodArgs,
  SimpleProductInput,
  StoresByLocation,
  StoresByNeighborhood,
} from '../schema.generated.ts';
import { normalize } from '../search/matchTerm.ts';

/**
 * The limit is exclusive: a store exactly 60 away is left out.
 */
const KILOMETRES = 60;
const MOST = 12;

/**
 * Without products nothing is short, so hasCompleteStock is true and isStoreNotSelectable false.
 * Without from the distance is null.
 */
export function toPickUpStore(store: Store, products: SimpleProductInput[], from?: Position): PickUpStore {
  const stocks = products.map(({ sku, skuString, qty }) => {
    const idProduct = Number(sku ?? skuString);
    return { idProduct, quantity: stockAt(store, idProduct), wanted: qty ?? 1 };
  });
  // Short means less than wanted, not empty. With 2 held of 3 wanted and 0 held of 1 wanted, both
  // ids are listed as lacking, yet the store stays selectable because one quantity isn't zero.
  const short = stocks.filter(({ quantity, wanted }) => quantity < wanted);
  return {
    id: String(store.id),
    name: store.name,
    phone: store.phone,
    address: {
      street: store.street,
      number: store.number,
      district: store.district,
      city: store.city.name,
      state: store.city.state,
      zipCode: store.zipCode,
    },
    location: { latitude: store.latitude.toFixed(6), longitude: store.longitude.toFixed(6) },
    distanceKMFromSearch: from ? Math.round(distance(from, store) * 10) / 10 : null,
    schedule: store.schedule ?? {},
    fullTime: store.fullTime,
    priceRange: store.priceRange,
    hasCompleteStock: short.length === 0,
    isStoreNotSelectable: stocks.length > 0 && stocks.every(({ quantity }) => quantity === 0),
    listIdItemsWithoutStock: short.length > 0 ? short.map(({ idProduct }) => idProduct) : null,
    stocks: stocks.map(({ idProduct, quantity }) => ({ idProduct, quantity })),
  };
}

/**
 * Coordinates win over the zip code, but only when both are given; with just one of them the zip
 * code's city decides.
 */
export function positionOf({ latitude, longitude, zipCode }: LocationInput): Position | undefined {
  if (latitude && longitude) return { latitude: Number(latitude), longitude: Number(longitude) };
  return findCity(zipCode);
}

function storesNear(location: LocationInput, products: SimpleProductInput[]): PickUpStore[] {
  const from = positionOf(location);
  // With no position there is nothing to measure from, so the answer is an empty list and not an
  // error.
  if (!from) return [];
  // The filter makes a new array, which matters because sort works in place and would otherwise
  // reorder the shared stores. Cutting after the sort keeps the nearest 12.
  return stores
    .filter(store => distance(from, store) < KILOMETRES)
    .sort((one, other) => distance(from, one) - distance(from, other))
    .slice(0, MOST)
    .map(store => toPickUpStore(store, products, from));
}

function nearestStores({ location, products }: QueryNearestStoresArgs): NearestStores {
  const near = storesNear(location, products);
  return {
    storesWithCompleteStock: near.filter(({ hasCompleteStock }) => hasCompleteStock),
    storesWithoutCompleteStock: near.filter(({ hasCompleteStock }) => !hasCompleteStock),
  };
}

const storesByLocation = ({ location, products }: QueryStoresByLocationArgs): StoresByLocation => ({
  nearZipCodeStores: storesNear(location, products),
});

/** Offers what the typed beginning may stand for: cities of the state, or with a district asked for, districts. */
function storesByNeighborhood({
  state,
  city,
  neighborhood,
  products,
}: QueryStoresByNeighborhoodArgs): StoresByNeighborhood {
  const fits = (name: string, typed: string) => normalize(name).includes(normalize(typed));
  const inState = cities.filter(other => other.state === state.toUpperCase() && other.stores > 0);
  const found: City[] = inState.filter(({ name }) => fits(name, city));
  // Cities are compared as objects, so a store's city must be the very object listed in cities.
  const ofCity = stores.filter(store => found.includes(store.city));
  const ofDistrict = ofCity.filter(({ district }) => fits(district, neighborhood ?? ''));
  const names =
    neighborhood === null || neighborhood === undefined ? found.map(({ name }) => name) : districts;
  // When no district fits, all stores of the found cities are given. Distances are measured from
  // each store's own city, as no position was asked for.
  return {
    nearRegionStores: (ofDistrict.length > 0 ? ofDistrict : ofCity).map(store =>
      toPickUpStore(store, products, store.city),
    ),
    optionList: [...new Set(names.filter(name => fits(name, neighborhood ?? city)))],
  };
}

export const storeQueries = { nearestStores, storesByLocation, storesByNeighborhood };
