import type { Route } from '../http/Route.ts';
import { findCustomer } from '../resolvers/sessions.ts';
import { issueToken } from '../tokens.ts';
import { escapeHtml, htmlPage } from './htmlPage.ts';

const QUARTER_HOUR = 900_000;

const form = (login: string) => `
  <h1>Entre na sua conta</h1>
  <form>
    <label for="login">CPF ou e-mail</label>
    <input id="login" autocomplete="username" value="${escapeHtml(login)}" required>
    <label for="password">Senha</label>
    <input id="password" type="password" autocomplete="current-password" required>
    <button class="main">Entrar</button>
  </form>
  <p><button class="link" id="forgot">Esqueci minha senha</button>
  <button class="link" id="create">Criar conta</button>
  <button class="link" id="cancel">Cancelar</button></p>`;

const script = `
  const byId = id => document.getElementById(id);
  const redirect = new URLSearchParams(location.search).get('redirect_uri');
  byId('cancel').onclick = () => { location.href = redirect + '#error=access_denied'; };
  byId('forgot').onclick = () => tell({ event: 'FORGOT_PASSWORD' });
  byId('create').onclick = () => tell({ event: 'CREATE_ACCOUNT' });
  document.forms[0].onsubmit = async event => {
    event.preventDefault();
    const body = JSON.stringify({ login: byId('login').value, password: byId('password').value });
    const answer = await (await fetch('/b2c/sign-in', { method: 'POST', body })).json();
    if (answer.error) return tell({ error: answer.error });
    location.href = redirect + '#access_token=' + answer.accessToken + '&code=' + answer.code;
  };`;

/** The identity service: its sign-in page, and the page that it goes to afterwards. */
export const b2cRoutes: Route[] = [
  {
    method: 'GET',
    path: '/b2c/',
    answer: ({ url }) => htmlPage('Entrar', form(url.searchParams.get('userLogin') ?? ''), script),
  },
  {
    method: 'POST',
    path: '/b2c/sign-in',
    async answer({ state, request, url }) {
      const { login, password }: { login: string; password: string } = await request.json();
      const customer = findCustomer(login, { state, origin: url.origin });
      if (customer?.password !== password) return { error: 'INVALID_USERNAME_PASSWORD' };
      if (!customer.isConfirmed) return { error: 'ACCOUNT_UNCONFIRMED' };
      return { accessToken: issueToken('b2c', customer.user.cpf, QUARTER_HOUR), code: `c${state.nextId()}` };
    },
  },
  {
    // A phone's web view sees where it is led to. A browser's frame has to be told.
    method: 'GET',
    path: '/b2c/redirect',
    answer: () =>
      htmlPage(
        'Entrando',
        '<p>Entrando…</p>',
        'if (!window.ReactNativeWebView) tell({ redirect: location.href });',
      ),
  },
];
