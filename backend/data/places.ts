import type { ZipCodeAddress } from '../schema.generated.ts';
import { choose } from './chance.ts';

export interface City {
  name: string;
  state: string;
  /** The first five digits of its first postal code */
  firstCode: number;
  latitude: number;
  longitude: number;
  stores: number;
}

/** In the order of their postal codes; the codes up to the next city's count as the city's. */
const table = `
São Paulo, SP, 01000, -23.5505, -46.6333, 40
Guarulhos, SP, 07000, -23.4543, -46.5337, 6
São Paulo, SP, 08000, -23.5505, -46.6333, 0
São Bernardo do Campo, SP, 09600, -23.6914, -46.5646, 6
Santos, SP, 11000, -23.9608, -46.3336, 5
São José dos Campos, SP, 12200, -23.2237, -45.9009, 4
Campinas, SP, 13000, -22.9056, -47.0608, 7
Ribeirão Preto, SP, 14000, -21.1775, -47.8103, 4
Sorocaba, SP, 18000, -23.5015, -47.4526, 3
Rio de Janeiro, RJ, 20000, -22.9068, -43.1729, 16
Niterói, RJ, 24000, -22.8832, -43.1034, 3
Vitória, ES, 29000, -20.3155, -40.3128, 2
Belo Horizonte, MG, 30000, -19.9167, -43.9345, 9
Uberlândia, MG, 38400, -18.9186, -48.2772, 2
Salvador, BA, 40000, -12.9714, -38.5014, 6
Aracaju, SE, 49000, -10.9472, -37.0731, 2
Recife, PE, 50000, -8.0476, -34.877, 6
Maceió, AL, 57000, -9.6498, -35.7089, 2
João Pessoa, PB, 58000, -7.1195, -34.845, 2
Natal, RN, 59000, -5.7945, -35.211, 2
Fortaleza, CE, 60000, -3.7319, -38.5267, 5
Teresina, PI, 64000, -5.0892, -42.8019, 1
São Luís, MA, 65000, -2.5307, -44.3068, 1
Belém, PA, 66000, -1.4558, -48.4902, 2
Macapá, AP, 68900, 0.0349, -51.0694, 0
Manaus, AM, 69000, -3.119, -60.0217, 2
Boa Vista, RR, 69300, 2.8235, -60.6758, 0
Rio Branco, AC, 69900, -9.974, -67.8243, 0
Brasília, DF, 70000, -15.7939, -47.8828, 8
Goiânia, GO, 74000, -16.6869, -49.2648, 5
Porto Velho, RO, 76800, -8.7612, -63.9004, 0
Palmas, TO, 77000, -10.2491, -48.3243, 0
Cuiabá, MT, 78000, -15.601, -56.0974, 2
Campo Grande, MS, 79000, -20.4697, -54.6201, 2
Curitiba, PR, 80000, -25.4284, -49.2733, 9
Londrina, PR, 86000, -23.3045, -51.1696, 2
Florianópolis, SC, 88000, -27.5954, -48.548, 4
Joinville, SC, 89200, -26.3045, -48.8487, 3
Porto Alegre, RS, 90000, -30.0346, -51.2177, 8
Caxias do Sul, RS, 95000, -29.1634, -51.1797, 2
`;

export const cities: City[] = table
  .trim()
  .split('\n')
  .map(line => {
    const [name = '', state = '', ...numbers] = line.split(', ');
    const [firstCode = 0, latitude = 0, longitude = 0, stores = 0] = numbers.map(Number);
    return { name, state, firstCode, latitude, longitude, stores };
  });

export const districts = [
  'Centro',
  'Bela Vista',
  'Jardim América',
  'Vila Nova',
  'Boa Vista',
  'Santa Cruz',
  'Jardim Primavera',
  'Alto da Serra',
];

export const streets = [
  'Rua das Flores',
  'Avenida Brasil',
  'Rua São João',
  'Rua Sete de Setembro',
  'Avenida Getúlio Vargas',
  'Rua dos Pinheiros',
  'Rua Quinze de Novembro',
  'Alameda das Palmeiras',
  'Rua Dom Pedro II',
  'Avenida Santos Dumont',
  'Rua Bela Aurora',
  'Travessa do Sol',
];

const knownStreets: Record<string, { street: string; district: string }> = {
  '01310100': { street: 'Avenida Paulista', district: 'Bela Vista' },
  '22041001': { street: 'Avenida Atlântica', district: 'Copacabana' },
};

export const digitsOf = (text: string | null | undefined) => (text ?? '').replace(/\D/g, '');

/** The city of a postal code. Codes before the first city's, and those of one repeated digit, stand for nothing. */
export function findCity(zipCode: string | null | undefined): City | undefined {
  const code = digitsOf(zipCode);
  if (code.length !== 8 || /^(\d)\1+$/.test(code)) return undefined;
  return cities.findLast(({ firstCode }) => firstCode <= Number(code.slice(0, 5)));
}

export function findAddress(zipCode: string): ZipCodeAddress | null {
  const city = findCity(zipCode);
  if (!city) return null;
  const code = digitsOf(zipCode);
  return {
    street: choose(streets, code, 'street'),
    district: choose(districts, code, 'district'),
    ...knownStreets[code],
    city: city.name,
    state: city.state,
    uf: city.state,
    zipCode: `${code.slice(0, 5)}-${code.slice(5)}`,
  };
}

export interface Position {
  latitude: number;
  longitude: number;
}

/** Kilometres between two places */
export function distance(one: Position, other: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const a =
    Math.sin(radians(other.latitude - one.latitude) / 2) ** 2 +
    Math.cos(radians(one.latitude)) *
      Math.cos(radians(other.latitude)) *
      Math.sin(radians(other.longitude - one.longitude) / 2) ** 2;
  return 2 * 6371 * Math.asin(Math.sqrt(a));
}

export const nearestCity = (position: Position): City | undefined =>
  [...cities].sort((one, other) => distance(one, position) - distance(other, position))[0];
