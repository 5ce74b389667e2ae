import type { Customer } from '../data/customers.ts';
import { serviceError } from '../errors.ts';
import type {
  AccountConfirmationResult,
  AuthenticationRequestResult,
  CodeValidationResult,
  MutationAccountAuthAccountConfirmationArgs,
  MutationAccountAuthAuthenticationRequestArgs,
  MutationAccountAuthCodeValidationArgs,
  MutationAccountAuthDeliverEmailConfirmationArgs,
  MutationChangePasswordArgs,
  MutationNewRecoverPasswordArgs,
  MutationRecoverPasswordArgs,
  MutationSaveRequestRecoverPasswordArgs,
  MutationValidateCodeRecoverPasswordArgs,
  MutationValidateNewPasswordRecoverPasswordArgs,
  RecoverPasswordResult,
} from '../schema.generated.ts';
import { issueToken, tokenSubject } from '../tokens.ts';
import { accountQueries } from './accounts.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';
import { findCustomer } from './sessions.ts';

/** No message is really sent, so the code is always the same. */
const CODE = '123456';
const QUARTER_HOUR = 900_000;

function sendCode(cpf: string, device: string | null | undefined, context: Context): Customer {
  const customer = findCustomer(cpf, context);
  if (!customer) throw serviceError('Cadastro não encontrado.');
  context.state.sentCodes.set(device ?? '', customer.user.cpf);
  return customer;
}

function checkCode(
  code: string | null | undefined,
  device: string | null | undefined,
  context: Context,
): Customer {
  const customer = findCustomer(context.state.sentCodes.get(device ?? '') ?? '', context);
  if (!customer || code !== CODE) throw serviceError('Código inválido.');
  return customer;
}

function accountAuthAuthenticationRequest(
  { validationValue, device }: MutationAccountAuthAuthenticationRequestArgs,
  context: Context,
): AuthenticationRequestResult {
  sendCode(validationValue, device, context);
  return { message: 'Código enviado', traceId: device };
}

function accountAuthCodeValidation(
  { code, device }: MutationAccountAuthCodeValidationArgs,
  context: Context,
): CodeValidationResult {
  const { user } = checkCode(code, device, context);
  return { token: issueToken('confirmation', user.cpf, QUARTER_HOUR), traceId: device };
}

function accountAuthAccountConfirmation(
  { confirmationToken, device }: MutationAccountAuthAccountConfirmationArgs,
  context: Context,
): AccountConfirmationResult {
  const customer = findCustomer(tokenSubject('confirmation', confirmationToken) ?? '', context);
  if (!customer) throw serviceError('A confirmação expirou. Peça um novo código.');
  customer.isConfirmed = true;
  return { message: 'Conta confirmada', traceId: device };
}

function newRecoverPassword(
  { cpf, device, channelCodeRecovery }: MutationNewRecoverPasswordArgs,
  context: Context,
): RecoverPasswordResult {
  // An account that waits for its confirmation has no password to recover.
  if (!sendCode(cpf, device, context).isConfirmed) return { success: false, contact: null };
  const { email, telephone } = accountQueries.accountAuthGetAvailableChannels({ cpf }, context);
  return { success: true, contact: channelCodeRecovery === 'email' ? email : telephone };
}

function saveRequestRecoverPassword(
  { identify, device }: MutationSaveRequestRecoverPasswordArgs,
  context: Context,
) {
  sendCode(identify ?? '', device, context);
  return { success: true };
}

function validateCodeRecoverPassword(
  { code, device }: MutationValidateCodeRecoverPasswordArgs,
  context: Context,
) {
  return { success: code === CODE && context.state.sentCodes.has(device ?? '') };
}

function validateNewPasswordRecoverPassword(
  { code, device, newPassword }: MutationValidateNewPasswordRecoverPasswordArgs,
  context: Context,
) {
  checkCode(code, device, context).password = newPassword;
  return { success: true };
}

function changePassword(
  { token, oldPassword, newPassword }: MutationChangePasswordArgs,
  context: Context,
): boolean {
  const customer = requireCustomer({ token }, context);
  if (customer.password !== oldPassword) throw serviceError('A senha atual não confere.');
  customer.password = newPassword;
  return true;
}

/** The link in the e-mail is taken as opened at once. */
function accountAuthDeliverEmailConfirmation(
  { cpf }: MutationAccountAuthDeliverEmailConfirmationArgs,
  context: Context,
) {
  const customer = findCustomer(cpf, context);
  if (customer) customer.isConfirmed = true;
  return { success: customer !== undefined };
}

export const passwordMutations = {
  accountAuthAuthenticationRequest,
  accountAuthCodeValidation,
  accountAuthAccountConfirmation,
  accountAuthDeliverEmailConfirmation,
  changePassword,
  newRecoverPassword,
  recoverPassword: ({ cpf }: MutationRecoverPasswordArgs, context: Context) =>
    findCustomer(cpf, context) !== undefined,
  saveRequestRecoverPassword,
  validateCodeRecoverPassword,
  validateNewPasswordRecoverPassword,
};
