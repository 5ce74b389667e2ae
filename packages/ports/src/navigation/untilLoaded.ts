const RETRY_AFTER = 3000;

/** Loads code, again for as long as that fails: React's `lazy` asks only once and would crash without a connection. */
export async function untilLoaded<T>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    }
  }
}
