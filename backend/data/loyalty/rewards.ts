import { readFileSync } from 'node:fs';
import { chance } from '../chance.ts';

export interface RewardCategory {
  id: number;
  name: string;
  picture: string;
  parent?: RewardCategory;
}

export interface RewardSku {
  id: string;
  partner: string;
  /** Its value of each of the reward's options */
  values: string[];
  listPrice?: number;
  salePrice?: number;
  isAvailable: boolean;
}

export interface Reward {
  id: string;
  name: string;
  brand: string;
  category: RewardCategory;
  marks: ReadonlySet<string>;
  options: { name: string; values: string[] }[];
  skus: RewardSku[];
}

const heading = /^(=+) (\d+) (.*?)(?: \((\w+)\))?$/;
const rewardLine = /^(\d{4}) (.*?)(?: \(([a-z ,]+)\))? \| (.*)$/;
const isMoney = (option: string) => option === 'Valor' || option === 'Bônus Celular';
const amountOf = (value = '') => Number(/\d+/.exec(value)?.[0] ?? 1);

function combine(options: Reward['options']): string[][] {
  return options.reduce<string[][]>(
    (found, { values }) => found.flatMap(chosen => values.map(value => [...chosen, value])),
    [[]],
  );
}

function readSkus(code: string, offers: string, options: Reward['options'], isSoldOut: boolean): RewardSku[] {
  return offers.split(', ').flatMap((offer, place) => {
    const [, partner = '', list, sale] = /^(.*) (\d+|-)(?:>(\d+))?$/.exec(offer) ?? [];
    return combine(options).map((values, index) => {
      const money = options.findIndex(({ name }) => isMoney(name));
      const factor = money < 0 ? 1 : amountOf(values[money]) / amountOf(options[money]?.values[0]);
      const price = (text?: string) => (Number(text) ? Number(text) * factor : undefined);
      return {
        id: `sku${code}${place}${String(index).padStart(2, '0')}`,
        partner,
        values,
        listPrice: price(list),
        salePrice: price(sale),
        isAvailable: !isSoldOut && (index === 0 || money >= 0 || chance(code, place, index) > 0.12),
      };
    });
  });
}

/** Reads rewards.txt, which says itself how it is written. */
function readRewards() {
  const categories: RewardCategory[] = [];
  const rewards: Reward[] = [];
  let path: RewardCategory[] = [];

  for (const text of readFileSync('backend/data/loyalty/rewards.txt', 'utf8').split('\n')) {
    const [, signs, id, title = '', picture] = heading.exec(text) ?? [];
    if (signs) {
      const parent = path[signs.length - 2];
      const category = {
        id: Number(id),
        name: title,
        picture: picture ?? parent?.picture ?? '',
        ...(parent && { parent }),
      };
      path = [...path.slice(0, signs.length - 1), category];
      categories.push(category);
      continue;
    }
    const [, code, name = '', marks = '', rest = ''] = rewardLine.exec(text) ?? [];
    const category = path.at(-1);
    if (!code || !category) continue;
    const [brand = '', offers = '', choices = ''] = rest.split(' | ');
    const options = choices
      .split('; ')
      .filter(Boolean)
      .map(choice => {
        const [option = '', values = ''] = choice.split(': ');
        return { name: option, values: values.split(', ') };
      });
    const known = new Set(marks.split(', '));
    rewards.push({
      id: `zlt${code}`,
      name,
      brand,
      category,
      marks: known,
      options,
      skus: readSkus(code, offers, options, known.has('esgotado')),
    });
  }
  return { categories, rewards };
}

export const { categories: rewardCategories, rewards } = readRewards();

export const findReward = (id: string | undefined) => rewards.find(reward => reward.id === id);

export function findRewardSku(skuId: string | undefined) {
  const reward = rewards.find(({ skus }) => skus.some(({ id }) => id === skuId));
  const sku = reward?.skus.find(({ id }) => id === skuId);
  return reward && sku ? { reward, sku } : undefined;
}

/** What an exchange costs, or nothing for a reward without a price */
export const pointsFor = ({ salePrice, listPrice }: RewardSku) => salePrice ?? listPrice;
