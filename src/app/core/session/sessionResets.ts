import { captureException } from '../logging';

type Reset = () => unknown;

const resets = new Set<Reset>();

/** Registers what clears something that belongs to the customer. Every log-out runs it and waits for it. */
export function resetWithCustomer(reset: Reset): void {
  resets.add(reset);
}

export async function runSessionResets(): Promise<void> {
  await Promise.all([...resets].map(async reset => reset()).map(done => done.catch(captureException)));
}
