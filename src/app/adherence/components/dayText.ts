/** "10/03/2025" from "2025-03-10" */
export const dayText = (day: string): string => day.split('-').reverse().join('/');
