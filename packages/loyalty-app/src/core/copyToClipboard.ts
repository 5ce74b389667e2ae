import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text is there to be pasted; the system may forbid it. */
export async function copyToClipboard(text: string): Promise<boolean> {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}
