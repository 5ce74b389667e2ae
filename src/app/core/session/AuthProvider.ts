import { ApolloClient } from '@apollo/client';
import { loadDocuments } from '~/app/data/graphql/documents';
import { flag } from '~/platform/readers';
import { Container } from '../container';
import { EnvironmentService, FirestoreService } from '../environment';
import { GraphQLDocsService, type MutationData, RequestCancelled } from '../graphql';
import { Navigation } from '../navigation';
import type { PageParams } from '../page';
import { StateContainer } from '../StateContainer';
import type { TokenData } from './types';
import { UserProvider } from './UserProvider';

type LoginPageName = 'PreLoginPage' | 'AzureAdB2cLoginPage' | 'LoginPage';

interface AuthState {
  /** Whether the identity provider's page takes the logins. Not set: not yet known. */
  enabledOauth?: boolean;
  /** Whether the page that asks for the CPF comes first. */
  enabledPreLogin?: boolean;
}

interface LoginOptions {
  fromPreLogin?: boolean;
  /** Whether the identity provider knows the customer. */
  whitelisted?: boolean;
  /** Route parameters for the login page. */
  props?: PageParams<LoginPageName>;
}

/** Decides how customers log in and how their session is renewed. A remote document changes it while the app runs. */
export class AuthProvider extends StateContainer<AuthState> {
  state: AuthState = {};
  private readonly client = Container.get(ApolloClient);
  private readonly documents = Container.get(FirestoreService);

  constructor() {
    super();
    this.init();
  }

  init(): void {
    const environment = Container.get(EnvironmentService).getString('ENVIRONMENT');
    this.documents.listen('oauth', environment, document => {
      this.setState({
        enabledOauth: document.get('enable_azure_ad_b2c', flag) ?? false,
        enabledPreLogin: document.get('enable_pre_login', flag) ?? false,
      });
    });
  }

  getLoginScreen(fromPreLogin?: boolean, whitelisted?: boolean): LoginPageName {
    const { enabledOauth, enabledPreLogin } = this.state;
    if (enabledPreLogin && !fromPreLogin) return 'PreLoginPage';
    const isKnown = !enabledPreLogin || whitelisted;
    return enabledOauth && isKnown ? 'AzureAdB2cLoginPage' : 'LoginPage';
  }

  /** Opens the login. The login pages open in no other way. */
  navigateToLogin({ fromPreLogin, whitelisted, props }: LoginOptions = {}): void {
    Navigation.navigate(this.getLoginScreen(fromPreLogin, whitelisted), {
      ...props,
      navigateFromProvider: true,
    });
  }

  isAuthEnabled(): boolean | undefined {
    return this.state.enabledOauth;
  }

  /** Exchanges the refresh token for new tokens. Whoever asks stores them. */
  async refreshToken(): Promise<TokenData> {
    const renewed = await (this.state.enabledOauth ? this.fetchRefreshToken() : this.fetchRelogin());
    if (!renewed) throw new RequestCancelled('The back end gives no new tokens');
    const { token, retoken, zoltToken, expirationTime } = renewed;
    return { token, retoken, zoltToken, expirationTime: expirationTime ?? 0 };
  }

  async fetchRefreshToken() {
    return (await this.renew<MutationData<'refresh-token'>>('refresh-token.mutation')).refreshToken;
  }

  async fetchRelogin() {
    return (await this.renew<MutationData<'relogin'>>('relogin.mutation')).relogin;
  }

  private async renew<Data>(document: string): Promise<Data> {
    const variables = { retoken: Container.get(UserProvider).getTokenData()?.retoken };
    await loadDocuments(document);
    const mutation = Container.get(GraphQLDocsService).getDocument(document);
    const { data } = await this.client.mutate({ mutation, variables, fetchPolicy: 'no-cache' });
    return data as Data;
  }
}
