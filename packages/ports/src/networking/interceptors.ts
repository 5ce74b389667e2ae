export interface RequestContext {
  operationName: string;
  /** An interceptor may change them. */
  variables: Record<string, unknown>;
  /** The operation as text; it contains `"token` when the operation declares a variable of that name. */
  documentParams: string;
}

export interface ErrorContext {
  errors: { graphQLErrors?: readonly GraphQLFailure[] };
  /** An interceptor may change them before it asks for a retry. */
  variables: Record<string, unknown>;
}

export interface GraphQLFailure {
  message: string;
  extensions?: { exception?: { status?: number } };
}

export enum InterceptorStatus {
  forward = 'forward',
}

export enum ErrorInterceptorStatus {
  retry = 'retry',
}

export interface RequestInterceptor {
  before(request: RequestContext): Promise<InterceptorStatus>;
}

export interface ErrorInterceptor {
  canExecute(context: ErrorContext): boolean;
  /** Without the answer `retry` the next interceptor is asked. */
  execute(context: ErrorContext): Promise<ErrorInterceptorStatus | undefined>;
}

/** Interceptors in the order in which they run. */
export interface InterceptorList<Interceptor> extends Iterable<Interceptor> {
  add(interceptor: Interceptor): this;
}
