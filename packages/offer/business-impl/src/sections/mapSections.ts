import { type LMPM, type Offer, type OfferSection, type Percentage, toLastDay } from '../../contracts';
import type { Endpoints } from '../../endpoints.generated';
import { OfferSectionIdType, OfferType } from '../../OfferFilters';
import { formatLabel, formatSubtitle, formatTitle } from './sectionTexts';

type Answer = Endpoints['OfferSectionRepository.findSections']['data'];
type Section = NonNullable<Answer['zivoSections']>[number];
type Entry = NonNullable<Section['zivoList']>[number];

const toPercentage = (value = 0, label = `${value}%`): Percentage => ({ value, label });

const byPercentage: string[] = [OfferType.LMPM_GRM_PORCENTAGEM, OfferType.LMPM_ITEM_PORCENTAGEM];
const byPrice: string[] = [OfferType.LMPM_GRM_VALOR, OfferType.LMPM_ITEM_VALOR];

function getLMPMByZivo({ lmpm, type }: Pick<Entry, 'lmpm' | 'type'>): LMPM | null {
  const isPercentage = byPercentage.includes(type);
  if (!lmpm || !(isPercentage || byPrice.includes(type))) return null;
  const { qty, price, savingPercentage } = lmpm;
  const saving = toPercentage(savingPercentage?.value, savingPercentage?.label);
  const cost = { value: price?.value ?? 0, label: price?.label ?? 'R$ 0,00' };
  const terms = isPercentage ? `ganhe ${saving.value}% de desconto` : `pague ${cost.label}`;
  return {
    label: `Leve ${qty} e ${terms} em cada.`,
    price: cost,
    amount: qty,
    savingPercentage: saving,
  };
}

function textsOf({ productName, description, brands, qtyProducts, sectionId, images }: Entry) {
  if (productName) return { title: productName, subtitle: '' };
  const isOneBrand =
    sectionId !== null &&
    sectionId !== OfferSectionIdType.SUGGESTIONS_FOR_YOU &&
    images &&
    images.length <= 1;
  const names = isOneBrand ? brands?.[0] : brands?.join(', ');
  return {
    title: [description, names].filter(Boolean).join(' '),
    subtitle: qtyProducts ? `${qtyProducts} produtos` : '',
  };
}

/** An entry without a code or a discount is no offer. */
function toOffers(entry: Entry, sectionName: string): Offer[] {
  const { type, sectionId, code, savingPercentage, images, qtyProducts, endDate, isActivated } = entry;
  if (!code || !savingPercentage?.value) return [];
  return [
    {
      type,
      sectionName,
      sectionId,
      code,
      ...textsOf(entry),
      savingPercentage: toPercentage(savingPercentage.value, savingPercentage.label),
      lmpm: getLMPMByZivo(entry),
      images: [...new Set(images)],
      productAmount: qtyProducts ?? 0,
      endDate: toLastDay(endDate),
      isActivated: isActivated === true,
    },
  ];
}

export const mapSections = ({ zivoSections }: Answer): OfferSection[] =>
  (zivoSections ?? []).map(({ title: given, type, agreement, zivoList }) => {
    const title = formatTitle(given);
    const agreements = agreement ?? false;
    return {
      title,
      label: formatLabel(title),
      subtitle: formatSubtitle(given, agreements, 2),
      type,
      agreements,
      offers: (zivoList ?? []).flatMap(entry => toOffers(entry, title)),
    };
  });
