import { createHmac } from 'node:crypto';

// Tokens say themselves whose they are and until when, so they outlive a restart of the server.
const SECRET = 'local-back-end';

export type TokenKind =
  | 'session'
  | 'benefit'
  | 'renewal'
  | 'loyalty'
  | 'loyalty-renewal'
  | 'commerce'
  | 'gateway'
  | 'confirmation'
  | 'b2c'
  | 'chat';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', SECRET).update(text).digest('base64url');

export function issueToken(kind: TokenKind, subject: string, lifetime: number, more: object = {}): string {
  const now = Date.now();
  const claims = { kind, sub: subject, iat: Math.floor(now / 1000), exp: (now + lifetime) / 1000, ...more };
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${sign(text)}`;
}

/** Whose token it is, or nothing when it has expired or is no such token. */
export function tokenSubject(kind: TokenKind, token: string): string | undefined {
  const [header, claims = '', signature] = token.split('.');
  if (sign(`${header}.${claims}`) !== signature) return undefined;
  const { kind: itsKind, sub, exp } = JSON.parse(Buffer.from(claims, 'base64url').toString());
  return itsKind === kind && exp * 1000 > Date.now() ? sub : undefined;
}
