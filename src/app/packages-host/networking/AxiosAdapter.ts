import { type FetchOptions, type Networking, NoConnectionError, TIME_LIMIT } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { LogService } from '~/app/core/logging';
import { watchCustomer } from './watchCustomer';

const serviceOf = (url: string) => /^\w+:\/\/([^/?#]+)/.exec(url)?.[1] ?? '';

/** The packages' road to REST services. The HTTP client loads with the first call. */
export class AxiosAdapter implements Networking {
  private readonly networkStatus = Container.get(NetworkStatusProvider);
  private readonly log = Container.get(LogService);

  getConnectionInfo(): { isConnected: boolean } {
    return { isConnected: this.networkStatus.state.hasInternetConnection };
  }

  async fetch(url: string, config: FetchOptions = {}): Promise<never> {
    const { method = 'GET', mapRequestBody, mapResponse, body = {}, headers, params } = config;
    if (!this.getConnectionInfo().isConnected) throw new NoConnectionError();
    const checkCustomer = watchCustomer();
    const { default: axios } = await import('axios');
    const sent = axios.request({
      url,
      method: method.toLowerCase(),
      // iPhones refuse to send a GET with a body.
      data: method === 'GET' ? undefined : mapRequestBody ? mapRequestBody(body) : body,
      headers,
      params,
      responseType: 'json',
      timeout: TIME_LIMIT,
    });
    // Cards, keys and positions go this way, so monitoring hears only which service was asked, and whether it answered.
    await this.log.recordResource('rest', serviceOf(url), {}, () => sent.then(() => {}));
    const { data, status } = await sent;
    checkCustomer();
    return mapResponse?.({ data, status }) as never;
  }

  resetLink(): never {
    throw new Error('Method not implemented.');
  }
}
