import {
  type ErrorInterceptor,
  ErrorInterceptorStatus,
  type FetchAnswer,
  type FetchOptions,
  type GraphQLFailure,
  type InterceptorList,
  type Networking,
  NoConnectionError,
  type RequestContext,
  type RequestInterceptor,
  SessionEndedError,
  TIME_LIMIT,
} from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { LogService } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { describeOperation } from './describeOperation';
import { GraphQLRequestError, toPortError } from './GraphQLRequestError';
import { watchCustomer } from './watchCustomer';

/** A refused renewal of the session must not start another one. */
const renewals = ['relogin', 'refreshtoken'];

interface Answer {
  data?: unknown;
  errors?: GraphQLFailure[];
}

/** Whatever stands before the back end may answer with a page. */
function readAnswer(text: string): Answer {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

/** The packages' road to the GraphQL back end. Their interceptors see every request and every refusal. */
export class ApolloAdapter implements Networking {
  private readonly log = Container.get(LogService);
  private readonly networkStatus = Container.get(NetworkStatusProvider);
  private requestInterceptors: RequestInterceptor[] = [];
  private errorInterceptors: ErrorInterceptor[] = [];

  constructor(
    private readonly url: string,
    interceptors: InterceptorList<RequestInterceptor>,
    errorInterceptors: InterceptorList<ErrorInterceptor>,
    private readonly options: { headers: Record<string, string> },
  ) {
    this.resetLink(interceptors, errorInterceptors);
  }

  resetLink(
    interceptors: InterceptorList<RequestInterceptor>,
    errorInterceptors: InterceptorList<ErrorInterceptor>,
  ): void {
    this.requestInterceptors = [...interceptors];
    this.errorInterceptors = [...errorInterceptors];
  }

  async fetch(_url: string, config: FetchOptions = {}): Promise<never> {
    const { path = '', mapRequestBody, mapResponse, body } = config;
    const variables = { ...((mapRequestBody ? mapRequestBody(body) : body) as Record<string, unknown>) };
    const request = { ...describeOperation(path), variables };
    const checkCustomer = path.includes('$token') ? watchCustomer() : undefined;
    for (const interceptor of this.requestInterceptors) await interceptor.before(request);
    // The back end would find fault with the document, and not say that nobody is logged in.
    if (/\$token:\s*String!/.test(path) && !variables.token)
      throw new SessionEndedError(Localized.strings.errors.expiredSession.message);

    const { operationName } = request;
    const kind = /^\s*mutation\b/.test(path) ? 'mutation' : 'query';
    const mayRetry = !renewals.includes(operationName.toLowerCase());
    const answer = await this.log.recordResource(kind, operationName, variables, () =>
      this.sendWithRetry(path, request, mayRetry),
    );
    checkCustomer?.();
    return mapResponse?.(answer) as never;
  }

  /** An interceptor may have a refused request sent again, once. */
  private async sendWithRetry(
    query: string,
    request: RequestContext,
    mayRetry: boolean,
  ): Promise<FetchAnswer<unknown>> {
    try {
      return await this.send(query, request);
    } catch (error) {
      if (!(error instanceof GraphQLRequestError)) throw error;
      if (mayRetry && (await this.wantsRetry(error, request)))
        return this.sendWithRetry(query, request, false);
      throw toPortError(error);
    }
  }

  private async wantsRetry(errors: GraphQLRequestError, { variables }: RequestContext): Promise<boolean> {
    const context = { errors, variables };
    for (const interceptor of this.errorInterceptors) {
      if (!interceptor.canExecute(context)) continue;
      if ((await interceptor.execute(context)) === ErrorInterceptorStatus.retry) return true;
    }
    return false;
  }

  private async send(
    query: string,
    { operationName, variables }: RequestContext,
  ): Promise<FetchAnswer<unknown>> {
    if (!this.networkStatus.state.hasInternetConnection) throw new NoConnectionError();
    const sent = fetch(this.url, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...this.options.headers },
      body: JSON.stringify({ operationName, variables, query }),
      signal: AbortSignal.timeout(TIME_LIMIT),
    });
    const { status, text } = await sent
      .then(async response => ({ status: response.status, text: await response.text() }))
      .catch(cause => {
        throw new NoConnectionError({ cause });
      });
    const { data, errors } = readAnswer(text);
    if (errors?.length) throw new GraphQLRequestError(errors);
    if (!data) {
      const message = Localized.strings.errors.genericErrorMessage;
      throw new GraphQLRequestError([{ message, extensions: { exception: { status } } }]);
    }
    return { data, status };
  }
}
