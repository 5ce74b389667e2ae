/** Its message is meant for customers. The app shows them no other error's. */
export class CustomerError extends Error {
  override name = 'CustomerError';
}

/** The phone has no connection. */
export class NoConnectionError extends CustomerError {
  override name = 'NoConnectionError';

  constructor(options?: ErrorOptions) {
    super('Sem conexão com a internet', options);
  }
}

/** The request was refused because nobody is logged in. */
export class UnauthorizedError extends CustomerError {
  override name = 'UnauthorizedError';
}

/** The request's token was refused. */
export class UnprocessableEntityError extends CustomerError {
  override name = 'UnprocessableEntityError';
}

/** There is nothing to give. */
export class NotFoundError extends CustomerError {
  override name = 'NotFoundError';
}
