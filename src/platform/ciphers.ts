// The package's own entry brings every cipher that it has into the bundle.
export { AES } from '../../node_modules/crypto-es/dist/aes.cjs';
export { Utf8, WordArray } from '../../node_modules/crypto-es/dist/core.cjs';
export { Base64 } from '../../node_modules/crypto-es/dist/enc-base64.cjs';
export { SHA256 } from '../../node_modules/crypto-es/dist/sha256.cjs';
