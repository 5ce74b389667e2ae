import { forgetSession, idTokenStorage, revokeTokens } from '../core/session';
import { platform } from '../platform';
import { useAuth } from './AuthProvider';

/** Signs the member of the programme's own app out. Where the identity service can't be told, they stay signed in. */
export function useSignOut(): () => Promise<void> {
  const { cleanup } = useAuth();
  return async () => {
    try {
      await revokeTokens();
      await Promise.all([idTokenStorage.remove(), forgetSession()]);
      cleanup();
    } catch (failure) {
      const { message, request } = Object(failure);
      const info = JSON.stringify({ message, request });
      platform().reportCrash(`Erro no aplicativo.\nLOGOUT ERROR\nInfo: ${info} `, {});
    }
  };
}
