/*
 * Turns the text being typed into a short list of rewards, ending in a row that leads to the full
 * search. The text comes from the parent, the suggestions from the provider, and an effect joins
 * the two by asking after a pause or clearing the list. Tapping a card logs the choice and opens
 * the product.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { navigate } from '../../../core/navigation';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { type Sugestion, useSugestion } from '../../../providers/SugestionProvider';
import { ShowAllResults } from './ShowAllResults';
import { SugestionCard } from './SugestionCard';

const SHORTEST = 3;
/** The member may go on typing for so many milliseconds. */
const PAUSE = 300;

interface SugestionsProps {
  text: string;
  onShowAll: () => void;
}

/** What the text may mean, while the member is still typing it */
export function Sugestions({ text, onShowAll }: SugestionsProps) {
  const { sugestions, getSugestion, cleanSugestions } = useSugestion();
  const { trackLogEvent } = useAnalytics();

  // Each change of text clears the timer before it. Typing "fone" quickly cleans at "fo", starts a
  // timer at "fon", drops it at "fone" and asks once, 300 ms later.
  useEffect(() => {
    if (text.length < SHORTEST) return cleanSugestions();
    const timer = setTimeout(() => void getSugestion(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text, getSugestion, cleanSugestions]);

  const open = ({ displayName, repositoryId: id, skuRepositoryId }: Sugestion) => {
    void trackLogEvent('explorar', 'clique:opcao:sugestao', displayName);
    navigate('ProductDetail', { id, skuRepositoryId });
  };

  // With "handled", a tap on a card counts even while the keyboard is up; otherwise the first tap
  // would just close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {sugestions.map(sugestion => {
        // The lower price leads. With 900 and 1200 the card shows 900 and strikes through 1200;
        // with 900 and "900" there is no old price, as Number() makes them equal; without a lower
        // price, the list price stands alone.
        const { minActivePrice: price, maxActivePrice: listPrice } = sugestion;
        return (
          <SugestionCard
            key={sugestion.repositoryId}
            description={sugestion.displayName}
            price={price || listPrice}
            oldPrice={price && Number(price) !== Number(listPrice) ? listPrice : undefined}
            image={sugestion.primaryMediumImageURL}
            onPress={() => open(sugestion)}
          />
        );
      })}
      <ShowAllResults onPress={onShowAll} />
    </ScrollView>
  );
}
