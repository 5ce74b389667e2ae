export const zipCodeMask = { mask: '99999-999' };
export const checkZipCode = (text: string) => !/^\d{5}-\d{3}$/.test(text) && 'Digite os 8 números do CEP';
export const unknownZipCode = 'CEP não encontrado';
