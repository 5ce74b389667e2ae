import { LONGEST_PASSWORD, SHORTEST_PASSWORD } from '@zq-bc/ports';

export const shortPassword = `Use pelo menos ${SHORTEST_PASSWORD} caracteres`;
export const longPassword = `Use no máximo ${LONGEST_PASSWORD} caracteres`;
