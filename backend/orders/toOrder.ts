import { type PricedLine, sumOf } from '../cartPrices.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import type { Store } from '../data/stores.ts';
import { groupBy } from '../groupBy.ts';
import { toCents, toPrice } from '../money.ts';
import type { Context } from '../resolvers/Context.ts';
import { toPickUpStore } from '../resolvers/stores.ts';
import { pictureOf, toMedicine, toSeller } from '../resolvers/toProduct.ts';
import type { Address, Order, OrderPayment, OrderProduct, Shipping } from '../schema.generated.ts';

/** What one seller hands over, or all of them together. */
export interface Parcel {
  lines: PricedLine[];
  shippings: Pick<Shipping, 'sellerId' | 'price' | 'deadline' | 'deliveryForecast'>[];
  saving: number;
}

export interface Purchase {
  id: number;
  placedAt: number;
  payment: OrderPayment;
  address?: Address;
  store?: Store;
  clientType?: string | null;
  /** Who brings the group's own articles. */
  shippingCompany?: string;
}

/** What is the same from an order's first day to its last; `orderToday` adds how it stands. */
export type OrderRecord = Omit<
  Order,
  'childrenOrder' | 'currentStatus' | 'statusHistory' | 'statusHistoryV2' | 'hasInvoice'
>;

function toOrderProduct({ product, qty, cents }: PricedLine, context: Context): OrderProduct {
  const [category, subCategory] = product.path;
  return {
    sku: product.sku,
    skuString: String(product.sku),
    name: product.name,
    brand: product.brand,
    ...toMedicine(product),
    image: pictureOf(product, context),
    packageQty: product.packageQty,
    qty,
    price: toPrice(cents),
    categoria: category.label,
    subCategoria: subCategory.label,
    cdSubCategoria: product.isCooled ? 573 : subCategory.id,
    codTarja: product.codTarja,
    seller: toSeller(product.sellerId, context),
  };
}

function toRecord({ lines, shippings, saving }: Parcel, purchase: Purchase, context: Context): OrderRecord {
  const { id, placedAt, payment, store, clientType, shippingCompany = 'Entregas Quor' } = purchase;
  const address = shippings.length > 0 ? purchase.address : undefined;
  const isPickUp = store !== undefined && !address;
  const subtotal = sumOf(lines);
  const freight = shippings.reduce((sum, { price }) => sum + toCents(price.value), 0);
  return {
    id,
    idString: String(id),
    createdAt: new Date(placedAt).toISOString(),
    seller: toSeller(lines[0]?.product.sellerId ?? OWN_SELLER, context),
    products: lines.map(line => toOrderProduct(line, context)),
    delivery: { type: isPickUp ? 'compreretire_compreretire' : 'receba_em_casa' },
    buyAndPickUp: isPickUp ? { store: toPickUpStore(store, []) } : null,
    shipping: address
      ? {
          price: toPrice(freight),
          clientType,
          address,
          shippingCompany,
          deadline: Math.max(0, ...shippings.map(({ deadline }) => deadline)),
          deliveryForecast: shippings[0]?.deliveryForecast,
        }
      : null,
    payment,
    subtotal: toPrice(subtotal),
    total: toPrice(subtotal + freight - saving),
    totalCouponItemLevelDiscount: saving > 0 ? toPrice(saving).label : null,
  };
}

/** The order, with a part of its own for each seller when there are several. */
export function toOrder(parcel: Parcel, purchase: Purchase, context: Context) {
  const order = toRecord(parcel, purchase, context);
  const bySeller = groupBy(parcel.lines, ({ product }) => product.sellerId);
  const parts = bySeller.size > 1 ? [...bySeller] : [];
  const childrenOrder = parts.map(([seller, lines]) => {
    const shippings = parcel.shippings.filter(({ sellerId }) => sellerId === seller);
    return toRecord({ lines, shippings, saving: 0 }, { ...purchase, id: context.state.nextId() }, context);
  });
  return { ...order, childrenOrder };
}
