import { sessionExpired } from '../errors.ts';
import type { State } from '../state.ts';

export interface Misbehaviour {
  /** An operation's name as declared ("AddCartProducts") or as the app calls it ("add-cart-products"), or a path that begins with "/". */
  operation: string;
  /**
   * - error: answers with an error of the server's; `error` sets its message and exception
   * - http: answers with an HTTP status, 503 unless `status` says otherwise, and a web page, or `body`: a record as
   *   JSON, a text as it stands, the empty one with nothing at all
   * - lost: the connection breaks before the request arrives
   * - cut: does its work, and its answer is lost for good
   * - twice: does its work twice and answers the second time, as when a browser or phone sends again by itself
   * - late: does its work at once and answers `delay` milliseconds later
   * - expired-token: says that the session has expired
   */
  kind: 'error' | 'http' | 'lost' | 'cut' | 'twice' | 'late' | 'expired-token';
  error?: { message: string; exception?: Record<string, unknown> };
  status?: number;
  body?: object | string;
  delay?: number;
  /** How many requests it strikes, 1 unless set. */
  times?: number;
}

const simplify = (name: string) => name.toLowerCase().replaceAll('-', '');

/** Takes the first rule that strikes this request. */
export function takeMisbehaviour(state: State, operation: string | undefined, path: string) {
  const rule = state.misbehaviours.find(({ operation: name }) =>
    name.startsWith('/') ? path.startsWith(name) : operation && simplify(name) === simplify(operation),
  );
  if (!rule) return undefined;
  rule.times = (rule.times ?? 1) - 1;
  if (rule.times <= 0) state.misbehaviours.splice(state.misbehaviours.indexOf(rule), 1);
  return rule;
}

export async function misbehave(
  rule: Misbehaviour,
  signal: AbortSignal,
  answer: () => Promise<Response>,
): Promise<Response> {
  switch (rule.kind) {
    case 'lost':
      throw new TypeError('Network request failed');
    case 'cut':
      await answer();
      throw new TypeError('Network request failed');
    case 'twice':
      await answer();
      return answer();
    case 'http':
      if (typeof rule.body === 'string')
        return new Response(rule.body || null, { status: rule.status ?? 503 });
      if (rule.body) return Response.json(rule.body, { status: rule.status ?? 503 });
      return new Response('<html></html>', {
        status: rule.status ?? 503,
        headers: { 'content-type': 'text/html' },
      });
    case 'error':
      return errorAnswer(rule.error?.message ?? 'Algo deu errado', rule.error?.exception);
    case 'expired-token':
      return errorAnswer(sessionExpired().message);
    case 'late': {
      const response = await answer();
      await new Promise<void>(resolve => {
        const timer = setTimeout(resolve, rule.delay ?? 3000);
        signal.addEventListener('abort', () => {
          clearTimeout(timer);
          resolve();
        });
      });
      return response;
    }
  }
}

function errorAnswer(message: string, exception: Record<string, unknown> = { type: 'ServiceException' }) {
  const body = { data: null, errors: [{ message, extensions: { exception } }] };
  return new Response(JSON.stringify(body), { headers: { 'content-type': 'application/json' } });
}
