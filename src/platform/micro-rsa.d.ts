// For checkouts that have yet to install the library.
declare module 'micro-rsa-dsa-dh/rsa.js' {
  export const PKCS1_KEM: {
    encrypt(publicKey: { n: bigint; e: bigint }, message: Uint8Array): Uint8Array;
  };
}
