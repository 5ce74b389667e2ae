import { chance, choose } from './chance.ts';
import { type City, cities, districts, type Position, streets } from './places.ts';

export interface Store extends Position {
  id: number;
  name: string;
  phone: string;
  city: City;
  street: string;
  number: string;
  district: string;
  zipCode: string;
  fullTime: boolean;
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

function storesOf(city: City): Store[] {
  return Array.from({ length: city.stores }, (_, index) => {
    const id = Math.floor(city.firstCode / 10) * 10 + index + 1;
    const district = districts[index % districts.length] ?? '';
    const street = choose(streets, id, 'street');
    // Some kilometres around the centre, ever farther out
    const angle = chance(id, 'angle') * 2 * Math.PI;
    const away = 0.004 + index * 0.007;
    return {
      id,
      name: `${district} ${index >= districts.length ? 'II' : ''}`.trim(),
      phone: `${areaCodes[city.state] ?? 11}3${String(id * 37)
        .padStart(7, '0')
        .slice(-7)}`,
      city,
      latitude: city.latitude + Math.sin(angle) * away,
      longitude: city.longitude + Math.cos(angle) * away,
      street,
      number: String(20 + Math.floor(chance(id, 'number') * 1800)),
      district,
      zipCode: `${String(city.firstCode + index).padStart(5, '0')}-0${index % 10}0`,
      fullTime: index === 0 && city.stores > 2,
    };
  });
}

export const stores: Store[] = cities.flatMap(storesOf);

/** Units of a product on a store's shelves */
export const stockAt = (store: Store, sku: number) =>
  chance(store.id, sku, 'shelf') < 0.15 ? 0 : 2 + Math.floor(chance(store.id, sku, 'units') * 18);
