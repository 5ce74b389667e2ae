import type { Customer } from '../data/customers.ts';
import type { Call, Route } from '../http/Route.ts';
import { tokenSubject } from '../tokens.ts';

export const MEMBERS = '/app/v3/zolt/';
export const VISITORS = '/public/v3/zolt/';

export interface MemberCall extends Call {
  customer: Customer;
}

/** What is asked, such as "GET members/:number", and what answers it */
type Services<C extends Call> = Record<string, (call: C) => unknown>;

export function json(data: unknown, status = 200): Response {
  return new Response(JSON.stringify(data), { status, headers: { 'content-type': 'application/json' } });
}

export const refuse = (status: number, code: string, message: string) =>
  json({ event: { code, message } }, status);

export const refuseStranger = () => refuse(403, 'ZL0403', 'Este cadastro é de outra pessoa');

/** Whom the token belongs to that the shop got with the session */
export function findCaller({ state, request }: Call): Customer | undefined {
  const [, token = ''] = (request.headers.get('authorization') ?? '').split('Bearer ');
  const id = state.revokedTokens.has(token) ? Number.NaN : Number(tokenSubject('loyalty', token));
  return state.customers.find(({ user }) => user.id === id);
}

export function toRoutes<C extends Call>(
  base: string,
  services: Services<C>,
  enter: (call: Call, answer: (call: C) => unknown) => unknown,
): Route[] {
  return Object.entries(services).map(([asked, answer]) => {
    const [method, path = ''] = asked.split(' ');
    return { method: method as Route['method'], path: base + path, answer: call => enter(call, answer) };
  });
}

/** Services for who is signed in. A number in the path has to be the member's own. */
export const forMembers = (services: Services<MemberCall>, base = MEMBERS): Route[] =>
  toRoutes(base, services, (call, answer) => {
    const customer = findCaller(call);
    if (!customer) return refuse(401, 'ZL0401', 'Token inválido ou expirado');
    const { number } = call.parameters;
    if (number !== undefined && number !== customer.user.cpf) return refuseStranger();
    return answer({ ...call, customer });
  });

/** Services that visitors of the stand-alone app may ask, too */
export const forEverybody = (services: Services<Call>): Route[] => [
  ...toRoutes(VISITORS, services, (call, answer) => answer(call)),
  ...forMembers(services),
];

/** A list's page, as "offset" and "limit" ask for it */
export function toPage<T>(
  { searchParams }: URL,
  all: readonly T[],
  size: number,
  toRecord: (one: T) => object,
) {
  const offset = Number(searchParams.get('offset') ?? 0);
  const limit = Number(searchParams.get('limit') ?? size);
  const items = all.slice(offset, offset + limit).map(toRecord);
  return {
    items,
    count: items.length,
    totalResults: all.length,
    hasMore: offset + items.length < all.length,
    limit,
    offset,
  };
}

/**
 * Whoever hears no answer may ask again with the same "requestId": what has been done isn't done twice, and the
 * answer is the same. What was refused may be tried again.
 */
export async function answerOnce({ state, request, customer }: MemberCall, answer: () => unknown) {
  const id = request.headers.get('requestId');
  const key = id && `${customer.user.id} ${id}`;
  if (key && state.loyaltyAnswers.has(key)) return state.loyaltyAnswers.get(key);
  const result = await answer();
  if (key && !(result instanceof Response)) state.loyaltyAnswers.set(key, result);
  return result;
}
