import type { FetchOptions } from './FetchConfig';

/** The packages' endpoints, under "<repository>.<operation>". */
export interface EndpointConfig {
  addEndpoint(key: string, entry: FetchOptions): this;
  getEndpoint(key: string): FetchOptions;
}
