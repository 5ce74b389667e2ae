import { useEffect, useState } from 'react';
import { apiClient } from '../core/clients';
import { forgetCommerceToken } from '../core/commerceToken';
import { accessTokenStorage, dnaStorage, forgetSession, memberNumberStorage } from '../core/session';
import { BASE_URL, isStandAlone } from '../core/settings';
import { platform } from '../platform';
import { clearCart } from '../store/bag';
import { dispatch } from '../store/store';
import { createProvider } from './createProvider';

interface SignedIn {
  /** Undecided until the stored session has been read; inside a shop the member is signed in from the start. */
  isLogged?: boolean;
  accessTokenSec4u: string;
  memberNumber: string;
}

const nobody: SignedIn = { isLogged: false, accessTokenSec4u: '', memberNumber: '' };

function useAuthValue() {
  const [session, setSession] = useState<SignedIn>(() => ({
    ...nobody,
    isLogged: isStandAlone() ? undefined : true,
  }));
  const [accessControl, setAccessControl] = useState(false);
  const [isRestored, setIsRestored] = useState(false);

  const login = (accessTokenSec4u: string, memberNumber: string) =>
    setSession({ isLogged: true, accessTokenSec4u, memberNumber });

  /** Forgets the member in memory. */
  const cleanup = () => {
    setSession(nobody);
    setAccessControl(false);
    forgetCommerceToken();
    dispatch(clearCart());
  };

  useEffect(() => {
    const restore = async () => {
      const [token, member] = await Promise.all([
        accessTokenStorage.getItem(),
        memberNumberStorage.getItem(),
      ]);
      if (token) setSession({ isLogged: true, accessTokenSec4u: token, memberNumber: member ?? '' });
    };
    restore()
      .catch(() => {})
      .finally(() => setIsRestored(true));
  }, []);

  return {
    ...session,
    /** The stored session has been read. */
    isRestored,
    accessControl,
    login,
    cleanup,
    setIsLogged: (isLogged: boolean) => setSession(held => ({ ...held, isLogged })),
    setAccessControl,

    /** Signs out with the programme, then here. Fails, and the member stays signed in, when the programme doesn't answer. */
    async logout(callback?: () => void): Promise<void> {
      try {
        if (await accessTokenStorage.getItem()) {
          apiClient.defaults.baseURL = BASE_URL[platform().settings.ENV] ?? '';
          await apiClient.post('logOut', {}).catch(async failure => {
            // A session that had already ended needs no telling.
            if (await accessTokenStorage.getItem()) throw failure;
          });
        }
        cleanup();
        await forgetSession();
      } catch (cause) {
        throw new Error('The member could not be signed out', { cause });
      }
      callback?.();
    },

    /** Notes what tells this device from others, and gives it. */
    async loginSignup(config: {
      appConfiguration: { sec4uSdkSecretKey: string };
    }): Promise<string | undefined> {
      try {
        await dnaStorage.setItem(await platform().getFingerprint(config.appConfiguration.sec4uSdkSecretKey));
      } catch {
        // The one from before counts.
      }
      return dnaStorage.getItem();
    },

    /** The authorisation value that the programme knows the member by. */
    bearerToken: () => apiClient.defaults.headers.Authorization ?? '',
  };
}

export const [AuthProvider, useAuth] = createProvider(useAuthValue);
