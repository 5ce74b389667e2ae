import type { CategoryDiscounts } from './contracts';

/** "60528 1000 4417" or "6052 8100 2003 1152" */
export function formatCardNumber(cardNumber: number): string {
  const text = String(cardNumber);
  const first = text.length === 13 ? text.slice(0, 5) : '';
  const groups = text.slice(first.length).match(/.{1,4}/g) ?? [];
  return [first, ...groups].filter(Boolean).join(' ');
}

type Category = keyof CategoryDiscounts;

const groups: [kind: 'generic' | 'branded' | 'others', categories: Category[]][] = [
  ['generic', ['TG', 'NG']],
  ['branded', ['TM', 'NT']],
  ['others', ['DI']],
];

/** On which kinds of products a card saves anything. */
export const groupDiscounts = (discounts: CategoryDiscounts) =>
  groups.flatMap(([kind, categories]) => {
    const given = categories.filter(category => discounts[category] > 0);
    return given.length > 0 ? [{ kind, categories: given }] : [];
  });
