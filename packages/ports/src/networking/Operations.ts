import type { DIContainerImpl } from '../container/DIContainerImpl';
import { type FetchAnswer, FetchConfig } from './FetchConfig';
import { sendChange, type WhenLost } from './sendChange';

type EndpointTypes = Record<string, { variables: unknown; data: unknown }>;

/** A package's documents by their endpoints' keys, as the code generator writes them. */
export type EndpointDocuments<Endpoints extends EndpointTypes> = Record<keyof Endpoints, string>;

interface ChangeOptions<Answer> {
  sameAs?: string;
  isNo?: (answer: Answer) => boolean;
}

/** What callers give: a token that a document requires is the session's, and comes on the way. */
type Body<Needed> = Needed extends { token: string } ? Omit<Needed, 'token'> & { token?: string } : Needed;

type Variables<Given> = Record<never, never> extends Given ? [variables?: Given] : [variables: Given];

/** What a package asks the back end: variables and answers are typed from the schema by the endpoint's key. */
export class Operations<Endpoints extends EndpointTypes> {
  constructor(
    private readonly container: DIContainerImpl,
    documents: EndpointDocuments<Endpoints>,
  ) {
    const endpoints = container.inject('EndpointConfigMapper');
    for (const [key, path] of Object.entries(documents))
      endpoints.addEndpoint(key, new FetchConfig({ path }));
  }

  /** Fails with one of the port's errors, or with what the back end said. The session's token is filled in on the way. */
  run<Key extends keyof Endpoints & string>(
    key: Key,
    ...[body]: Variables<Body<Endpoints[Key]['variables']>>
  ): Promise<Endpoints[Key]['data']> {
    const endpoint = this.container.inject('EndpointConfig').getEndpoint(key);
    const mapResponse = ({ data }: FetchAnswer<Endpoints[Key]['data']>) => data;
    return this.container.inject('Networking').fetch('', { ...endpoint, body, mapResponse });
  }

  /**
   * Makes a change, and gives its answer also when that got lost: `whenLost` says how to find out. `sameAs` tells this
   * change from others where its body can't: another try may bring another token or card for the same thing. `isNo` knows
   * an answer that refuses it.
   */
  change<Key extends keyof Endpoints & string>(
    key: Key,
    body: Body<Endpoints[Key]['variables']>,
    whenLost: WhenLost<Endpoints[Key]['data']>,
    { sameAs = JSON.stringify(body), isNo }: ChangeOptions<Endpoints[Key]['data']> = {},
  ): Promise<Endpoints[Key]['data']> {
    const send = () => this.run(key, ...([body] as Variables<typeof body>));
    return sendChange(`${key} ${sameAs}`, send, whenLost, isNo);
  }
}
