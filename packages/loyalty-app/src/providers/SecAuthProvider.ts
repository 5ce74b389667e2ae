import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { navigate, startOver } from '../core/navigation';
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
import { type AuthConfig, platform, type SignInProof } from '../platform';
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

/** Has the member's tokens, and keeps them. Fails when the identity service doesn't give them all. */
async function beginSession(config: AuthConfig, proof: SignInProof) {
  const { access_token, refresh_token, id_token } = await requestTokens(config, proof);
  if (!access_token || !refresh_token) throw new Error('The identity service gives no tokens');
  // The CPF may have been corrected on the identity service's page.
  const member = memberOf(access_token);
  await Promise.all([
    appAuthConfigStorage.setItem(config),
    id_token ? idTokenStorage.setItem(id_token) : idTokenStorage.remove(),
    memberNumberStorage.setItem(member),
    loggedStorage.setItem(true),
    accessTokenStorage.setItem(access_token),
    refreshTokenStorage.setItem(refresh_token),
  ]);
  return { token: access_token, member };
}

export const tellNoConnection = (): void =>
  navigate('GenericError', {
    title: 'Ops! Algo deu errado',
    message: 'Sem conexão com a Zolt. Confira sua internet e tente novamente.',
  });

function useSecAuthValue() {
  const { login: signIn, setIsLogged, setAccessControl } = useAuth();
  const { clientId } = useApiConfig().config;
  const { getMemberRedirect } = useUser();
  const logout = useSignOut();

  const [isEntering, setIsEntering] = useState(false);

  async function forgetMember(): Promise<void> {
    await forgetSession().catch(() => {});
    setIsLogged(false);
    setAccessControl(false);
  }

  /** The sign-in was given up, or refused by the identity service, which has said so. */
  async function stayVisitor(): Promise<void> {
    await forgetMember();
    startOver('Home');
  }

  /** Lets in whom the sign-in pages have let pass, and tells those for whom there are no tokens. */
  async function enter(config: AuthConfig, proof: SignInProof): Promise<void> {
    if (!proof.code) return stayVisitor();
    setIsEntering(true);
    try {
      const { token, member } = await beginSession(config, proof);
      signIn(token, member);
      startOver('Home');
    } catch {
      await forgetMember();
      navigate('GenericError', {
        title: 'Ops! Algo deu errado',
        message: 'Não foi possível concluir sua entrada. Confira sua internet e tente novamente.',
        tryAgain: () => navigate('Login'),
      });
    }
    setIsEntering(false);
  }

  const enterByLink = useEffectEvent((config: AuthConfig, proof: SignInProof) => void enter(config, proof));
  useEffect(() => platform().signInPages?.onReturn?.((config, proof) => enterByLink(config, proof)), []);

  return {
    logout,
    /** The tokens are on their way. */
    isEntering,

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
        if (redirect.isUnanswered) return tellNoConnection();
        if (redirect.RedirectError === RedirectErrorTypes.IncompleteMember) {
          return navigation.navigate('IncompleteMemberError');
        }
        if (redirect.RedirectError === RedirectErrorTypes.Fraud || !redirect.urlRedirect) {
          return navigation.navigate('FraudError');
        }
        const config = toAuthConfig(redirect, clientId || CLIENT_ID, member, dna);
        const proof = await platform().signInPages?.open(config);
        if (proof) await enter(config, proof);
      } catch {
        await stayVisitor();
      }
    },
  };
}

/** Signing in to the programme's own app, and out */
export const [SecAuthProvider, useSecAuth] = createProvider(useSecAuthValue);
