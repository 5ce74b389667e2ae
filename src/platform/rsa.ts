import { getRandomValues } from 'expo-crypto';

const SEQUENCE = 0x30;
const INTEGER = 0x02;
const BIT_STRING = 0x03;

/** Reads a public key as it is written between "BEGIN PUBLIC KEY" and its end. */
function readPublicKey(pem: string): { n: bigint; e: bigint } {
  const bytes = Uint8Array.from(atob(pem.replace(/-----[^-]+-----|\s/g, '')), letter => letter.charCodeAt(0));
  let at = 0;
  /** Goes into what comes next, and tells how long it is. */
  function enter(kind: number): number {
    if (bytes[at] !== kind) throw new Error('This is no public RSA key');
    const first = bytes[at + 1] ?? 0;
    at += 2;
    if (first < 0x80) return first;
    const length = bytes.subarray(at, at + first - 0x80);
    at += length.length;
    return length.reduce((sum, byte) => sum * 256 + byte, 0);
  }
  function readNumber(): bigint {
    const length = enter(INTEGER);
    at += length;
    return bytes.subarray(at - length, at).reduce((sum, byte) => sum * 256n + BigInt(byte), 0n);
  }
  enter(SEQUENCE);
  const algorithm = enter(SEQUENCE);
  at += algorithm;
  enter(BIT_STRING);
  // It begins with how many bits are missing in its last byte.
  at += 1;
  enter(SEQUENCE);
  return { n: readNumber(), e: readNumber() };
}

/** What only the owner of the key can read, as Base64 (PKCS #1 v1.5). */
export async function encryptFor(publicKey: string, text: string): Promise<string> {
  // Phones' script engine has no random numbers to build on; the library asks for them here.
  globalThis.crypto ??= { getRandomValues } as Crypto;
  const { PKCS1_KEM } = await import('micro-rsa-dsa-dh/rsa.js');
  const bytes = PKCS1_KEM.encrypt(readPublicKey(publicKey), new TextEncoder().encode(text));
  return btoa(String.fromCharCode(...bytes));
}
