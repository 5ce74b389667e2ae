/** What became of a change that the back end was asked for. */
export async function toResult(change: Promise<unknown>): Promise<'SUCCESS' | 'ERROR_UPDATE'> {
  const isDone = await change.catch(cause => {
    throw new Error('ERROR', { cause });
  });
  return isDone ? 'SUCCESS' : 'ERROR_UPDATE';
}
