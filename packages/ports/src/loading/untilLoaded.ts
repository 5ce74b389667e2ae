const RETRY_AFTER = 3000;

/** Only browsers fetch code while the app runs; theirs is the one way to lose some. */
const isLost = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

/**
 * Loads code, again for as long as the connection fails: React's `lazy` asks only once. Code that is there and can't run
 * fails at once.
 */
export async function untilLoaded<T>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!isLost(error)) throw error;
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    }
  }
}
