import { type Region, regionOfPair, regions } from '../data/regions.ts';
import type { Context } from './Context.ts';

/** Remembers where the session is served from now on. */
export function enterRegion(region: Region | undefined, { state, sessionId }: Context): void {
  if (sessionId && region) state.sessionRegions.set(sessionId, region);
}

/** Whose prices and stock hold: those of the pair that the question names, else those of its session. */
export function regionOf(pair: { branchId: number } | null | undefined, context: Context): Region {
  const named = regionOfPair(pair);
  enterRegion(named, context);
  return named ?? context.state.sessionRegions.get(context.sessionId ?? '') ?? regions[0];
}
