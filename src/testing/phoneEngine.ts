// Phones' script engine has less than Node and the compiler's types. Tests do without it too, and so does the local
// back end, which runs in their process.
const present = ['Collator', 'NumberFormat', 'DateTimeFormat'];
for (const name of Object.getOwnPropertyNames(Intl))
  if (!present.includes(name)) Reflect.deleteProperty(Intl, name);

Reflect.deleteProperty(Array.prototype, 'toSorted');
Reflect.deleteProperty(Array, 'fromAsync');
Reflect.deleteProperty(Map, 'groupBy');
Reflect.deleteProperty(Object, 'groupBy');
for (const name of [
  'map',
  'filter',
  'find',
  'some',
  'every',
  'reduce',
  'forEach',
  'flatMap',
  'take',
  'drop',
  'toArray',
])
  Reflect.deleteProperty(Iterator.prototype, name);
Reflect.deleteProperty(globalThis, 'SharedArrayBuffer');

// iOS writes numbers in full and only as a whole.
Reflect.deleteProperty(Intl.NumberFormat.prototype, 'formatToParts');
Intl.NumberFormat = new Proxy(Intl.NumberFormat, {
  construct: (NumberFormat, [locales, options]) =>
    new NumberFormat(locales, { ...options, notation: 'standard' }),
});
