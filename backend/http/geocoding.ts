/*
 * Makes up a repeatable address for coordinates, in the known city nearest to them. The rounded
 * coordinates yield a spot number, the spot yields the postal code, and the code yields street and
 * district. The answer gives the result as one line of text and as typed components.
 */
import { chance } from '../data/chance.ts';
import { districts, findAddress, nearestCity } from '../data/places.ts';
import type { Route } from './Route.ts';

/** Reverse geocoding: the address at a place given as "latitude,longitude". */
export const geocodingRoutes: Route[] = [
  {
    method: 'GET',
    path: '/geocode',
    answer({ url }) {
      // An empty parameter gives latitude 0 but no longitude, which then defaults to NaN. The sum
      // below is NaN if either part is, so such requests end without results.
      const [latitude = Number.NaN, longitude = Number.NaN] = (url.searchParams.get('latlng') ?? '')
        .split(',')
        .map(Number);
      const city = nearestCity({ latitude, longitude });
      if (!city || Number.isNaN(latitude + longitude)) return { status: 'ZERO_RESULTS', results: [] };

      // The same spot has the same address, within some hundred metres.
      const spot = Math.floor(chance(latitude.toFixed(2), longitude.toFixed(2)) * 90);
      // With a firstCode of 1310 and spot 7 this gives "01317-007".
      const zipCode = `${String(city.firstCode + spot).padStart(5, '0')}-0${String(spot % 100).padStart(2, '0')}`;
      // A code without a known address still gets an answer, with an empty street and the first
      // district.
      const { street = '', district = districts[0] ?? '' } = findAddress(zipCode) ?? {};
      // The short name repeats the long one unless it is given, as "BR" is for "Brasil".
      const part = (types: string[], long_name: string, short_name = long_name) => ({
        types,
        long_name,
        short_name,
      });
      return {
        status: 'OK',
        results: [
          {
            formatted_address: `${street} - ${district}, ${city.name} - ${city.state}, ${zipCode}`,
            address_components: [
              part(['street_number'], String(spot * 10 + 1)),
              part(['route'], street),
              part(['political', 'sublocality', 'sublocality_level_1'], district),
              part(['administrative_area_level_2', 'political'], city.name),
              part(['administrative_area_level_1', 'political'], city.state, city.state),
              part(['country', 'political'], 'Brasil', 'BR'),
              part(['postal_code'], zipCode),
            ],
          },
        ],
      };
    },
  },
];
