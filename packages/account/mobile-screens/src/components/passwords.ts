export const SHORTEST_PASSWORD = 6;
export const LONGEST_PASSWORD = 14;
export const shortPassword = `Use pelo menos ${SHORTEST_PASSWORD} caracteres`;
export const longPassword = `Use no máximo ${LONGEST_PASSWORD} caracteres`;
