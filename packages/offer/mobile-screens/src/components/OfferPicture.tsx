import { Drawing, imgEmpty } from '@zq-bc/design-system';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

/** A drawing stands for the picture until it is there, and for one that isn't. */
export function OfferPicture({ uri, size }: { uri?: string; size: number }) {
  const [loaded, setLoaded] = useState<string>();
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {(!uri || loaded !== uri) && <Drawing {...imgEmpty} />}
      {uri && (
        <Image
          source={{ uri }}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
          onLoad={() => setLoaded(uri)}
        />
      )}
    </View>
  );
}
