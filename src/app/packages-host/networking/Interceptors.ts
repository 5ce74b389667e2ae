import type { ErrorInterceptor, InterceptorList, RequestInterceptor } from '@zq-bc/ports';

class OrderedInterceptors<Interceptor> implements InterceptorList<Interceptor> {
  private readonly all: Interceptor[] = [];

  add(interceptor: Interceptor): this {
    this.all.push(interceptor);
    return this;
  }

  [Symbol.iterator](): Iterator<Interceptor> {
    return this.all[Symbol.iterator]();
  }
}

export class Interceptors extends OrderedInterceptors<RequestInterceptor> {}
export class ErrorInterceptors extends OrderedInterceptors<ErrorInterceptor> {}
