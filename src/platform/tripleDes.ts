// Apart from the other ciphers, which the first screen needs.
export { TripleDES } from '../../node_modules/crypto-es/dist/tripledes.cjs';
