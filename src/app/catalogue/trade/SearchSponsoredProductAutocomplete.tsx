import { memo, useState } from 'react';
import { type AdCallbacks, NativeAd } from '~/app/components/native-ad';
import { SponsoredProductSuggestion } from './SponsoredProductSuggestion';
import { generateNewCorrelator } from './tradeSlots';
import type { SponsoredProductAd } from './useAdvertisedProduct';
import { useSettledTerm } from './useSettledTerm';

interface SearchSponsoredProductAutocompleteProps extends AdCallbacks<SponsoredProductAd> {
  term: string;
  /** Path of the ad unit. */
  slot: string;
  /** Id of the ad's template. */
  type?: string | null;
  /** Position among the sponsored rows. */
  index: number;
}

/** An advertised product among the search suggestions. */
export const SearchSponsoredProductAutocomplete = memo(function SearchSponsoredProductAutocomplete({
  term,
  slot,
  type,
  index,
  onAdFailedToLoad,
  ...callbacks
}: SearchSponsoredProductAutocompleteProps) {
  const isSettled = useSettledTerm(term);
  const [correlator] = useState(generateNewCorrelator);
  if (!isSettled || !term) return null;
  return (
    <NativeAd<SponsoredProductAd>
      {...callbacks}
      slot={slot}
      templateId={type ?? ''}
      targeting={{ calmiquor_native: term }}
      correlator={correlator}
      onAdFailedToLoad={onAdFailedToLoad}
    >
      {ad => <SponsoredProductSuggestion ad={ad} term={term} index={index} />}
    </NativeAd>
  );
});
