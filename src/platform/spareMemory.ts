import type { TextStore } from './storage';

type Room = Pick<TextStore, 'get' | 'set' | 'remove' | 'keys'>;

/** What the stores have no room for, as long as the app runs. */
const memory = new Map<string, string>();

/**
 * Whoever keeps something for the app or the customer goes on when the phone's memory is full, or when the browser keeps
 * nothing: the value is there until the app ends. An older one goes, since it would be taken for it at the next start.
 */
export function withSpareMemory(id: string, store: Room): Room {
  const prefix = `${id}/`;
  const remove = (key: string) => {
    memory.delete(prefix + key);
    store.remove(key);
  };
  return {
    get: key => memory.get(prefix + key) ?? store.get(key),
    set: (key, value) => {
      try {
        store.set(key, value);
        memory.delete(prefix + key);
      } catch {
        remove(key);
        memory.set(prefix + key, value);
      }
    },
    remove,
    keys: () => {
      const spared = [...memory.keys()].filter(key => key.startsWith(prefix));
      return [...store.keys(), ...spared.map(key => key.slice(prefix.length))];
    },
  };
}
