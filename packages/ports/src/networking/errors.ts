/** The phone has no connection. */
export class NoConnectionError extends Error {
  override name = 'NoConnectionError';

  constructor(options?: ErrorOptions) {
    super('Sem conexão com a internet', options);
  }
}

/** The request was refused because nobody is logged in. */
export class UnauthorizedError extends Error {
  override name = 'UnauthorizedError';
}

/** The request's token was refused. */
export class UnprocessableEntityError extends Error {
  override name = 'UnprocessableEntityError';
}

/** There is nothing to give. */
export class NotFoundError extends Error {
  override name = 'NotFoundError';
}
