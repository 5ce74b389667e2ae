import { mutate } from '~/app/core/graphql';
import { getDeviceId } from '~/platform/device';
import { isPassword } from '../password/isPassword';

/** Sets a new password with a code that works once. Tells whether it is set. */
export async function setNewPassword(cpf: string, code: string, newPassword: string): Promise<boolean> {
  const device = await getDeviceId();
  const answer = await mutate(
    'recover-password-validate-new-password',
    { code, device, newPassword },
    {
      whenLost: async (_ask, failure) =>
        (await isPassword(cpf, newPassword, failure))
          ? { validateNewPasswordRecoverPassword: { success: true } }
          : undefined,
    },
  );
  return answer?.validateNewPasswordRecoverPassword.success ?? false;
}
