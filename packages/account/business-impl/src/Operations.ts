import type { EndpointConfig, FetchAnswer, Networking } from '@zq-bc/ports';

/** Runs the operations that are filed under "<repository>.<operation>". */
export class Operations {
  constructor(
    private readonly networking: Networking,
    private readonly endpoints: EndpointConfig,
  ) {}

  async run<Data>(key: string, body?: object): Promise<Data> {
    const entry = { ...this.endpoints.getEndpoint(key), body };
    return (await this.networking.fetch<Pick<FetchAnswer<Data>, 'data'>>('', entry)).data;
  }
}
