import { NotFoundError } from '@zq-bc/ports';

export class OfferSectionNotFoundError extends Error {
  override name = 'OfferSectionNotFoundError';

  constructor() {
    super('Não encontramos suas ofertas.');
  }
}

export class UpdateOfferError extends Error {
  override name = 'UpdateOfferError';

  constructor() {
    super('Não foi possível ativar a oferta.');
  }
}

export class OfferNotFoundError extends Error {
  override name = 'OfferNotFoundError';

  constructor() {
    super('Não encontramos os produtos desta oferta.');
  }
}

/** Says in the offers' words that something isn't there; other failures keep their own. */
export const orNotFound = (Missing: new () => Error) => (error: unknown) => {
  throw error instanceof NotFoundError ? new Missing() : error;
};
