import type { CryptoService } from './CryptoService';

const tokenData = { token: 'abc', retoken: 'renovação', expirationTime: 3_600_000 };

/** The cipher of a start that finds these settings in the encrypted store. */
function cipherAtStart(remoteSettings: Record<string, string> = {}): CryptoService {
  let cipher: CryptoService | undefined;
  jest.isolateModules(() => {
    const { Container } = require('../container');
    const { SecureStorageService } = require('./SecureStorageService');
    Container.get(SecureStorageService).setObjectAsKeyValuePair(remoteSettings);
    const { CryptoService } = require('./CryptoService');
    const { ENCRYPTION_INITIALIZATION_VECTOR } = require('./initializationVector');
    Container.set(ENCRYPTION_INITIALIZATION_VECTOR, 'localvec');
    cipher = Container.get(CryptoService);
  });
  return cipher as CryptoService;
}

test.each([
  ['the build’s settings', {}],
  ['remote settings', { CRYPTO_KEY: 'another key', CRYPTO_SALT: 'salt' }],
  ['an empty salt', { CRYPTO_SALT: '' }],
])('what was ciphered with %s deciphers', (_, settings) => {
  const cipher = cipherAtStart(settings);
  const text = cipher.encryptTokenData(tokenData);
  expect(text).not.toContain('abc');
  expect(cipher.encryptTokenData(tokenData)).not.toBe(text);
  expect(cipher.decryptTokenData(text)).toEqual(tokenData);
});

test('a session ciphered at the first start survives a remote change of the key', () => {
  const text = cipherAtStart().encryptTokenData(tokenData);
  expect(cipherAtStart({ CRYPTO_KEY: 'new', CRYPTO_SALT: 'new' }).decryptTokenData(text)).toEqual(tokenData);
});

test('the format is the one of openssl enc', () => {
  const text =
    'U2FsdGVkX1+YRjcPXm7Z7YEx5FclND2hkxtI/2SsuUi6SPa8uAnJ72xiuswNwzjwcuWZN6IUmphuiUQ/oDucbS+pooden54ZyH8wQRx2DaYC3TDPW+g+xLc6mUBlcCRmZUQCiM0uApzOroesD9jTrQ==';
  expect(cipherAtStart().decryptTokenData(text)).toEqual(tokenData);
});

test('records in the clear and missing ones pass, foreign texts fail', () => {
  const cipher = cipherAtStart();
  expect(cipher.decryptTokenData(tokenData)).toBe(tokenData);
  expect(cipher.decryptTokenData(null)).toBeNull();
  const foreign = cipherAtStart({ CRYPTO_KEY: 'of another app' }).encryptTokenData(tokenData);
  expect(() => cipher.decryptTokenData(foreign)).toThrow();
});

test('a card code is ciphered as the back end expects, also with a short card id', () => {
  const cipher = cipherAtStart();
  expect(cipher.tripleDESEncryptor('123', 'card-token-of-the-gateway')).toBe('vo943QKS4lo=');
  expect(cipher.tripleDESEncryptor('123', '912')).toBe('F/Y81931Zyw=');
  expect(cipher.tripleDESEncryptor('123', undefined)).toBe('');
});
