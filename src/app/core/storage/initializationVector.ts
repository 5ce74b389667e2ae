import type { Token } from '../container';

export const ENCRYPTION_INITIALIZATION_VECTOR: Token<string> = 'encryption_initialization_vector';
