const slots: Record<string, RegExp> = { 9: /\d/, A: /\p{L}/u, '*': /./su };

/**
 * Puts typed text into a pattern, in which "9" takes a digit, "A" a letter and "*" any character; the pattern's
 * other characters appear when the typing reaches them. What a slot doesn't take is left out.
 */
export function applyMask(text: string, pattern: string): string {
  let shown = '';
  let literals = '';
  let next = 0;
  for (const sign of pattern) {
    const slot = slots[sign];
    if (!slot) {
      literals += sign;
      if (text[next] === sign) next += 1;
      continue;
    }
    while (next < text.length && !slot.test(text[next] as string)) next += 1;
    if (next === text.length) break;
    shown += literals + text[next];
    literals = '';
    next += 1;
  }
  return shown;
}

/** Text without the characters that the pattern itself writes. */
export const removeMask = (text: string, pattern: string) =>
  [...text].filter(character => character in slots || !pattern.includes(character)).join('');

/** Where the cursor belongs after masking: behind as many typed characters as it stood before. */
export function cursorInMask(text: string, cursor: number, shown: string, pattern: string): number {
  const typed = removeMask(text.slice(0, cursor), pattern).length;
  let position = 0;
  for (let count = 0; count < typed && position < shown.length; position += 1) {
    if (removeMask(shown[position] as string, pattern)) count += 1;
  }
  return position;
}
