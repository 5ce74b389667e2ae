interface Deliverable {
  cdSubCategoria?: number | string | null;
  /** The stripe on a medicine's box, a number or its digit. */
  codTarja?: number | string | null;
  /** It is sold only where the delivery's postal code gives access to it. */
  accessAvailability?: boolean | null;
}

interface Place {
  street?: string | null;
  district?: string | null;
  city?: string | null;
  state?: string | null;
}

interface Quote {
  quoteType?: string | null;
  fastDeliveryDisabled?: { reason?: string | null } | null;
}

/** Kinds of shipping quote that screens tell apart. */
export const ShippingTypes = { FAST_DELIVERY: 'GEOLOCATION' } as const;

const THERMOLABILE = 573;
const MAX_WEIGHED_LINES = 2;

/** Has to stay cool on its way. */
export const isThermolabile = ({ cdSubCategoria }: Deliverable): boolean =>
  Number(cdSubCategoria) === THERMOLABILE;

export const hasThermolabileProduct = (products: readonly Deliverable[]): boolean =>
  products.some(isThermolabile);

export const hasAccessAvailabilityProduct = (products: readonly Deliverable[]): boolean =>
  products.some(({ accessAvailability }) => accessAvailability === true);

/** Whether it depends on the postal code which products of a cart can be delivered. */
export const isRegionalCart = (products: readonly Deliverable[]): boolean =>
  !hasThermolabileProduct(products) && hasAccessAvailabilityProduct(products);

/** Sold only with a prescription that stays with the pharmacy. */
export const isControlledMedicine = ({ codTarja }: Deliverable): boolean => [3, 4].includes(Number(codTarja));

/** Whether a postal code is that of a street or a town. Of one that nobody knows there is at most the code. */
export const isKnownPlace = (found?: Place | null): boolean =>
  Boolean(found && (found.street || found.district || found.city || found.state));

/** The couriers' delivery within hours. */
export const isFastDelivery = ({ quoteType }: Pick<Quote, 'quoteType'>): boolean =>
  quoteType === ShippingTypes.FAST_DELIVERY;

/** Couriers carry only so much. The quote tells it when it was asked for with `validateWeight`. */
export const isTooHeavy = (quote: Quote): boolean =>
  isFastDelivery(quote) && quote.fastDeliveryDisabled?.reason === 'EXCEEDED_MAXIMUM_WEIGHT';

/** Of a cart with more products the weight isn't checked. */
export const isCartWeighed = (products: readonly unknown[]): boolean => products.length <= MAX_WEIGHED_LINES;

/** What the geocoding service says of a position. */
export interface GeocodedPlace {
  address_components: readonly { types: string[]; long_name: string; short_name: string }[];
}

/** A part of the address; empty when the service doesn't know it. */
export const partOf = ({ address_components: parts }: GeocodedPlace, type: string, isShort = false): string =>
  parts.find(({ types }) => types.includes(type))?.[isShort ? 'short_name' : 'long_name'] ?? '';

/** The address as this country writes it. */
export const toAddressFields = (place: GeocodedPlace) => ({
  name: partOf(place, 'route'),
  street: partOf(place, 'route'),
  district: partOf(place, 'sublocality'),
  city: partOf(place, 'administrative_area_level_2'),
  state: partOf(place, 'administrative_area_level_1'),
  uf: partOf(place, 'administrative_area_level_1', true),
  zipCode: partOf(place, 'postal_code'),
});
