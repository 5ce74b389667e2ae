import { applyMask } from '@zq-bc/design-system';

export const maskZipCode = (text: string) => applyMask(text.replace(/\D/g, ''), '99999-999');
export const isZipCode = (text: string) => /^\d{5}-\d{3}$/.test(text);
export const unknownZipCode = 'CEP não encontrado';
