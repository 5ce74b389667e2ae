import { buildEnvironment } from './buildEnvironment';

interface Request {
  /** Sent as JSON; without it the request only asks. */
  body?: unknown;
  timeout: number;
  signal?: AbortSignal;
}

/** Asks one of the services that the local back end plays in the vendors' place. */
export async function askBackend<T>(path: string, { body, timeout, signal }: Request): Promise<T> {
  const limit = AbortSignal.timeout(timeout);
  const answer = await fetch(buildEnvironment.BASE_URL + path, {
    ...(body !== undefined && {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    }),
    signal: signal ? AbortSignal.any([signal, limit]) : limit,
  });
  if (!answer.ok) throw new Error(`${path} answered ${answer.status}`);
  return answer.json();
}
