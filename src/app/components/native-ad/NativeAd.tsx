import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useRetryOnReturn } from '~/app/core/query';
import { type AdRequest, NoAdError, reportAd, requestAd } from '~/platform/ads';
import type { Reader } from '~/platform/readers';
import { AdClick } from './AdClick';
import { generateNewCorrelator } from './generateNewCorrelator';

export interface AdCallbacks<Fields> {
  onAdLoaded?: (fields: Fields) => void;
  onAdFailedToLoad?: (error: unknown) => void;
  /** After a press on one of the ad's `Triggerable` areas. */
  onAdCustomClick?: (fields: Fields) => void;
}

interface NativeAdProps<Fields> extends AdRequest, AdCallbacks<Fields> {
  /** Reads the template's fields. An ad that lacks one isn't shown. */
  fields: Reader<Fields>;
  /** Draws the ad from them. */
  children: (fields: Fields) => ReactNode;
}

/** An ad that belongs to no group has a correlator of its own, until it is chosen by something else. */
function useCorrelator({ correlator, targeting }: AdRequest): string {
  const chosenBy = JSON.stringify(targeting);
  const [own, setOwn] = useState({ chosenBy, correlator: '' });
  if (correlator) return correlator;
  if (own.chosenBy === chosenBy && own.correlator) return own.correlator;
  const next = { chosenBy, correlator: generateNewCorrelator() };
  setOwn(next);
  return next.correlator;
}

/**
 * Loads one ad that the app draws itself. It shows nothing before the ad is there, nor when there is none. When the ad
 * server could not be asked, it is when the customer comes back.
 */
export function NativeAd<Fields>({
  children,
  fields: readFields,
  onAdLoaded,
  onAdFailedToLoad,
  onAdCustomClick,
  ...request
}: NativeAdProps<Fields>) {
  const asked = JSON.stringify({ ...request, correlator: useCorrelator(request) });
  const [loaded, setLoaded] = useState<{ asked: string; fields: Fields }>();
  const [attempt, setAttempt] = useState(0);
  const [lostAttempt, setLostAttempt] = useState<number>();
  useRetryOnReturn(lostAttempt === attempt && (() => setAttempt(attempt + 1)));

  const handleLoaded = useEffectEvent((fields: Fields) => {
    setLoaded({ asked, fields });
    reportAd('impression', request.slot);
    onAdLoaded?.(fields);
  });
  const handleFailure = useEffectEvent((error: unknown) => {
    if (!(error instanceof NoAdError)) setLostAttempt(attempt);
    onAdFailedToLoad?.(error);
  });
  const read = useEffectEvent((answer: unknown) => readFields(answer));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same once more
  useEffect(() => {
    const abort = new AbortController();
    requestAd(JSON.parse(asked), answer => read(answer), abort.signal).then(
      fields => !abort.signal.aborted && handleLoaded(fields),
      error => !abort.signal.aborted && handleFailure(error),
    );
    return () => abort.abort();
  }, [asked, attempt]);

  if (loaded?.asked !== asked) return null;
  const click = () => {
    reportAd('click', request.slot);
    onAdCustomClick?.(loaded.fields);
  };
  return <AdClick value={click}>{children(loaded.fields)}</AdClick>;
}
