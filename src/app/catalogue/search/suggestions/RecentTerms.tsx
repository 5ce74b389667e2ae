import { View } from 'react-native';
import { useRowFocus } from '~/app/components/row-focus';
import { RecentTermRow } from './TermRows';

interface RecentTermsProps {
  terms: readonly string[];
  onTap: (term: string) => void;
  onDelete: (position: number) => void;
}

/** What the customer searched for lately. */
export function RecentTerms({ terms, onTap, onDelete }: RecentTermsProps) {
  const { rowOf, noteRemoval } = useRowFocus(terms);
  return terms.map((term, position) => (
    <View key={term} {...rowOf(term)}>
      <RecentTermRow
        term={term}
        onTap={() => onTap(term)}
        onDelete={() => {
          noteRemoval(term);
          onDelete(position);
        }}
      />
    </View>
  ));
}
