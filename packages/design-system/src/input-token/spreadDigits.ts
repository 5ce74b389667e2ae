/**
 * The digits after field `place`, which held one digit or none, came to hold `text`. A typed digit replaces the
 * old one; several at once, pasted or filled in by the phone, spread over the fields that follow.
 */
export function spreadDigits(digits: readonly string[], place: number, text: string): string[] {
  const old = digits[place] ?? '';
  const typed = text.replace(/\D/g, '');
  const incoming = old && typed.length === 2 ? typed.replace(old, '') : typed;
  const start = incoming.length >= digits.length ? 0 : place;
  const next = [...digits];
  next[place] = '';
  for (const [offset, digit] of [...incoming].entries()) {
    if (start + offset < next.length) next[start + offset] = digit;
  }
  return next;
}
