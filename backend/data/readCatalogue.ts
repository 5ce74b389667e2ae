import { readFileSync } from 'node:fs';

export interface CategoryNode {
  id: number;
  label: string;
  children: CategoryNode[];
}

export interface Category extends CategoryNode {
  icon: string;
  color: string;
}

/** A line of the catalogue: one medicine or one kind of article. */
export interface Line {
  code: number;
  name: string;
  /** The category, and those that it lies in. */
  path: [Category, CategoryNode, CategoryNode];
  brands: string[];
  medicine?: { tarja: number; isCooled: boolean; programmeId?: number };
  variants: { name: string; cents: number }[];
}

const heading = /^(=+) (\d+) (.*?)(?: \((\w+), (\w+)\))?$/;
const articleLine = /^(\d{4}) ([^|:(]*?)(?: \((.*?)\))?(?:: (.*?))? \| (.*)$/;

/** Reads catalogue.txt, which says itself how it is written. */
export function readCatalogue(): { categories: Category[]; lines: Line[] } {
  const categories: Category[] = [];
  const lines: Line[] = [];
  let path: CategoryNode[] = [];

  for (const text of readFileSync('backend/data/catalogue.txt', 'utf8').split('\n')) {
    const [, signs, id, label = '', icon = '', color = ''] = heading.exec(text) ?? [];
    if (signs) {
      const node = { id: Number(id), label, children: [], ...(signs === '=' && { icon, color }) };
      path = [...path.slice(0, signs.length - 1), node];
      const siblings = path.at(-2)?.children ?? (categories as CategoryNode[]);
      siblings.push(node);
      continue;
    }
    const [, code, name = '', marks = '', brands, rest = ''] = articleLine.exec(text) ?? [];
    if (!code) continue;
    const parts = rest.split(' | ');
    const mark = (word: string) => Number(new RegExp(`${word} (\\d)`).exec(marks)?.[1]) || undefined;
    lines.push({
      code: Number(code),
      name,
      path: path as Line['path'],
      brands: brands?.split(', ') ?? parts.splice(0, 1),
      medicine: brands
        ? undefined
        : {
            tarja: mark('tarja') ?? 1,
            isCooled: marks.includes('refrigerado'),
            programmeId: mark('programa'),
          },
      variants: parts.map(part => {
        const end = part.lastIndexOf(' ');
        return { name: part.slice(0, end), cents: Math.round(Number(part.slice(end)) * 100) };
      }),
    });
  }
  return { categories, lines };
}
