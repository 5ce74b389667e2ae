/** Calls at once, and then again and again. Gives what ends it. */
export function setIntervalImmediately(
  callback: () => unknown,
  milliseconds: number,
): ReturnType<typeof setInterval> {
  callback();
  // biome-ignore lint/plugin: it repeats something and counts nothing down
  return setInterval(callback, milliseconds);
}
