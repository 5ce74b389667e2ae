import { isInCategory } from './campaigns.ts';
import { type CatalogueProduct, products } from './products.ts';

const SIZE = 12;

const best = (test: (product: CatalogueProduct) => boolean) =>
  products
    .filter(product => product.stocked === 'everywhere' && product.codTarja < 3 && test(product))
    .sort((one, other) => other.sales - one.sales)
    .slice(0, SIZE);

const inCategory = (category: number) => best(product => isInCategory(product, category));

export const showcases: { id: string; title: string; products: CatalogueProduct[] }[] = [
  { id: '1', title: 'Mais vendidos', products: best(() => true) },
  {
    id: '2',
    title: 'Ofertas da semana',
    products: best(({ cents, listCents }) => cents <= listCents * 0.75),
  },
  { id: '3', title: 'Leve mais, pague menos', products: best(({ bulk }) => bulk !== undefined) },
  { id: '4', title: 'Para a gripe passar longe', products: inCategory(11902) },
  { id: '5', title: 'Sua pele protegida', products: inCategory(12202) },
  { id: '6', title: 'Energia para o seu dia', products: inCategory(12401) },
  { id: '7', title: 'Carinho com o bebê', products: inCategory(12302) },
];
