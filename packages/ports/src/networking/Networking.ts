import type { FetchOptions } from './FetchConfig';
import type { ErrorInterceptor, InterceptorList, RequestInterceptor } from './interceptors';

/** The road of a package to a back end. GraphQL calls pass an empty address. */
export interface Networking {
  fetch<Result = void>(url: string, config?: FetchOptions): Promise<Result>;
  /** Lets the interceptors of both lists take part from now on. */
  resetLink(
    interceptors: InterceptorList<RequestInterceptor>,
    errorInterceptors: InterceptorList<ErrorInterceptor>,
  ): void;
}
