/** The ways to buy a product: with a laboratory's discount, a benefit card, neither, again and again, or as a kit. */
export type IDynamicPriceOptionsContent = 'PBM' | 'BENVIRA' | 'NOBENEFITS' | 'SUBSCRIPTION' | 'LMPM';

export interface PriceOption {
  id: string;
  type: IDynamicPriceOptionsContent;
}

export const contentList: readonly IDynamicPriceOptionsContent[] = [
  'NOBENEFITS',
  'SUBSCRIPTION',
  'BENVIRA',
  'PBM',
  'LMPM',
];

export const notEmpty = <Entry>(entry: Entry): entry is NonNullable<Entry> => entry != null;

const priority: readonly IDynamicPriceOptionsContent[] = ['PBM', 'BENVIRA', 'NOBENEFITS', 'SUBSCRIPTION'];
const rankOf = (kind: IDynamicPriceOptionsContent) =>
  priority.includes(kind) ? priority.indexOf(kind) : priority.length;

/** The kinds in the order in which the page shows them, numbered from "1". */
export const dynamicPriceOptions = (kinds: readonly IDynamicPriceOptionsContent[]): PriceOption[] =>
  [...kinds]
    .sort((one, other) => rankOf(one) - rankOf(other))
    .map((type, index) => ({ id: String(index + 1), type }));
