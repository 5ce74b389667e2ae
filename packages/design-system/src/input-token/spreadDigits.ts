/** What was typed or pasted in front of the digit that the field held, or behind it. */
const besideOld = (text: string, old: string) => (text.startsWith(old) ? text.slice(1) : text.slice(0, -1));

/**
 * The digits after field `place`, which held one digit or none, came to hold `text`. A typed digit replaces the
 * old one; several at once, pasted or filled in by the phone, spread over the fields that follow, and a whole code
 * takes the place of the one before.
 */
export function spreadDigits(digits: readonly string[], place: number, text: string): string[] {
  const old = digits[place] ?? '';
  const typed = text.replace(/\D/g, '');
  const holdsOld = old !== '' && (typed.length === 2 || typed.length === digits.length + 1);
  const incoming = holdsOld ? besideOld(typed, old) : typed;
  const start = incoming.length >= digits.length ? 0 : place;
  const next = [...digits];
  next[place] = '';
  for (const [offset, digit] of [...incoming].entries()) {
    if (start + offset < next.length) next[start + offset] = digit;
  }
  return next;
}
