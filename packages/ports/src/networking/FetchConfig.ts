export interface FetchAnswer<Data> {
  data: Data;
  status: number;
}

/** One endpoint, as the networking ports read it. */
export interface FetchOptions<Body = unknown, Data = unknown, Result = unknown> {
  /** The whole document of a GraphQL operation; empty for REST, whose caller gives the address. */
  path?: string;
  /** For GraphQL, "GET" runs the document as a query and "POST" as a mutation. */
  method?: 'GET' | 'POST';
  /** Turns the caller's body into the operation's variables, or into the REST body. */
  mapRequestBody?(body: Body): unknown;
  /** Makes what `fetch` gives; without it `fetch` gives nothing. */
  mapResponse?(answer: FetchAnswer<Data>): Result;
  body?: Body;
  headers?: Record<string, string>;
  params?: Record<string, unknown>;
}

/**
 * An endpoint entry. Its fields are its own, so a caller copies it and adds the body:
 * `networking.fetch('', { ...entry, body })`.
 */
export class FetchConfig<Body = unknown, Data = unknown, Result = unknown>
  implements FetchOptions<Body, Data, Result>
{
  path?: string;
  method?: 'GET' | 'POST';
  mapRequestBody?(body: Body): unknown;
  mapResponse?(answer: FetchAnswer<Data>): Result;
  body?: Body;
  headers?: Record<string, string>;
  params?: Record<string, unknown>;

  constructor(fields: FetchOptions<Body, Data, Result>) {
    Object.assign(this, fields);
  }
}
