import { mutate, mutateOrThrow } from '~/app/core/graphql';
import { getDeviceId } from '~/platform/device';

const service = 'account-confirmation';

/** Has a code sent to the customer. Gives whether it was. */
export async function requestCode(cpf: string, channel: string): Promise<boolean> {
  const device = await getDeviceId();
  const asked = { service, validationField: 'cpf', validationValue: cpf, channel, device };
  return (await mutate('account-auth-authentication-request', asked)) !== undefined;
}

/** Gives the token that the confirmation takes, or fails for a wrong code. */
export async function checkCode(code: string): Promise<string | undefined> {
  const device = await getDeviceId();
  const variables = { service, code, device };
  const answer = await mutateOrThrow('account-auth-code-validation', variables, { whenLost: 'repeat' });
  return answer.accountAuthCodeValidation.token;
}

/** Whether the account is confirmed. */
export async function confirmWithToken(confirmationToken: string): Promise<boolean> {
  const device = await getDeviceId();
  const variables = { service, confirmationToken, device };
  const answer = await mutate('account-auth-account-confirmation', variables, { whenLost: 'repeat' });
  return answer !== undefined;
}
