/** "60528 1000 4417" or "6052 8100 2003 1152" */
export function formatCardNumber(cardNumber: number): string {
  const text = String(cardNumber);
  const first = text.length === 13 ? text.slice(0, 5) : '';
  const groups = text.slice(first.length).match(/.{1,4}/g) ?? [];
  return [first, ...groups].filter(Boolean).join(' ');
}
