import { memo, useState } from 'react';
import { type AdCallbacks, NativeAd } from '~/app/components/native-ad';
import { generateNewCorrelator } from '../trade';
import { BannerSQALayout, type ComboAd } from './BannerSQALayout';

interface BannerSQAComponentProps extends AdCallbacks<ComboAd> {
  /** Path of the ad unit. */
  slot: string;
  /** Id of the ad's template. */
  type?: string | null;
  targets: Record<string, string>;
  /** Position in its list. */
  index?: number;
}

/** An ad for a collection whose products make a combo. */
export const BannerSQAComponent = memo(function BannerSQAComponent({
  slot,
  type,
  targets,
  index,
  ...callbacks
}: BannerSQAComponentProps) {
  const [correlator] = useState(generateNewCorrelator);
  return (
    <NativeAd<ComboAd>
      {...callbacks}
      slot={slot}
      templateId={type ?? ''}
      targeting={targets}
      correlator={correlator}
    >
      {ad => <BannerSQALayout ad={ad} index={index} />}
    </NativeAd>
  );
});
