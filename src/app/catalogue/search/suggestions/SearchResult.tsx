import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Backdrop } from '~/app/components/backdrop';
import { Cell } from '~/app/components/cell';
import { Shimmer } from '~/app/components/shimmer';
import { BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SearchSponsoredProductAutocomplete, type TradeSlot } from '../../trade';
import type { TermOrigin } from './chooseTerm';
import { ProductSuggestion, type ReminderProduct } from './ProductSuggestion';
import { RecentTerms } from './RecentTerms';
import { MIN_LENGTH, type SuggestedProduct, type SuggestedTerm } from './SuggestionSource';
import { SuggestedTermRow } from './TermRows';

const MOST_TERMS = 5;
/** Sponsored ones count too. */
const MOST_PRODUCTS = 5;

interface SearchResultProps {
  term: string;
  recentTerms: readonly string[];
  richSearchLoading: boolean;
  autoCompleteTerms: readonly SuggestedTerm[];
  productSuggestion: readonly SuggestedProduct[];
  sponsoredProducts: readonly TradeSlot[];
  placedAtHome?: boolean;
  onTapGoToReminder?: (product: ReminderProduct) => void;
  onTapTerm: (term: string, origin: TermOrigin) => void;
  onDeleteTerm: (position: number) => void;
  onTapBarCode: () => void;
  onClose: () => void;
}

/** The slots that hold an ad for the current term. */
function useLoadedSlots(term: string) {
  const [loaded, setLoaded] = useState({ term, slots: [] as string[] });
  const change = (edit: (slots: string[]) => string[]) =>
    setLoaded(state => ({ term, slots: edit(state.term === term ? state.slots : []) }));
  return {
    count: loaded.term === term ? loaded.slots.length : 0,
    add: (slot: string) => change(slots => [...slots.filter(other => other !== slot), slot]),
    remove: (slot: string) => change(slots => slots.filter(other => other !== slot)),
  };
}

/** What the panel under the search bar lists for a term. */
export function SearchResult(props: SearchResultProps) {
  const { term, recentTerms, autoCompleteTerms, productSuggestion, sponsoredProducts, onTapTerm } = props;
  const loadedSlots = useLoadedSlots(term);
  const { searchByBarCode, searchHistory } = Localized.strings.searchResult;
  const isLongEnough = term.length >= MIN_LENGTH;
  const terms = isLongEnough ? autoCompleteTerms.slice(0, MOST_TERMS) : [];
  const products = isLongEnough ? productSuggestion.slice(0, MOST_PRODUCTS - loadedSlots.count) : [];
  const hasSuggestions = terms.length > 0 || products.length > 0;

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1 }}>
      {!props.onTapGoToReminder && (
        <Cell
          leftThumb="icon.custom.barScannerIcon"
          leftThumbColor="grayXDark"
          small
          onTap={props.onTapBarCode}
        >
          <BodyBold>{searchByBarCode}</BodyBold>
        </Cell>
      )}
      {props.richSearchLoading && !hasSuggestions && (
        <Cell>
          <Shimmer.Text width="60%" />
        </Cell>
      )}
      {!isLongEnough && recentTerms.length > 0 && (
        <>
          <Heading role="heading">{searchHistory}</Heading>
          <RecentTerms
            terms={recentTerms}
            onTap={recent => onTapTerm(recent, 'history')}
            onDelete={props.onDeleteTerm}
          />
        </>
      )}
      {terms.map(({ text, link }) => (
        <SuggestedTermRow key={text} text={text} typed={term} onTap={() => onTapTerm(text, { link })} />
      ))}
      {sponsoredProducts.map(({ slot, type }, index) => (
        <SearchSponsoredProductAutocomplete
          key={slot}
          term={term}
          slot={slot}
          type={type}
          index={index}
          onTapGoToReminder={props.onTapGoToReminder}
          onAdLoaded={() => loadedSlots.add(slot)}
          onAdFailedToLoad={() => loadedSlots.remove(slot)}
        />
      ))}
      {products.map(product => (
        <ProductSuggestion
          key={product.sku}
          product={product}
          term={term}
          placedAtHome={props.placedAtHome}
          onTapGoToReminder={props.onTapGoToReminder}
        />
      ))}
      <Backdrop
        accessibilityLabel={Localized.strings.searchResult.closeSuggestions}
        onPress={props.onClose}
        style={rest}
      />
    </ScrollView>
  );
}

const Heading = styled(BodyBold)(theme => ({
  fontSize: theme.fontSize.medium,
  lineHeight: 24,
  paddingTop: theme.spacing.medium,
  paddingHorizontal: theme.spacing.gutter,
  paddingBottom: theme.spacing.small,
}));
/** The free room below the rows closes the panel. */
const rest = { flexGrow: 1, minHeight: 44 };
