import { campaigns, isInSelection } from '../data/campaigns.ts';
import { storePurchases } from '../data/pastOrders.ts';
import { findProduct, products } from '../data/products.ts';
import { findTradeSlots } from '../data/tradeSlots.ts';
import type {
  FrequentlyBuyProducts,
  Hotpage,
  HotpageModule,
  QueryFindHotpageByUrlArgs,
  QueryGetFrequentlyBuyProductsArgs,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { ordersOfCustomer } from './orders.ts';
import { regionOf } from './regionOf.ts';
import { toProduct } from './toProduct.ts';

/** What the customer has bought, in the app and in the stores. */
function getFrequentlyBuyProducts(
  asked: QueryGetFrequentlyBuyProductsArgs,
  context: Context,
): FrequentlyBuyProducts {
  const { vucCode, size, page } = asked;
  const customer = context.state.customers.find(({ user }) => user.vucCode === vucCode);
  const bought = customer
    ? ordersOfCustomer(customer.user.id, context).flatMap(({ order }) => order.products.map(({ sku }) => sku))
    : [];
  const inStores = (customer && storePurchases.get(customer.user.id)) ?? [];
  const all = [...new Set([...bought, ...inStores])].flatMap(sku => findProduct(sku) ?? []);
  const region = regionOf(null, context);
  return {
    products: all.slice(page * size, (page + 1) * size).map(product => toProduct(product, region, context)),
    totalPages: Math.ceil(all.length / size),
  };
}

const texts: Record<number, string> = {
  501: 'Vitaminas, minerais e tudo o que ajuda a manter as defesas em dia. Aproveite os descontos da semana em produtos escolhidos pelos nossos farmacêuticos e receba em casa ou retire na loja mais perto de você. As ofertas valem enquanto durarem os estoques.',
  502: 'Protetores, hidratantes e cuidados para depois do sol.',
  504: 'Fraldas, banho e cuidados para os primeiros meses.',
};

function findHotpageByUrl({ url }: QueryFindHotpageByUrlArgs, context: Context): Hotpage | null {
  const campaign = campaigns.find(({ address }) => address === url);
  if (!campaign) return null;
  const region = regionOf(null, context);
  const found = products.filter(product => isInSelection(product, campaign));
  const showcase = (order: number, description: string, from: number): HotpageModule => ({
    type: 'showcase',
    enabled: true,
    order,
    description,
    products: found.slice(from, from + 8).map(product => toProduct(product, region, context)),
  });
  const banners = (order: number, type: string, name: string): HotpageModule => ({
    type,
    enabled: true,
    order,
    slots: findTradeSlots(name, undefined),
  });
  return {
    title: campaign.title,
    description: texts[campaign.id],
    modules: [
      showcase(2, 'Mais procurados', 0),
      banners(1, 'banner_hero', 'hero'),
      banners(3, '2_banners', 'hotpage_2'),
      showcase(4, 'Aproveite também', 8),
      banners(5, '3_banners', 'hotpage_3'),
    ],
  };
}

export const homeQueries = { findHotpageByUrl, getFrequentlyBuyProducts };
