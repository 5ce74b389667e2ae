import { useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { handOnFocus } from '~/platform/focusView';
import { RecentTermRow } from './TermRows';

interface RecentTermsProps {
  terms: readonly string[];
  onTap: (term: string) => void;
  onDelete: (position: number) => void;
}

/** What the customer searched for lately. The focus goes on to the row that takes a deleted one's place. */
export function RecentTerms({ terms, onTap, onDelete }: RecentTermsProps) {
  const rows = useRef(new Map<string, HostInstance | null>());
  const deleted = useRef<number>(undefined);
  useEffect(() => {
    const { current: position } = deleted;
    deleted.current = undefined;
    const next = position === undefined ? undefined : (terms[position] ?? terms.at(-1));
    if (next) handOnFocus(rows.current.get(next) ?? null);
  }, [terms]);
  return terms.map((term, position) => (
    <View
      key={term}
      ref={row => {
        rows.current.set(term, row);
      }}
    >
      <RecentTermRow
        term={term}
        onTap={() => onTap(term)}
        onDelete={() => {
          deleted.current = position;
          onDelete(position);
        }}
      />
    </View>
  ));
}
