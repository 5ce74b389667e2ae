import type { Product } from '~/app/catalogue';

const money = (value: number) => ({ value, label: `R$ ${value.toFixed(2).replace('.', ',')}` });
const percent = (value: number) => ({ value, label: `${value}%` });

const plain: Product = {
  sku: 101001,
  skuString: '101001',
  name: 'Dipirona Monoidratada 500 mg 10 comprimidos',
  brand: 'Verdelume',
  image: 'http://localhost:4000/pictures/products/101001.svg',
  packageQty: '10 comprimidos',
  categoria: 'Medicamentos',
  subCategoria: 'Dor e febre',
  cdSubCategoria: 11901,
  codTarja: 1,
  seller: { id: '1', name: 'Calmitov', zqLog: true },
  signable: false,
  maxQty: 30,
  price: money(5.49),
  oldPrice: null,
  savingPercentage: null,
  savingPrice: null,
  bestPrice: null,
  lmpm: null,
  pbm: null,
  activeIngredient: null,
  dosage: null,
  activeNumberIngredient: [],
  adherence: false,
  isBenvira: false,
  isBlackFriday: false,
  availability: { hasStock: true, isSellable: true, isControlled: false },
  ratings: { average: 4.7, count: 209 },
  ratingsHistogram: null,
  qty: 1,
  nrp: null,
  clickUrl: null,
  trackingUrl: null,
};

/** One product in the situations that cards know. */
export const sampleProducts = {
  plain,
  onOffer: { ...plain, oldPrice: money(7.29), savingPercentage: percent(25) },
  inBulk: { ...plain, lmpm: { qty: 3, price: money(4.39), savingPercentage: percent(20) } },
  outOfStock: { ...plain, availability: { hasStock: false, isSellable: false, isControlled: false } },
  longName: {
    ...plain,
    name: 'Protetor Solar Facial com Cor FPS 70 Toque Seco para Peles Oleosas e Sensíveis 50 g',
    brand: 'Laboratórios Reunidos Pontalba do Brasil',
    packageQty: null,
  },
} satisfies Record<string, Product>;
