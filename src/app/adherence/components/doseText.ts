/** "1,5" from 1.5 */
export const doseText = (dose: number | string): string => String(dose).replace('.', ',');
