import { report } from './events';
import { askBackend } from './localBackend';
import type { Reader } from './readers';

/** A page doesn't keep room for an ad any longer. */
const TIME_LIMIT = 4000;

export interface AdRequest {
  /** Path of the ad unit. */
  slot: string;
  /** The advertiser's own template, for ads that the app draws itself. */
  templateId?: string;
  /** Such as "328x100", for ready-made pictures. */
  size?: string;
  targeting?: Record<string, string>;
  /** The same for all ads of one page view, so that the server doesn't repeat itself. */
  correlator?: string;
}

/** The ad server has answered, and no advertiser fits, or the ad lacks what its template needs. */
export class NoAdError extends Error {
  override name = 'NoAdError';
}

/** Asks the ad server for an ad and gives its template's fields. Without one it fails with a `NoAdError`. */
export async function requestAd<Fields>(
  { slot, ...request }: AdRequest,
  readFields: Reader<Fields>,
  signal?: AbortSignal,
): Promise<Fields> {
  const body = { unit: slot, ...request };
  const answer = await askBackend<{ fields: unknown }>('ads', { body, signal, timeout: TIME_LIMIT });
  const fields = readFields(answer.fields);
  if (!fields) throw new NoAdError(slot);
  return fields;
}

export function reportAd(event: 'click' | 'impression', slot: string): void {
  report('ads', { event, slot });
}
