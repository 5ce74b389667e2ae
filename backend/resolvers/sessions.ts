/*
 * Opens and renews customer sessions. Password login, login by an outside token and renewal differ
 * in how they find the customer, but all end in `openSession`, which issues the same set of
 * tokens. No session is stored here: what a renewal needs is in the token itself.
 */
import type { Customer } from '../data/customers.ts';
import { digitsOf } from '../data/places.ts';
import { businessError, serviceError, sessionExpired } from '../errors.ts';
import type {
  MutationAuthArgs,
  MutationLoginArgs,
  MutationRefreshTokenArgs,
  QueryCheckIfUserIsInB2CArgs,
  Session,
} from '../schema.generated.ts';
import { issueToken, tokenSubject } from '../tokens.ts';
import type { Context } from './Context.ts';

/**
 * Thirty days in milliseconds, the life of the renewal and loyalty tokens.
 */
const MONTH = 30 * 86_400_000;

/**
 * The three tokens carry the same customer id but differ in kind, and `renew` asks for the
 * "renewal" kind. The life of the session token comes from the settings and is also told to the
 * app.
 */
function openSession({ user }: Customer, { state }: Context): Session {
  const { sessionTime } = state.settings;
  const id = String(user.id);
  return {
    user,
    token: issueToken('session', id, sessionTime),
    retoken: issueToken('renewal', id, MONTH),
    zoltToken: issueToken('loyalty', id, MONTH),
    expirationTime: sessionTime,
  };
}

/** By CPF, with or without its mask, or by e-mail */
export function findCustomer(username: string, { state }: Context): Customer | undefined {
  const digits = digitsOf(username);
  const email = username.trim().toLowerCase();
  // The check for digits matters: an e-mail without any yields an empty string, which must not be
  // compared with a CPF.
  return state.customers.find(({ user }) => user.email === email || (digits && user.cpf === digits));
}

function login({ username, password }: MutationLoginArgs, context: Context): Session {
  const customer = findCustomer(username, context);
  // An unknown username and a wrong password give the same answer.
  if (customer?.password !== password) throw serviceError('CPF, e-mail ou senha inválidos.', { status: 401 });
  // Comes after the password, so that only someone who knows it learns that the account awaits
  // confirmation.
  if (!customer.isConfirmed) throw businessError('Confirme sua conta para entrar.', { status: 403 });
  return openSession(customer, context);
}

function auth({ data: { oauth } }: MutationAuthArgs, context: Context): Session {
  const cpf = tokenSubject('b2c', oauth.accessToken);
  const customer = cpf && oauth.code ? findCustomer(cpf, context) : undefined;
  if (!customer) throw serviceError('Não foi possível entrar. Tente novamente.', { status: 401 });
  return openSession(customer, context);
}

/** An older renewal token stays good until its own time is up. */
function renew({ retoken }: MutationRefreshTokenArgs, context: Context): Session {
  const id = Number(tokenSubject('renewal', retoken));
  const customer = context.state.customers.find(({ user }) => user.id === id);
  if (!customer) throw sessionExpired();
  return openSession(customer, context);
}

export const sessionQueries = {
  checkIfUserIsInB2C: ({ username }: QueryCheckIfUserIsInB2CArgs, context: Context) =>
    findCustomer(username, context)?.isInB2C ?? false,
};

export const sessionMutations = {
  login,
  auth,
  relogin: renew,
  refreshToken: renew,
  // The app gets its confirmation, but nothing about the device is kept.
  associateDevice: () => ({ success: true }),
  disassociateUserDevice: () => ({ success: true }),
};
