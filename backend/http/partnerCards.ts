/*
 * Lends a public key under a new id, and later decrypts the card that comes back with that id. One
 * key pair serves all loans; the ids kept in the state are what limits each loan to one reading.
 */
import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { cardBrand } from '../resolvers/cards.ts';
import type { State } from '../state.ts';
import { isExpired } from './cardGateway.ts';
import type { Route } from './Route.ts';

const makeKeys = () =>
  generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
/**
 * Made at the first loan and then kept, so that cards encrypted under earlier loans can still be
 * read.
 */
let keys: ReturnType<typeof makeKeys> | undefined;

/** Lends the key with which the app encrypts the card that pays partners' products. */
export const partnerCardRoutes: Route[] = [
  {
    method: 'GET',
    path: '/partner-cards/transactions/card_hash_key',
    answer({ state, url }) {
      if (!url.searchParams.get('encryption_key')) return new Response(null, { status: 401 });
      keys ??= makeKeys();
      const id = state.nextId();
      state.cardKeys.add(String(id));
      return { id, public_key: keys.publicKey };
    },
  },
];

/** Reads such a card, once. */
export function readCardHash(hash: string, { cardKeys }: State) {
  // The id and the encrypted text are joined by an underscore, a character that standard base64
  // doesn't use.
  const [id = '', text = ''] = hash.split('_');
  // delete is also the check: it returns false for an id that was never lent or is already used. A
  // card refused further down has used up its id too.
  if (!keys || !cardKeys.delete(id)) return undefined;
  const key = { key: keys.privateKey, padding: constants.RSA_PKCS1_PADDING };
  // The decrypted text is form-encoded, with names such as card_number.
  const card = new URLSearchParams(privateDecrypt(key, Buffer.from(text, 'base64')).toString());
  const read = (name: string) => card.get(`card_${name}`) ?? '';
  const number = read('number');
  // "0729" becomes month "07" and year "29". Any other length leaves both empty, and isExpired
  // refuses month 0.
  const [, exp_month = '', exp_year = ''] = /^(..)(..)$/.exec(read('expiration_date')) ?? [];
  const isWhole = number.length >= 13 && read('holder_name') && /^\d{3,4}$/.test(read('cvv'));
  if (!isWhole || isExpired({ exp_month, exp_year })) return undefined;
  return { type: cardBrand(number) ?? 'VI', lastNumbers: number.slice(-4) };
}
