import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AssetImage } from '../asset-image';
import { Loading } from '../loading';
import { Pulse } from '../pulse';

const DURATION = 800;

interface StatusIndicatorProgressProps {
  status: 'loading' | 'error' | 'success';
  /** Called when the sign of a success has been seen. */
  onAnimationEnd?: () => void;
}

/** A spinner that ends in the sign of a success or of an error. */
export function StatusIndicatorProgress({ status, onAnimationEnd }: StatusIndicatorProgressProps) {
  const end = useEffectEvent(() => onAnimationEnd?.());
  useEffect(() => {
    if (status !== 'success') return;
    const timer = setTimeout(end, DURATION);
    return () => clearTimeout(timer);
  }, [status]);

  return (
    <View style={{ height: 96, alignItems: 'center', justifyContent: 'center' }}>
      {status === 'loading' ? (
        <Loading />
      ) : (
        <Pulse duration={DURATION}>
          <AssetImage
            value={status === 'success' ? 'icon.custom.success' : 'icon.custom.alert'}
            height={72}
          />
        </Pulse>
      )}
    </View>
  );
}
