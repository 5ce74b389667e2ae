import { useState } from 'react';
import type { PartnerGroup } from '../../../providers/groupByPartner';
import {
  beginSelection,
  getCheapestSku,
  getSkuSelected,
  getVariantOptions,
  type Selection,
  setVariantValuesText,
} from './skuChoice';

interface Choice {
  partnerId?: number;
  selection: Selection;
  changedKey?: string;
}

const begin = (partner?: PartnerGroup, wanted?: Selection): Choice => ({
  partnerId: partner?.partnerId,
  selection: beginSelection(partner, wanted),
});

/** What the member chooses of a reward: who gives it, and in which colour, size and the like. */
export function useSkuChoice(partners: readonly PartnerGroup[]) {
  const [choice, setChoice] = useState(() => begin(getCheapestSku(partners)));
  const { selection, changedKey } = choice;
  const partner = partners.find(({ partnerId }) => partnerId === choice.partnerId);
  const variantOptions =
    partner && changedKey !== undefined
      ? getVariantOptions(partner, selection, changedKey)
      : (partner?.variantOptions ?? []);

  return {
    partner,
    selection,
    variantOptions,
    sku: getSkuSelected(partner, selection),
    variantText: setVariantValuesText(selection, variantOptions),

    changePartner: (next: PartnerGroup) => setChoice(begin(next, selection)),

    /** Takes "key:id", or an empty text for none. */
    changeVariantDropdown(value: string, key: string) {
      const [valueKey = '', id = ''] = value.split(':');
      const { [key]: _, ...others } = selection;
      setChoice({
        ...choice,
        changedKey: value ? valueKey : key,
        selection: value ? { ...selection, [valueKey]: id } : others,
      });
    },
  };
}
