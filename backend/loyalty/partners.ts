import { onlineBrands } from '../data/loyalty/partners.ts';
import { findRewardSku } from '../data/loyalty/rewards.ts';
import { distance, findAddress, findCity, nearestCity } from '../data/places.ts';
import { stores } from '../data/stores.ts';
import type { Route } from '../http/Route.ts';
import { forEverybody, json } from './services.ts';
import { partnerPicture } from './toProduct.ts';

const RADIUS = 20;

function findShops({ searchParams }: URL) {
  const postalCode = searchParams.get('postalCode');
  const address = postalCode ? findAddress(postalCode) : null;
  const place = postalCode
    ? findCity(postalCode)
    : { latitude: Number(searchParams.get('lat')), longitude: Number(searchParams.get('lon')) };
  const city = place && nearestCity(place);
  if (!place) return { locations: [], memberAddress: '', radius: RADIUS };

  const partner = findRewardSku(searchParams.get('sku') ?? '')?.sku.partner ?? 'Loja';
  const near = stores
    .map(store => ({ store, away: distance(store, place) }))
    .filter(({ away }) => away <= RADIUS)
    .sort((one, other) => one.away - other.away)
    .slice(0, 8);
  return {
    locations: near.map(({ store, away }) => ({
      locationId: String(store.id),
      name: `${partner} ${store.district}`,
      address1: `${store.street}, ${store.number}`,
      address2: store.district,
      city: store.city.name,
      stateAddress: store.city.state,
      postalCode: store.zipCode,
      phoneNumber: store.phone,
      latitude: store.latitude,
      longitude: store.longitude,
      distance: Math.round(away * 10) / 10,
    })),
    memberAddress: address
      ? `${address.street}, ${address.district}, ${address.city} - ${address.state}`
      : `${city?.name} - ${city?.state}`,
    radius: RADIUS,
  };
}

export const partnerRoutes: Route[] = forEverybody({
  'GET locations': ({ url }) => findShops(url),

  'GET list-affiliate-brands': ({ url }) =>
    onlineBrands.map(({ id, text, zolt, colorBrand, commissionGroup }) => ({
      id: String(id),
      title: text,
      name: text,
      imageLink: partnerPicture(text, url.origin),
      currency: zolt,
      predominantColor: colorBrand,
      commissionGroup: String(commissionGroup),
    })),

  // Brands go by their number or, where a list has none, by their name.
  'POST create-partner-redirect': async ({ state, request, url }) => {
    const { memberId, partner }: { memberId?: string; partner?: string } = await request.json();
    const brand = onlineBrands.find(({ id, text }) => String(id) === String(partner) || text === partner);
    if (!brand || !memberId) return json({ operationID: `op-${state.nextId()}` }, 400);
    return json(`${url.origin}/loyalty/partners/${encodeURIComponent(brand.text)}?visit=${state.nextId()}`);
  },
});
