type Class<T = unknown> = new () => T;
/** A key that stands for a value rather than a class; its type parameter is the value's type. */
export type Token<T> = string & { readonly __value?: T };
type Key<T> = Class<T> | Token<T> | (abstract new (...args: never[]) => T);

const entries = new Map<unknown, unknown>();
const transients = new WeakSet<object>();

/** Marks a class of which everybody who asks gets an instance of their own: `Service({ transient: true })(Runner)`. */
export const Service =
  ({ transient = false } = {}) =>
  <Marked extends Class>(marked: Marked): Marked => {
    if (transient) transients.add(marked);
    return marked;
  };

/** The value registered under a token, for a field of a class: `vector = Inject(ENCRYPTION_VECTOR)`. */
export function Inject<T>(token: Token<T>): T {
  return Container.get(token);
}

export const Container = {
  get<T>(key: Key<T>): T {
    if (entries.has(key)) return entries.get(key) as T;
    if (typeof key !== 'function') throw new Error(`Nothing is registered under "${String(key)}" yet`);
    const instance = new (key as Class<T>)();
    if (!transients.has(key)) entries.set(key, instance);
    return instance;
  },

  set<T>(key: Key<T>, value: T): void {
    entries.set(key, value);
  },

  /** For tests: the next `get` of every class constructs it anew. */
  clear(): void {
    entries.clear();
  },
};

export default Container;
