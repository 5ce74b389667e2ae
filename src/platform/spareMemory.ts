import type { TextStore } from './storage';

type Room = Pick<TextStore, 'get' | 'set' | 'remove' | 'keys'>;

/** What the stores have no room for, as long as the app runs. */
const memory = new Map<string, string>();

/**
 * Whoever keeps something for the app or the customer goes on when the phone's memory is full, or when the browser keeps
 * nothing: the value is there until the app ends. An older one goes: its room may do for the new one, and the next start
 * would take it for that.
 */
export function withSpareMemory(id: string, store: Room): Room {
  const prefix = `${id}/`;
  const remove = (key: string) => {
    memory.delete(prefix + key);
    store.remove(key);
  };
  const write = (key: string, value: string) => {
    store.set(key, value);
    memory.delete(prefix + key);
  };
  return {
    get: key => memory.get(prefix + key) ?? store.get(key),
    set: (key, value) => {
      if (store.get(key) === value) return;
      try {
        write(key, value);
      } catch {
        remove(key);
        try {
          write(key, value);
        } catch {
          memory.set(prefix + key, value);
        }
      }
    },
    remove,
    keys: () => {
      const spared = [...memory.keys()].filter(key => key.startsWith(prefix));
      return [...store.keys(), ...spared.map(key => key.slice(prefix.length))];
    },
  };
}
