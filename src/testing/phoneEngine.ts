// Phones' script engine has less than Node and the compiler's types. Tests do without it too, and so does the local
// back end, which runs in their process.
const present = ['Collator', 'NumberFormat', 'DateTimeFormat'];
for (const name of Object.getOwnPropertyNames(Intl))
  if (!present.includes(name)) Reflect.deleteProperty(Intl, name);

// Not every version has `toReversed` and `toSpliced`.
const missing: [object, string][] = [
  [Array.prototype, 'toSorted toReversed toSpliced'],
  [Array, 'fromAsync'],
  [Map, 'groupBy'],
  [Object, 'groupBy'],
  [
    Object.getPrototypeOf(Object.getPrototypeOf([].values())),
    'map filter find some every reduce forEach flatMap take drop toArray',
  ],
  [globalThis, 'SharedArrayBuffer'],
];
for (const [owner, names] of missing)
  for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);

// iOS writes numbers in full and only as a whole.
Reflect.deleteProperty(Intl.NumberFormat.prototype, 'formatToParts');
Intl.NumberFormat = new Proxy(Intl.NumberFormat, {
  construct: (NumberFormat, [locales, options]) =>
    new NumberFormat(locales, { ...options, notation: 'standard' }),
});
