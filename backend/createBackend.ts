import { findBenefitSession } from './benefitPrices.ts';
import { answerGraphQL, type GraphQLRequest } from './graphql.ts';
import { adRoutes } from './http/ads.ts';
import { campaignRoutes } from './http/campaigns.ts';
import { cardGatewayRoutes } from './http/cardGateway.ts';
import { controlRoutes } from './http/control.ts';
import { documentRoutes } from './http/documents.ts';
import { gatewayRoutes, passesGateway } from './http/gateway.ts';
import { geocodingRoutes } from './http/geocoding.ts';
import { mapTileRoutes } from './http/mapTiles.ts';
import { type Misbehaviour, misbehave, takeMisbehaviour } from './http/misbehaviour.ts';
import { outsideServiceRoutes } from './http/outsideServices.ts';
import { partnerCardRoutes } from './http/partnerCards.ts';
import { pictureRoutes } from './http/pictures.ts';
import { matchRoute, type Route } from './http/Route.ts';
import { type DocumentData, remoteDocumentRoutes, setDocument } from './http/remoteDocuments.ts';
import { loyaltyRoutes } from './loyalty/index.ts';
import { b2cRoutes } from './pages/b2c.ts';
import { loyaltyPageRoutes } from './pages/loyalty.ts';
import { loyaltyIdentityRoutes } from './pages/loyaltyIdentity.ts';
import { paperRoutes } from './pages/papers.ts';
import { programmeRoutes } from './pages/programmes.ts';
import { recaptchaRoutes } from './pages/recaptcha.ts';
import { findShopper } from './shopper.ts';
import { type Brand, State } from './state.ts';

const graphQLPaths = ['/graphql', '/gateway/graphql', '/site/graphql'];

const routes: Route[] = [
  ...adRoutes,
  ...b2cRoutes,
  ...campaignRoutes,
  ...cardGatewayRoutes,
  ...partnerCardRoutes,
  ...controlRoutes,
  ...documentRoutes,
  ...gatewayRoutes,
  ...geocodingRoutes,
  ...loyaltyIdentityRoutes,
  ...loyaltyPageRoutes,
  ...loyaltyRoutes,
  ...mapTileRoutes,
  ...outsideServiceRoutes,
  ...paperRoutes,
  ...pictureRoutes,
  ...programmeRoutes,
  ...recaptchaRoutes,
  ...remoteDocumentRoutes,
];

const json = (data: unknown, status = 200) =>
  new Response(JSON.stringify(data), {
    status,
    headers: { 'content-type': 'application/json', date: new Date().toUTCString() },
  });

interface BackendOptions {
  brand?: Brand;
  /** Milliseconds that an operation always takes, by its declared name */
  delays?: Record<string, number>;
}

/** Plays all outside parties. Whatever is asked of it goes through `fetch`, so tests need no port. */
export function createBackend({ brand = 'calmitov', delays = {} }: BackendOptions = {}) {
  const state = new State(brand);

  async function answerOperation(request: Request, url: URL, operation: GraphQLRequest) {
    if (url.pathname === '/gateway/graphql' && !passesGateway(request))
      return new Response('', { status: 401 });
    const sessionId = request.headers.get('x-session-id') ?? undefined;
    const { account: benefitAccount, card: benefitCard } = findBenefitSession(
      request.headers.get('x-benvira-session'),
      state,
    );
    const programme = state.programmeDiscounts.get(String(operation.variables?.pbmToken));
    const activatedOffers = findShopper(operation, sessionId, state)?.activatedOffers;
    const context = {
      ...{ state, origin: url.origin, sessionId },
      ...{ activatedOffers, benefitAccount, benefitCard, programme },
    };
    return json(await answerGraphQL(operation, context));
  }

  async function answerOther(request: Request, url: URL) {
    const match = matchRoute(routes, request.method, url.pathname);
    if (!match) return new Response('', { status: 404 });
    const answer = await match.route.answer({ state, request, url, parameters: match.parameters });
    return answer instanceof Response ? answer : json(answer);
  }

  return {
    state,

    async fetch(input: string | URL | Request, init?: RequestInit): Promise<Response> {
      const request =
        input instanceof Request ? input : new Request(new URL(input, 'http://localhost:4000'), init);
      const url = new URL(request.url);

      let operation: GraphQLRequest | undefined;
      if (request.method === 'POST' && graphQLPaths.includes(url.pathname)) {
        operation = (await request.json()) as GraphQLRequest;
        const { operationName: name = '', variables = {} } = operation;
        state.operations.push({ name, variables, headers: Object.fromEntries(request.headers) });
      }

      // A body can be read once, and who does things twice reads it again.
      const answer = () =>
        operation ? answerOperation(request, url, operation) : answerOther(request.clone(), url);
      const { operationName = '' } = operation ?? {};
      const delay = delays[operationName];
      const rule =
        takeMisbehaviour(state, operationName, url.pathname) ??
        (delay && ({ operation: operationName, kind: 'late', delay } as const));
      return rule ? misbehave(rule, request.signal, answer) : answer();
    },

    misbehave(rule: Misbehaviour): void {
      state.misbehaviours.push(rule);
    },
    setDocument(collection: string, id: string, data: DocumentData | null): void {
      setDocument(state, collection, id, data);
    },
    setRemoteConfig(values: Record<string, string | number | boolean>): void {
      Object.assign(state.remoteConfig, values);
    },
    get operations() {
      return state.operations;
    },
    reset(): void {
      state.reset();
    },
  };
}

export type Backend = ReturnType<typeof createBackend>;
