import { platform, type TextStore } from '../platform';

export interface Storage<Value = string> {
  getItem(): Promise<Value | undefined>;
  setItem(value: Value): Promise<void>;
  remove(): Promise<void>;
}

/** Reads a stored JSON text; nothing when it is damaged. */
export function parseJson(text: string | undefined): unknown {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** These hold JSON; the others give back the text as it was stored. */
const jsonKeys = ['@isLogged', '@appAuthConfig'];

const bind = <Value>(key: string, store: () => TextStore): Storage<Value> => ({
  async getItem() {
    const text = await store().get(key);
    return (jsonKeys.includes(key) ? parseJson(text) : text) as Value | undefined;
  },
  setItem: value => store().set(key, typeof value === 'string' ? value : JSON.stringify(value)),
  remove: () => store().remove(key),
});

/** One key of the device's store. Keys begin with "@"; whose they are stands in the host's list of stored keys. */
export const storage = <Value = string>(key: string): Storage<Value> => bind(key, () => platform().store);

/** The same in the ciphered store. */
export const secretStorage = (key: string): Storage => bind(key, () => platform().secrets);
