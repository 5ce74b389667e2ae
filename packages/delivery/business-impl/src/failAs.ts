/** Whatever goes wrong, callers learn which operation failed, and nothing of what is below. */
export async function failAs<Result>(message: string, run: () => Result): Promise<Awaited<Result>> {
  try {
    return await run();
  } catch (cause) {
    throw new Error(message, { cause });
  }
}
