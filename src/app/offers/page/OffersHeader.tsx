import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { ZivoActivatedOffersBanner } from './ZivoActivatedOffersBanner';

const HEIGHT = 78;

/** What stands above a customer's offers; it makes room while the list is scrolled. */
export function OffersHeader({ isShown }: { isShown: boolean }) {
  const { fontScale } = useWindowDimensions();
  const [shown] = useState(() => new Animated.Value(1));
  useEffect(() => {
    Animated.timing(shown, { toValue: isShown ? 1 : 0, duration: 500, useNativeDriver: false }).start();
  }, [shown, isShown]);
  const height = HEIGHT * Math.max(fontScale, 1);
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={{
        overflow: 'hidden',
        opacity: shown,
        height: shown.interpolate({ inputRange: [0, 1], outputRange: [0, height] }),
      }}
    >
      <Row>
        <View style={{ flex: 1 }}>
          <ZivoActivatedOffersBanner />
        </View>
      </Row>
    </Animated.View>
  );
}

const Row = styled(View)({ flexDirection: 'row', gap: 12, paddingVertical: 8, paddingHorizontal: 15 });
