import { createHash, randomUUID } from 'node:crypto';
import type { Customer } from '../data/customers.ts';
import type { Route } from '../http/Route.ts';
import { json } from '../loyalty/services.ts';
import type { State } from '../state.ts';
import { issueToken, tokenSubject } from '../tokens.ts';
import { escapeHtml, htmlPage } from './htmlPage.ts';

const MONTH = 30 * 86_400_000;

const form = (cpf: string, isNew: boolean) => `
  <h1>${isNew ? 'Crie sua senha na Zolt' : 'Entre na Zolt'}</h1>
  <form>
    <label for="cpf">CPF</label>
    <input id="cpf" autocomplete="username" inputmode="numeric" value="${escapeHtml(cpf)}" required>
    ${isNew ? '<label for="code">Código enviado por SMS</label><input id="code" inputmode="numeric" required>' : ''}
    <label for="password">Senha</label>
    <input id="password" type="password" autocomplete="${isNew ? 'new' : 'current'}-password" required>
    <p id="error" role="alert"></p>
    <button class="main">Entrar</button>
  </form>
  <p><button class="link" id="cancel">Cancelar</button></p>`;

const script = `
  const byId = id => document.getElementById(id);
  const asked = new URLSearchParams(location.search);
  const goBack = result => {
    const address = asked.get('redirect_uri');
    const parameters = new URLSearchParams({ ...result, state: asked.get('state') ?? '' });
    location.href = address + (address.includes('?') ? '&' : '?') + parameters;
  };
  byId('cancel').onclick = () => goBack({ error: 'access_denied' });
  document.forms[0].onsubmit = async event => {
    event.preventDefault();
    const body = JSON.stringify({
      cpf: byId('cpf').value, password: byId('password').value, challenge: asked.get('code_challenge'),
      code: byId('code')?.value,
    });
    const answer = await fetch('/identity/sign-in', { method: 'POST', body });
    if (answer.ok) return goBack(await answer.json());
    byId('error').textContent = 'Dados inválidos. Confira e tente novamente.';
  };`;

function toTokens(state: State, { user }: Customer) {
  const id = String(user.id);
  const { sessionTime } = state.settings;
  const claims = { uid: user.cpf, preferred_username: user.cpf };
  return {
    access_token: issueToken('loyalty', id, sessionTime, claims),
    refresh_token: issueToken('loyalty-renewal', id, MONTH, { jti: randomUUID() }),
    id_token: issueToken('loyalty', id, sessionTime, { ...claims, name: user.name }),
    token_type: 'Bearer',
    expires_in: sessionTime / 1000,
  };
}

/** Whom the form's code or token stands for. A code is good once, for whoever began the sign-in. */
function findCustomerId(state: State, fields: URLSearchParams): number | undefined {
  if (fields.get('grant_type') === 'refresh_token') {
    const token = fields.get('refresh_token') ?? '';
    return state.revokedTokens.has(token) ? undefined : Number(tokenSubject('loyalty-renewal', token));
  }
  const code = fields.get('code') ?? '';
  const signIn = state.loyaltySignIns.get(code);
  state.loyaltySignIns.delete(code);
  const verifier = fields.get('code_verifier') ?? '';
  const isSame = signIn?.challenge === createHash('sha256').update(verifier).digest('base64url');
  return isSame ? signIn?.customerId : undefined;
}

/** Where members sign in to the programme's own app, with the password that they have in the shop */
export const loyaltyIdentityRoutes: Route[] = [
  {
    method: 'GET',
    path: '/identity/authorize',
    answer({ url: { searchParams } }) {
      const isNew = searchParams.get('flow') === 'signup';
      return htmlPage('Entrar na Zolt', form(searchParams.get('memberNumber') ?? '', isNew), script);
    },
  },
  {
    method: 'POST',
    path: '/identity/sign-in',
    async answer({ state, request }) {
      const entry: { cpf: string; password: string; challenge: string; code?: string } = await request.json();
      const cpf = entry.cpf.replace(/\D/g, '');
      const customer = state.customers.find(({ user }) => user.cpf === cpf);
      // The first password comes with the code that shows whose phone it is.
      if (customer && !customer.password && entry.code === '123456') customer.password = entry.password;
      if (!customer?.password || customer.password !== entry.password) return json({}, 401);
      const code = randomUUID();
      state.loyaltySignIns.set(code, { customerId: customer.user.id, challenge: entry.challenge });
      return { code };
    },
  },
  {
    method: 'POST',
    path: '/identity/zolt/connect/token',
    async answer({ state, request }) {
      const id = findCustomerId(state, new URLSearchParams(await request.text()));
      const customer = state.customers.find(({ user }) => user.id === id);
      return customer ? toTokens(state, customer) : json({ error: 'invalid_grant' }, 400);
    },
  },
  {
    method: 'POST',
    path: '/identity/zolt/connect/revoke',
    async answer({ state, request }) {
      state.revokedTokens.add(new URLSearchParams(await request.text()).get('token') ?? '');
      return {};
    },
  },
  {
    method: 'GET',
    path: '/identity/zolt/connect/end_session',
    answer: () => htmlPage('Até logo', '<h1>Você saiu da Zolt</h1>'),
  },
];
