import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  accessTokenStorage,
  appAuthConfigStorage,
  dnaStorage,
  forgetSession,
  idTokenStorage,
  loggedStorage,
  memberNumberStorage,
  memberOf,
  refreshTokenStorage,
  requestTokens,
} from '../core/session';
import { type AuthConfig, platform } from '../platform';
import { useApiConfig } from './ApiConfigProvider';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';
import { RedirectErrorTypes, type SignInRedirect, useUser } from './UserProvider';
import { useSignOut } from './useSignOut';

/** By this name the identity service knows the programme's own app, until the programme tells another one. */
const CLIENT_ID = 'mobile-zolt';

function toAuthConfig(redirect: SignInRedirect, clientId: string, member: string, dna = ''): AuthConfig {
  const connect = `${redirect.BaseURL}/${redirect.Application}/connect`;
  return {
    clientId,
    redirectUrl: platform().signInPages?.redirectUrl ?? '',
    scopes: ['openid'],
    serviceConfiguration: {
      authorizationEndpoint: redirect.urlRedirect,
      tokenEndpoint: `${connect}/token`,
      revocationEndpoint: `${connect}/revoke`,
      endSessionEndpoint: `${connect}/end_session`,
    },
    additionalParameters: {
      access_type: 'offline',
      include_granted_scopes: 'true',
      memberNumber: member,
      channel: 'zolt-app',
      flow: redirect.SecAuthorizeFlow,
      device_dna: dna,
      terminate: 'true',
    },
  };
}

/** The member's tokens; nothing when the identity service doesn't give them all. */
async function requestSession(config: AuthConfig) {
  const pages = platform().signInPages;
  if (!pages) throw new Error('Members sign in to the shop around');
  const { access_token, refresh_token, id_token } = await requestTokens(config, await pages.open(config));
  return access_token && refresh_token ? { access_token, refresh_token, id_token } : undefined;
}

function useSecAuthValue() {
  const { login: signIn, setIsLogged, setAccessControl } = useAuth();
  const { clientId } = useApiConfig().config;
  const { getMemberRedirect } = useUser();
  const logout = useSignOut();

  async function forgetMember(): Promise<void> {
    await forgetSession().catch(() => {});
    setIsLogged(false);
  }

  return {
    logout,

    /**
     * Signs a member in at the identity service that is theirs. It leads on by itself: to the home, or to the page that says
     * why not.
     */
    async login(cpf: string, recaptcha: string, navigation: NavigationProp<ParamListBase>): Promise<void> {
      const member = cpf.replace(/[.-]/g, '');
      try {
        const dna = await dnaStorage.getItem();
        const redirect = await getMemberRedirect(cpf, recaptcha);
        // The member may have gone back meanwhile.
        if (!navigation.isFocused()) return;
        if (redirect.isUnanswered) {
          return navigation.navigate('GenericError', {
            title: 'Ops! Algo deu errado',
            message: 'Sem conexão com a Zolt. Confira sua internet e tente novamente.',
          });
        }
        if (redirect.RedirectError === RedirectErrorTypes.IncompleteMember) {
          return navigation.navigate('IncompleteMemberError');
        }
        if (redirect.RedirectError === RedirectErrorTypes.Fraud || !redirect.urlRedirect) {
          return navigation.navigate('FraudError');
        }
        const config = toAuthConfig(redirect, clientId || CLIENT_ID, member, dna);
        const tokens = await requestSession(config);
        if (!tokens) return await forgetMember();
        // The CPF may have been corrected on the identity service's page.
        const signedIn = memberOf(tokens.access_token);
        await Promise.all([
          appAuthConfigStorage.setItem(config),
          tokens.id_token ? idTokenStorage.setItem(tokens.id_token) : idTokenStorage.remove(),
          memberNumberStorage.setItem(signedIn),
          loggedStorage.setItem(true),
          accessTokenStorage.setItem(tokens.access_token),
          refreshTokenStorage.setItem(tokens.refresh_token),
        ]);
        signIn(tokens.access_token, signedIn);
      } catch {
        await forgetMember();
        setAccessControl(false);
      }
      navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
    },
  };
}

/** Signing in to the programme's own app, and out */
export const [SecAuthProvider, useSecAuth] = createProvider(useSecAuthValue);
