/** A text that was typed or pasted, without the blanks around it and the double ones within. */
export const tidy = (text: string): string => text.trim().replace(/\s+/g, ' ');
