/*
 * Plays the outside services that the app talks to, with answers from fixed values or from the
 * shared state. Remote config can be read and changed. Events are gathered in the state by service
 * and can be read back under the same name; search events have a route of their own but land in
 * the same map, under "search".
 */
import type { Route } from './Route.ts';

/** What the attribution service's short links stand for. */
const attributionLinks: Record<string, string> = {
  '/dipirona': 'product?sku=101001',
  '/dor-e-febre': 'searchresults?term=dor',
};

/**
 * The value is JSON text inside a JSON answer, so its reader has to parse it a second time.
 */
const describeLoyaltyBanner = (origin: string) =>
  JSON.stringify({
    image: `${origin}/pictures/banners/506-328x164.svg`,
    link: 'offer',
    origin: 'internal',
  });

/** Remote config, the card scanner, and the vendors' services that only take events in. */
export const outsideServiceRoutes: Route[] = [
  {
    method: 'GET',
    path: '/remote-config',
    // The state's values are spread last, so a banner_zolt set there replaces this one.
    answer: ({ state, url }) => ({ banner_zolt: describeLoyaltyBanner(url.origin), ...state.remoteConfig }),
  },
  {
    method: 'PUT',
    path: '/remote-config',
    async answer({ state, request }) {
      // Merges: keys that the request doesn't name keep their values.
      Object.assign(state.remoteConfig, await request.json());
      return state.remoteConfig;
    },
  },
  // The one that the documentation of networks uses for examples
  { method: 'GET', path: '/network-address', answer: () => ({ ip: '192.0.2.10' }) },
  {
    method: 'POST',
    path: '/card-scanner',
    answer: () => ({
      cardNumber: '4111111111111111',
      cardholderName: 'MARINA TELES',
      expiryMonth: 7,
      expiryYear: new Date().getFullYear() + 3,
    }),
  },
  {
    method: 'POST',
    path: '/attribution/links',
    async answer({ request }) {
      const { hostname, pathname } = new URL((await request.json()).address);
      // An unknown path gives no page, and link is then undefined. Otherwise the first label of
      // the host becomes the link's scheme: a host that begins with "shop" and the path /dipirona
      // give the scheme shop and the page product?sku=101001.
      const page = attributionLinks[pathname];
      return { link: page && `${hostname.split('.')[0]}://${page}` };
    },
  },
  {
    method: 'POST',
    path: '/events/:service',
    async answer({ state, parameters: { service = '' }, request }) {
      const events = state.events.get(service) ?? [];
      // concat takes a single event as well as an array of them: two stored events and a body of
      // three make five.
      state.events.set(service, events.concat(await request.json()));
      return {};
    },
  },
  {
    method: 'GET',
    path: '/events/:service',
    answer: ({ state, parameters }) => state.events.get(parameters.service ?? '') ?? [],
  },
  {
    method: 'POST',
    path: '/search-events/:event',
    async answer({ state, parameters, request }) {
      const events = state.events.get('search') ?? [];
      // The event's name comes from the address, unless the body has an event field, which is
      // spread later and wins.
      state.events.set('search', [...events, { event: parameters.event, ...(await request.json()) }]);
      return {};
    },
  },
];
