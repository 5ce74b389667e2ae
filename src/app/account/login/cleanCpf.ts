export const cleanCpf = (text: string): string => text.replace(/[.-]/g, '');
