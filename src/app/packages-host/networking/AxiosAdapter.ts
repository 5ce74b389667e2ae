import { type FetchOptions, type Networking, NoConnectionError } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { TIME_LIMIT } from '~/app/core/graphql/ApolloClientBuilderService';

/** The packages' road to REST services. The HTTP client loads with the first call. */
export class AxiosAdapter implements Networking {
  private readonly networkStatus = Container.get(NetworkStatusProvider);

  getConnectionInfo(): { isConnected: boolean } {
    return { isConnected: this.networkStatus.state.hasInternetConnection };
  }

  async fetch(url: string, config: FetchOptions = {}): Promise<never> {
    const { method = 'GET', mapRequestBody, mapResponse, body = {}, headers, params } = config;
    if (!this.getConnectionInfo().isConnected) throw new NoConnectionError();
    const { default: axios } = await import('axios');
    const { data, status } = await axios.request({
      url,
      method: method.toLowerCase(),
      // iPhones refuse to send a GET with a body.
      data: method === 'GET' ? undefined : mapRequestBody ? mapRequestBody(body) : body,
      headers,
      params,
      responseType: 'json',
      timeout: TIME_LIMIT,
    });
    return mapResponse?.({ data, status }) as never;
  }

  resetLink(): never {
    throw new Error('Method not implemented.');
  }
}
