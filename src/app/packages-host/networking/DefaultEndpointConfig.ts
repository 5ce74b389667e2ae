import type { EndpointConfig, FetchOptions } from '@zq-bc/ports';

export class DefaultEndpointConfig implements EndpointConfig {
  private readonly endpoints = new Map<string, FetchOptions>();

  addEndpoint(key: string, entry: FetchOptions): this {
    this.endpoints.set(key, entry);
    return this;
  }

  getEndpoint(key: string): FetchOptions {
    const entry = this.endpoints.get(key);
    if (!entry) throw new Error(`No endpoint "${key}"`);
    return entry;
  }
}
