import { memo } from 'react';
import { type AdCallbacks, NativeAd } from '~/app/components/native-ad';
import { useElapsed } from '../useElapsed';
import { TERM_PAUSE } from './SearchSponsoredProduct';
import {
  SponsoredProductSuggestion,
  type SponsoredProductSuggestionProps,
} from './SponsoredProductSuggestion';
import { type SponsoredProductAd, sponsoredProductAd } from './useAdvertisedProduct';

interface SearchSponsoredProductAutocompleteProps extends AdCallbacks<SponsoredProductAd> {
  term: string;
  /** Path of the ad unit. */
  slot: string;
  /** Id of the ad's template. */
  type?: string | null;
  /** Position among the sponsored rows. */
  index: number;
  onTapGoToReminder?: SponsoredProductSuggestionProps['onTapGoToReminder'];
}

function AdRow(props: SearchSponsoredProductAutocompleteProps) {
  const { term, slot, type, index, onTapGoToReminder, ...callbacks } = props;
  const isSettled = useElapsed(TERM_PAUSE);
  if (!isSettled || !term) return null;
  return (
    <NativeAd
      {...callbacks}
      slot={slot}
      fields={sponsoredProductAd}
      templateId={type ?? ''}
      targeting={{ calmiquor_native: term }}
    >
      {ad => (
        <SponsoredProductSuggestion
          {...{ ad, term, index, onTapGoToReminder }}
          onMissing={() => callbacks.onAdFailedToLoad?.(new Error(`No product ${ad.sku}`))}
        />
      )}
    </NativeAd>
  );
}

/** An advertised product among the search suggestions. */
export const SearchSponsoredProductAutocomplete = memo((props: SearchSponsoredProductAutocompleteProps) => (
  <AdRow key={props.term} {...props} />
));
