import { type FetchOptions, type Networking, NoConnectionError } from '@zq-bc/ports';
import axios from 'axios';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';

/** The packages' road to REST services. */
export class AxiosAdapter implements Networking {
  private readonly client = axios.create({ responseType: 'json' });
  private readonly networkStatus = Container.get(NetworkStatusProvider);

  getConnectionInfo(): { isConnected: boolean } {
    return { isConnected: this.networkStatus.state.hasInternetConnection };
  }

  async fetch<Result = void>(url: string, config: FetchOptions = {}): Promise<Result> {
    const { method = 'GET', mapRequestBody, mapResponse, body = {}, headers, params } = config;
    if (!this.getConnectionInfo().isConnected) throw new NoConnectionError();
    const { data, status } = await this.client.request({
      url,
      method: method.toLowerCase(),
      data: mapRequestBody ? mapRequestBody(body) : body,
      headers,
      params,
    });
    return mapResponse?.({ data, status }) as Result;
  }

  resetLink(): never {
    throw new Error('Method not implemented.');
  }
}
