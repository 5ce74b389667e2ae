/** What comes of the work within so many milliseconds; nothing when it takes longer. */
export async function inTime<Result>(work: Promise<Result>, limit: number): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const giveUp = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), limit);
  });
  try {
    return await Promise.race([work, giveUp]);
  } finally {
    clearTimeout(timer);
  }
}
