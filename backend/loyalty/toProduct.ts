import { chance } from '../data/chance.ts';
import { partnerCode } from '../data/loyalty/partners.ts';
import { pointsFor, type Reward, type RewardSku } from '../data/loyalty/rewards.ts';

const SELLER = 'zolt_seller';
const DAY = 86_400_000;

export const rewardPicture = ({ id, marks }: Reward) =>
  marks.has('sem foto') ? null : `/loyalty/pictures/rewards/${id}.svg`;

export const partnerPicture = (name: string, origin: string) =>
  `${origin}/pictures/brands/${encodeURIComponent(name)}.svg`;

export const partnerIcon = (name: string, origin: string) =>
  `${origin}/pictures/brand-icons/${encodeURIComponent(name)}.svg`;

/** The number that stands for an option's value in the catalogue */
const valueId = (option: string, value: string) => 100_000 + Math.floor(chance(option, value) * 900_000);

const keyOf = (option: string) => `zolt_${option.toLowerCase().replace(/\W+/g, '_')}`;

const stamp = ({ marks, skus }: Reward) => {
  const isOnOffer = skus.some(({ salePrice }) => salePrice);
  if (!isOnOffer && !marks.has('selo')) return {};
  return {
    zolt_initialDatePromotional: new Date(Date.now() - 10 * DAY).toISOString(),
    zolt_effectiveDatePromotional: new Date(Date.now() + 20 * DAY).toISOString(),
    zolt_promotionalStampText: marks.has('selo') ? 'Queridinho' : 'Oferta',
    zolt_hexadecimalBackgroundColorPromotionalStamp: marks.has('selo') ? '#5b2a86' : '#c8102e',
    zolt_hexadecimalTextColorPromotionalStamp: '#ffffff',
  };
};

function cheapestOf({ skus }: Reward): RewardSku | undefined {
  const priced = skus.filter(sku => pointsFor(sku) !== undefined);
  return priced.reduce<RewardSku | undefined>(
    (best, sku) => (!best || (pointsFor(sku) ?? 0) < (pointsFor(best) ?? 0) ? sku : best),
    undefined,
  );
}

/** What it costs at least, and what that would be without an offer */
const prices = (reward: Reward) => {
  const cheapest = cheapestOf(reward);
  return {
    minActivePrice: (cheapest && pointsFor(cheapest)) ?? null,
    maxActivePrice: cheapest?.listPrice ?? null,
  };
};

/** As a search finds it */
export const toFoundProduct = (reward: Reward) => ({
  repositoryId: reward.id,
  displayName: reward.name,
  brand: reward.brand,
  category: reward.category.name,
  availabilityStatus: reward.skus.some(({ isAvailable }) => isAvailable),
  primaryMediumImageURL: rewardPicture(reward),
  ...prices(reward),
  ...stamp(reward),
  ...(!reward.marks.has('sem sku') && {
    childSkus: reward.skus.map(({ id, listPrice, salePrice }) => ({
      repositoryId: id,
      displayName: reward.name,
      listPrice: listPrice ?? null,
      salePrice: salePrice ?? null,
    })),
  }),
});

/** As editors recommend it */
export const toRecommendation = (reward: Reward, origin: string) => ({
  id: reward.id,
  displayName: reward.name,
  brand: reward.brand,
  thumbImageURLs: origin + rewardPicture(reward),
  ...prices(reward),
  ...stamp(reward),
});

/** An exchange can be taken back, but for gifts to others and for nights away, which have rules of their own. */
const cancellationOf = (reward: Reward) => ({
  isCancellable: reward.category.name !== 'Solidariedade',
  cancellationRules:
    reward.brand === 'Hostra' ? { hospedagem: 'Até 7 dias antes da chegada', taxa: 'Sem taxa até lá' } : null,
});

export const toSku = (reward: Reward, sku: RewardSku, origin: string) => ({
  repositoryId: sku.id,
  displayName: reward.name,
  seller: sku.partner,
  zolt_seller: sku.partner,
  partnerCode: partnerCode(sku.partner),
  partnerImgUrl: partnerPicture(sku.partner, origin),
  available: sku.isAvailable,
  listPrices: { zoltPriceGroup: sku.listPrice ?? null, zoltPriceGroupReais: (sku.listPrice ?? 0) / 100 },
  salePrices: { zoltPriceGroup: sku.salePrice ?? null, zoltPriceGroupReais: (sku.salePrice ?? 0) / 100 },
  dynamicPropertyMapLong: Object.fromEntries([
    [SELLER, valueId(SELLER, sku.partner)],
    ...reward.options.map(({ name }, index) => [keyOf(name), valueId(name, sku.values[index] ?? '')]),
  ]),
  ...cancellationOf(reward),
});

const toOption = (optionId: string, optionName: string, key: string, values: string[]) => ({
  optionId,
  optionName,
  mapKeyPropertyAttribute: key,
  optionValueMap: Object.fromEntries(values.map(value => [value, valueId(optionId, value)])),
});

const describe = ({ name, brand, marks }: Reward) =>
  [
    `<p><strong>${name.replace('&', '&amp;')}</strong>, de ${brand}, escolhido para quem junta zolt.</p>`,
    `<ul><li>${marks.has('loja') ? 'Retire em uma loja perto de você' : 'Receba o código na hora'}</li>`,
    '<li>Válido por 90 dias a partir da troca</li></ul>',
  ].join('');

/** As its own page shows it */
export function toProduct(reward: Reward, origin: string) {
  const { category, marks, options } = reward;
  const partners = [...new Set(reward.skus.map(({ partner }) => partner))];
  const path = [category.parent, category].flatMap(known => (known ? [known.id] : []));
  const isThing = !['Vales-presente', 'Solidariedade'].includes((category.parent ?? category).name);
  const picture = rewardPicture(reward);
  return {
    id: reward.id,
    repositoryId: reward.id,
    displayName: reward.name,
    brand: reward.brand,
    description: `${reward.name} de ${reward.brand}`,
    longDescription: describe(reward),
    technicalSpecification: isThing ? 'Garantia de 90 dias' : null,
    ...(isThing && { height: 20, width: 15, length: 10, weight: 0.6 }),
    primarySmallImageURL: picture,
    primaryMediumImageURL: picture,
    primaryFullImageURL: picture,
    fullImageURLs: picture ? [picture, `${picture}?view=2`] : [],
    parentCategory: { repositoryId: String(category.id), displayName: category.name },
    parentCategoryIdPath: path.join('>'),
    type: marks.has('sozinho') ? 'notCartProductType' : null,
    showLocations: marks.has('loja'),
    showExtraInfoForRedemption: marks.has('celular'),
    ...stamp(reward),
    productVariantOptions: [
      toOption(SELLER, 'Navegue por parceiros', SELLER, partners),
      ...options.map(({ name, values }) => toOption(name, name, keyOf(name), values)),
    ],
    variantValuesOrder: Object.fromEntries([
      [SELLER, partners],
      ...options.map(({ name, values }) => [name, values]),
    ]),
    childSKUs: reward.skus.map(sku => toSku(reward, sku, origin)),
  };
}
