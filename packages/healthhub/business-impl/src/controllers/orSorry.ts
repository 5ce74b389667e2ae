import { CustomerError } from '@zq-bc/ports';

const SORRY =
  'Desculpe-nos, ocorreu um erro e não foi possível atender sua solicitação. Por favor, tente novamente mais tarde.';

/** A failure that has no words for customers gets these. */
export async function orSorry<Answer>(asked: Promise<Answer>): Promise<Answer> {
  try {
    return await asked;
  } catch (cause) {
    throw cause instanceof CustomerError ? cause : new CustomerError(SORRY, { cause });
  }
}
