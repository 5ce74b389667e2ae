import { isStrange } from './failures';

export interface Answer<Data = unknown> {
  status: number;
  data: Data;
  headers: Record<string, unknown>;
}

type Headers = Record<string, string>;

export interface RequestOptions {
  headers?: Headers;
  params?: Record<string, unknown>;
  /** Hears of every answer, whoever gave it, also when the request then goes out again. */
  onAnswer?(answer: Answer): void;
}

interface Request extends RequestOptions {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  headers: Headers;
  body?: unknown;
  /** Goes out for the second time, with a new token. */
  isRepeated?: boolean;
}

/** A request that failed, with the answer when there was one. Its body stays out: it may hold a PIN or a code. */
export class TransportError extends Error {
  readonly request: Pick<Request, 'method' | 'url' | 'isRepeated'>;

  constructor(
    message: string,
    { method, url, isRepeated }: Request,
    readonly response?: Answer,
    /** Nobody has answered in time. */
    readonly hasTimedOut = false,
  ) {
    super(message);
    this.name = 'TransportError';
    this.request = { method, url, isRepeated };
  }
}

/** The programme said "no". */
export type Refusal = TransportError & { response: Answer };

export interface ClientRules {
  /** In milliseconds; 0 waits as long as it takes. */
  timeout: number;
  /** Headers of each request. They win over the defaults. */
  headers(): Promise<Headers>;
  /** Takes over where the answer says "no": throws what the caller gets, or repeats the request. */
  onRefused(refusal: Refusal, repeat: () => Promise<Answer>): Promise<Answer>;
}

const join = (base: string, path: string) => `${base.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;

/** Asks one of the programme's services. The HTTP client itself loads with the first request. */
export class RestClient {
  /** Changes hold for all later requests. */
  readonly defaults = { baseURL: '', headers: {} as Headers };

  constructor(private readonly rules: ClientRules) {}

  get<Data = unknown>(path: string, options?: RequestOptions): Promise<Answer<Data>> {
    return this.request('GET', path, undefined, options);
  }

  post<Data = unknown>(path: string, body?: unknown, options?: RequestOptions): Promise<Answer<Data>> {
    return this.request('POST', path, body, options);
  }

  put<Data = unknown>(path: string, body?: unknown, options?: RequestOptions): Promise<Answer<Data>> {
    return this.request('PUT', path, body, options);
  }

  delete<Data = unknown>(path: string, options?: RequestOptions): Promise<Answer<Data>> {
    return this.request('DELETE', path, undefined, options);
  }

  private async request<Data>(
    method: Request['method'],
    path: string,
    body?: unknown,
    options?: RequestOptions,
  ): Promise<Answer<Data>> {
    const { baseURL, headers } = this.defaults;
    const request = { ...options, method, url: join(baseURL, path), headers: { ...headers }, body };
    // In a browser the app's own server would answer, with a page.
    if (!baseURL) throw new TransportError('The programme has no address', request);
    Object.assign(request.headers, await this.rules.headers(), options?.headers);
    return (await this.send(request)) as Answer<Data>;
  }

  private async send(request: Request): Promise<Answer> {
    const { default: axios } = await import('axios');
    const { body, isRepeated: _, onAnswer, ...config } = request;
    const { timeout } = this.rules;
    const sentAt = performance.now();
    const { status, data, headers } = await axios
      .request({ ...config, data: body, timeout, validateStatus: () => true })
      .catch((error: Error) => {
        // Android tells a time-out as a lost connection.
        const hasTimedOut = timeout > 0 && performance.now() - sentAt >= timeout;
        throw new TransportError(error.message, request, undefined, hasTimedOut);
      });
    const answer: Answer = { status, data, headers: { ...headers } };
    onAnswer?.(answer);
    // A gateway speaks for the programme when it wants another token, or can't reach it.
    const isByGateway = status === 401 || status >= 500;
    if (isStrange(answer) && !isByGateway) throw new TransportError('Somebody else has answered', request);
    if (status >= 200 && status < 300) return answer;

    const refusal = new TransportError(`The programme answered ${status}`, request, answer) as Refusal;
    return this.rules.onRefused(refusal, async () => {
      const renewed = { ...request.headers, ...(await this.rules.headers()) };
      return this.send({ ...request, headers: renewed, isRepeated: true });
    });
  }
}
