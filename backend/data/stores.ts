import { isSea, toPoint } from '../map/terrain.ts';
import type { StoreSchedule } from '../schema.generated.ts';
import { chance, choose } from './chance.ts';
import { dayAndNight, scheduleOf } from './openingHours.ts';
import { type City, cities, districts, type Position, streets } from './places.ts';

export interface Store extends Position {
  id: number;
  name: string;
  phone: string;
  /** As somebody typed them */
  phones: string[];
  mobilePhones: string[];
  city: City;
  street: string;
  number: string;
  district: string;
  zipCode: string;
  fullTime: boolean;
  schedule: StoreSchedule | null;
  hasParking: boolean;
  isPopularPharmacy: boolean;
  /** Stores of one range have the same offers flyer; 0 has none. */
  priceRange: number;
}

const areaCodes: Record<string, number> = {
  RJ: 21,
  ES: 27,
  MG: 31,
  PR: 41,
  SC: 48,
  RS: 51,
  DF: 61,
  GO: 62,
  MT: 65,
  MS: 67,
  BA: 71,
  SE: 79,
  PE: 81,
  AL: 82,
  PB: 83,
  RN: 84,
  CE: 85,
  PI: 86,
  PA: 91,
  AM: 92,
  MA: 98,
};

const numerals = ['', '2', '3', '4', '5'];

/** Some kilometres around the centre, ever farther out, and never in the sea */
function positionOf(city: City, id: number, index: number): Position {
  const angle = chance(id, 'angle') * 2 * Math.PI;
  const away = 0.004 + index * 0.007;
  const latitude = city.latitude + Math.sin(angle) * away;
  const longitude = city.longitude + Math.cos(angle) * away;
  return isSea(toPoint({ latitude, longitude }))
    ? { latitude: city.latitude + Math.abs(Math.sin(angle)) * away, longitude: city.longitude - away }
    : { latitude, longitude };
}

function phonesOf(id: number, areaCode: number) {
  const digits = String(id * 37)
    .padStart(7, '0')
    .slice(-7);
  const [first, second] = [`3${digits.slice(0, 3)}`, digits.slice(3)];
  const written = [
    `(${areaCode}) ${first}-${second}`,
    `0xx${areaCode} ${first}-${second}`,
    `${areaCode}${first}${second}`,
  ];
  const one = choose(written, id, 'phone');
  const more = chance(id, 'phones');
  return {
    phone: `${areaCode}${first}${second}`,
    phones: more < 0.08 ? [] : more < 0.25 ? [one, `(${areaCode}) 4004-${second}`] : [one],
    mobilePhones: chance(id, 'mobile') < 0.6 ? [`${areaCode} 9${first}-${second}`] : [],
  };
}

function storesOf(city: City): Store[] {
  return Array.from({ length: city.stores }, (_, index) => {
    const id = Math.floor(city.firstCode / 10) * 10 + index + 1;
    const district = districts[index % districts.length] ?? '';
    const fullTime = index === 0 && city.stores > 2;
    return {
      id,
      name: `${district} ${numerals[Math.floor(index / districts.length)]}`.trim(),
      ...phonesOf(id, areaCodes[city.state] ?? 11),
      city,
      ...positionOf(city, id, index),
      street: choose(streets, id, 'street'),
      number: String(20 + Math.floor(chance(id, 'number') * 1800)),
      district,
      zipCode: `${String(city.firstCode + index).padStart(5, '0')}-0${index % 10}0`,
      fullTime,
      schedule: fullTime ? dayAndNight : scheduleOf(id),
      hasParking: chance(id, 'parking') < 0.4,
      isPopularPharmacy: chance(id, 'popular') < 0.5,
      priceRange: Math.floor(chance(id, 'flyer') * 5),
    };
  });
}

export const stores: Store[] = cities.flatMap(storesOf);

/** Units of a product on a store's shelves */
export const stockAt = (store: Store, sku: number) =>
  chance(store.id, sku, 'shelf') < 0.15 ? 0 : 2 + Math.floor(chance(store.id, sku, 'units') * 18);
