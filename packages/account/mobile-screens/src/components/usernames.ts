import { masks } from '@zq-bc/design-system';

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const maskCpf = (text: string) => masks.maskText(masks.cpf, digitsOf(text));

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@.]{2,}$/.test(text.trim());
