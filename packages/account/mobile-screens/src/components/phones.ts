import { applyMask } from '@zq-bc/design-system';

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const maskPhone = (text: string) =>
  applyMask(digitsOf(text), digitsOf(text).length > 10 ? '(99) 99999-9999' : '(99) 9999-9999');

export const isPhone = (text: string) => /^\d{10,11}$/.test(digitsOf(text));
