/** Its message is meant for customers. The app shows them no other error's. */
export class CustomerError extends Error {
  override name = 'CustomerError';
}

/** The phone has no connection. */
export class NoConnectionError extends CustomerError {
  override name = 'NoConnectionError';
  /** Without a cause it was never sent. */
  readonly isLost = this.cause !== undefined;

  constructor(options?: ErrorOptions) {
    super('Sem conexão com a internet', options);
  }
}

/** The answer to a change got lost, and nobody can be asked whether it was made. */
export class InDoubtError extends CustomerError {
  override name = 'InDoubtError';
  readonly isLost = true;

  constructor(options?: ErrorOptions) {
    super('Não recebemos a resposta. Confira se deu certo ou tente de novo.', options);
  }
}

/** The request was refused because nobody is logged in. */
export class UnauthorizedError extends CustomerError {
  override name = 'UnauthorizedError';
}

/** The customer's session has ended. The app says so and has them log in, so their screen adds no reason of its own. */
export class SessionEndedError extends UnauthorizedError {
  override name = 'SessionEndedError';
}

/** Likewise, but the back end did what it was asked for, and the answer came too late; see `sendChange`. */
export class AnswerUnheardError extends SessionEndedError {
  override name = 'AnswerUnheardError';
  readonly isUnheard = true;
}

/** The request's token was refused. */
export class UnprocessableEntityError extends CustomerError {
  override name = 'UnprocessableEntityError';
}

/** There is nothing to give. */
export class NotFoundError extends CustomerError {
  override name = 'NotFoundError';
}

/** What should be changed has been removed meanwhile, here or on another phone. */
export class GoneError extends CustomerError {
  override name = 'GoneError';
}

/** What should be changed is no longer as the customer has seen it. Their form shows it as it is `now`. */
export class ChangedError<Stored> extends CustomerError {
  override name = 'ChangedError';

  constructor(
    message: string,
    readonly now: Stored,
  ) {
    super(message);
  }
}

/** What should go is still needed; the message tells for what, and where to change that. */
export class StillNeededError extends CustomerError {
  override name = 'StillNeededError';

  constructor(
    readonly neededBy: 'subscription' | 'club',
    message: string,
  ) {
    super(message);
  }
}
