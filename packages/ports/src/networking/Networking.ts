import type { FetchOptions } from './FetchConfig';
import type { ErrorInterceptor, InterceptorList, RequestInterceptor } from './interceptors';

/** What `mapResponse` makes of the answer; nothing without it. */
type ResultOf<Config> = Config extends { mapResponse(answer: never): infer Result } ? Result : undefined;

/** The road of a package to a back end. GraphQL calls pass an empty address. */
export interface Networking {
  fetch<Config extends FetchOptions>(url: string, config?: Config): Promise<ResultOf<Config>>;
  /** Lets the interceptors of both lists take part from now on. */
  resetLink(
    interceptors: InterceptorList<RequestInterceptor>,
    errorInterceptors: InterceptorList<ErrorInterceptor>,
  ): void;
}
