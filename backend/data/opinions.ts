import { chance, choose } from './chance.ts';

const people = [
  'Ana P.',
  'Carlos M.',
  'Débora S.',
  'Edson R.',
  'Fernanda L.',
  'Gustavo A.',
  'Helena C.',
  'Ivo T.',
  'Joana B.',
  'Luiz F.',
  'Márcia O.',
  'Nair G.',
];

const texts: Record<number, string[]> = {
  5: [
    'Excelente, uso sempre.',
    'Chegou rápido e bem embalado. Recomendo!',
    'Melhor preço que encontrei.',
    'Minha família toda usa.',
  ],
  4: ['Muito bom, só a embalagem podia ser melhor.', 'Cumpre o que promete.', 'Gostei, vou comprar de novo.'],
  3: ['Bom, mas já foi mais barato.', 'É razoável.', 'Esperava um pouco mais.'],
  2: ['Não me adaptei muito bem.', 'A tampa veio solta.'],
  1: ['Não gostei do produto.', 'A embalagem chegou amassada.'],
};

export interface Opinion {
  id: string;
  name: string;
  rate: number;
  opinion: string;
  /** Days ago */
  age: number;
}

export interface StarCounts {
  one: number;
  two: number;
  three: number;
  four: number;
  five: number;
}

/** How many customers gave a product each number of stars. */
export function starCounts(sku: number): { count: number; histogram: StarCounts; average: number } {
  const total = chance(sku, 'rated') < 0.15 ? 0 : Math.floor(chance(sku, 'ratings') ** 2 * 240);
  const mood = 0.45 + chance(sku, 'mood') * 0.45;
  const five = Math.round(total * mood);
  const four = Math.round((total - five) * 0.6);
  const three = Math.round((total - five - four) * 0.5);
  const two = Math.round((total - five - four - three) * 0.4);
  const one = total - five - four - three - two;
  const stars = five * 5 + four * 4 + three * 3 + two * 2 + one;
  return {
    count: total,
    histogram: { one, two, three, four, five },
    average: total === 0 ? 0 : Math.round((stars / total) * 100) / 100,
  };
}

/** Newest first */
export function opinionsOf(sku: number): Opinion[] {
  const { histogram } = starCounts(sku);
  const rates = [histogram.one, histogram.two, histogram.three, histogram.four, histogram.five].flatMap(
    (count, index) => Array<number>(count).fill(index + 1),
  );
  return rates
    .map((rate, index) => ({
      id: `${sku}-${index}`,
      name: choose(people, sku, index, 'name'),
      rate,
      opinion: choose(texts[rate] ?? [], sku, index, 'text'),
      age: Math.floor(chance(sku, index, 'age') * 700),
    }))
    .sort((one, other) => one.age - other.age);
}
