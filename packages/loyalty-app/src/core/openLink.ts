import { openOutside } from '@zq-bc/ports';

/** Hands an address to the phone. False when there is none, or nothing that opens it. */
export async function openLink(address?: string): Promise<boolean> {
  if (!address) return false;
  try {
    await openOutside(address);
    return true;
  } catch {
    return false;
  }
}
