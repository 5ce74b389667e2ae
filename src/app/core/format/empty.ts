export type Empty = null | undefined;

/** What a formatter returns that leaves an absent value as it is. */
export type Formatted<T> = string | Extract<T, Empty>;
