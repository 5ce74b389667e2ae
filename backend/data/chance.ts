/** A number from 0 up to 1 that is always the same for the same things. */
export function chance(...things: (string | number)[]): number {
  let hash = 2166136261;
  for (const character of things.join('/')) {
    hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  }
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

export function choose<T>(list: readonly T[], ...things: (string | number)[]): T {
  const chosen = list[Math.floor(chance(...things) * list.length)];
  if (chosen === undefined) throw new Error('Nothing to choose from');
  return chosen;
}
