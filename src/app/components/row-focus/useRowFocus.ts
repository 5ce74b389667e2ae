import { useEffect, useRef } from 'react';
import type { HostInstance, ViewProps } from 'react-native';
import { handOnFocus } from '~/platform/focusView';

/** Leads the focus on to the row that takes a removed one's place. */
export function useRowFocus<Key extends string | number>(keys: readonly Key[]) {
  const rows = useRef(new Map<Key, HostInstance | null>());
  const removed = useRef<{ key: Key; position: number }>(undefined);
  useEffect(() => {
    const { current } = removed;
    if (!current || keys.includes(current.key)) return;
    removed.current = undefined;
    const next = keys[current.position] ?? keys.at(-1);
    if (next !== undefined) handOnFocus(rows.current.get(next) ?? null);
  }, [keys]);
  return {
    /** For the view that holds the row. */
    rowOf: (key: Key): ViewProps & { ref: (row: HostInstance | null) => void } => ({
      // Phones leave out views that only hold others, and nothing can be led there.
      collapsable: false,
      ref: row => {
        rows.current.set(key, row);
      },
    }),
    /** Called when the customer has the row removed; it may take a while to go. */
    noteRemoval: (key: Key) => {
      removed.current = { key, position: keys.indexOf(key) };
    },
  };
}
