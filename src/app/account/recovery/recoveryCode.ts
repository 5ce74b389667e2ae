import { mutateOrThrow, type RequestFailure } from '~/app/core/graphql';
import { getDeviceId } from '~/platform/device';
import { isPassword } from '../password/isPassword';

/** What the back end says to a code. Nothing when it gave no answer: an outage is no "no". */
export type Verdict = 'accepted' | 'refused' | undefined;

async function judge(answer: Promise<{ success: boolean } | undefined>): Promise<Verdict> {
  try {
    const result = await answer;
    return result && (result.success ? 'accepted' : 'refused');
  } catch (failure) {
    return (failure as RequestFailure).isRefusal ? 'refused' : undefined;
  }
}

/** Whether a code lets its holder set a new password. It still does afterwards. */
export async function checkRecoveryCode(code: string): Promise<Verdict> {
  const device = await getDeviceId();
  const options = { whenLost: 'repeat' } as const;
  const sent = mutateOrThrow('recover-password-validate-code', { code, device }, options);
  return judge(sent.then(answer => answer.validateCodeRecoverPassword));
}

/** Sets a new password with a code that works once. */
export async function setNewPassword(cpf: string, code: string, newPassword: string): Promise<Verdict> {
  const device = await getDeviceId();
  const sent = mutateOrThrow(
    'recover-password-validate-new-password',
    { code, device, newPassword },
    {
      whenLost: async (_ask, failure) =>
        (await isPassword(cpf, newPassword, failure))
          ? { validateNewPasswordRecoverPassword: { success: true } }
          : undefined,
    },
  );
  return judge(sent.then(answer => answer.validateNewPasswordRecoverPassword));
}
