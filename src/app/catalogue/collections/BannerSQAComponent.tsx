import { memo, useState } from 'react';
import { type AdCallbacks, NativeAd } from '~/app/components/native-ad';
import { Shimmer } from '~/app/components/shimmer';
import { BannerSQALayout, type ComboAd, comboAd } from './BannerSQALayout';

interface BannerSQAComponentProps extends AdCallbacks<ComboAd> {
  /** Path of the ad unit. */
  slot: string;
  /** Id of the ad's template. */
  type?: string | null;
  targets: Record<string, string>;
  /** Position in its list. */
  index?: number;
}

/** A banner that is still loading. */
export const BannerSQAShimmer = () => (
  <Shimmer style={{ minWidth: 288 }}>
    <Shimmer.Box height={322} />
  </Shimmer>
);

/** An ad for a collection whose products make a combo. Its place is kept while it loads. */
export const BannerSQAComponent = memo(function BannerSQAComponent({
  slot,
  type,
  targets,
  index,
  ...callbacks
}: BannerSQAComponentProps) {
  const [isLoading, setLoading] = useState(true);
  return (
    <>
      {isLoading && <BannerSQAShimmer />}
      <NativeAd
        {...callbacks}
        slot={slot}
        fields={comboAd}
        templateId={type ?? ''}
        targeting={targets}
        onAdLoaded={ad => {
          setLoading(false);
          callbacks.onAdLoaded?.(ad);
        }}
        onAdFailedToLoad={error => {
          setLoading(false);
          callbacks.onAdFailedToLoad?.(error);
        }}
      >
        {ad => <BannerSQALayout ad={ad} index={index} />}
      </NativeAd>
    </>
  );
});
