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

/** Whom the token belongs to that the shop got with the session */
export function findCaller({ state, request }: Call): Customer | undefined {
  const [, token = ''] = (request.headers.get('authorization') ?? '').split('Bearer ');
  const id = Number(tokenSubject('loyalty', token));
  return state.customers.find(({ user }) => user.id === id);
}

function toRoutes<C extends Call>(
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
    if (number !== undefined && number !== customer.user.cpf)
      return refuse(403, 'ZL0403', 'Este cadastro é de outra pessoa');
    return answer({ ...call, customer });
  });

/** Services that visitors of the stand-alone app may ask, too */
export const forEverybody = (services: Services<Call>): Route[] => [
  ...toRoutes(VISITORS, services, (call, answer) => answer(call)),
  ...forMembers(services),
];
