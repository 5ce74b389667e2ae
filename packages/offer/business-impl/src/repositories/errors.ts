import { CustomerError, NotFoundError } from '@zq-bc/ports';

export class OfferSectionNotFoundError extends CustomerError {
  override name = 'OfferSectionNotFoundError';

  constructor() {
    super('Não encontramos suas ofertas.');
  }
}

export class UpdateOfferError extends CustomerError {
  override name = 'UpdateOfferError';

  constructor() {
    super('Não foi possível ativar a oferta.');
  }
}

export class OfferNotFoundError extends CustomerError {
  override name = 'OfferNotFoundError';

  constructor() {
    super('Não encontramos os produtos desta oferta.');
  }
}

/** Says in the offers' words that something isn't there; other failures keep their own. */
export const orNotFound = (Missing: new () => Error) => (error: unknown) => {
  throw error instanceof NotFoundError ? new Missing() : error;
};
