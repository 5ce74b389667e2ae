import { CustomerError, NotFoundError } from '@zq-bc/ports';

/** An error for nothing found, with what the customer is told. */
const missing = (name: string, message: string) =>
  class extends NotFoundError {
    override name = name;

    constructor(options?: ErrorOptions) {
      super(message, options);
    }
  };

export const TreatmentNotFoundError = missing(
  'TreatmentNotFoundError',
  'Tratamento não encontrado, tente novamente mais tarde',
);
export const ReminderNotFoundError = missing('ReminderNotFoundError', 'Este lembrete não existe mais.');
export const MedicationNotFoundError = missing('MedicationNotFoundError', 'Nenhum medicamento encontrado.');
export const LastPurchasesNotFoundError = missing(
  'LastPurchasesNotFoundError',
  'Você ainda não tem compras de medicamentos.',
);
export const ReasonNotFoundError = missing('ReasonNotFoundError', 'Nenhum motivo encontrado.');
export const ListPatientsNotFoundError = missing(
  'ListPatientsNotFoundError',
  'Você ainda não apoia ninguém.',
);
export const OptinCostumerNotFoundError = missing(
  'OptinCostumerNotFoundError',
  'Não encontramos o seu cadastro no programa.',
);
export const OptinRegisterError = missing(
  'OptinRegisterError',
  'Não foi possível fazer o seu cadastro no programa.',
);
export const NotificationNotFoundError = missing(
  'NotificationNotFoundError',
  'Você não tem doses para tomar.',
);
export const OptOutError = missing('OptOutError', 'Não encontramos o seu cadastro no programa.');

/** The session's token was refused. */
export class InvalidTokenError extends CustomerError {
  override name = 'InvalidTokenError';
}

export class OtpVerifyAcceptedError extends CustomerError {
  override name = 'OtpVerifyAcceptedError';

  constructor() {
    super('Este código expirou. Peça um novo convite a quem convidou você.');
  }
}

export class OtpGenericError extends CustomerError {
  override name = 'OtpGenericError';

  constructor(options?: ErrorOptions) {
    super('Não foi possível validar o código. Confira os números e tente novamente.', options);
  }
}

/** The answer; where there is none, the given error in place of the general one. */
export function foundOr<Answer>(
  answer: Promise<Answer>,
  Missing: new (options: ErrorOptions) => Error,
): Promise<Answer> {
  return answer.catch(cause => {
    throw cause instanceof NotFoundError ? new Missing({ cause }) : cause;
  });
}

/** The list; an empty one where the back end refuses whoever has none. */
export function orNone<Item>(list: Promise<Item[]>): Promise<Item[]> {
  return list.catch(cause => {
    if (cause instanceof NotFoundError) return [];
    throw cause;
  });
}
