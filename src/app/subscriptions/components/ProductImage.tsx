import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Image } from '~/app/components/image';

interface ProductImageProps {
  image?: string | null;
  /** Width and height, in points. */
  size: number;
  testID?: string;
}

/** A product's picture; until it is there, or when it can't be, another one stands in its place. */
export function ProductImage({ image, size, testID }: ProductImageProps) {
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  return (
    <View style={{ width: size, height: size, justifyContent: 'center' }} testID={testID}>
      {loaded !== image && (
        <AssetImage
          value="image.subscription.productPlaceholder"
          style={{ position: 'absolute', width: size }}
        />
      )}
      {image && failed !== image && (
        <Image
          source={image}
          contentFit="contain"
          onLoad={() => setLoaded(image)}
          onError={() => setFailed(image)}
          style={{ width: size, height: size }}
        />
      )}
    </View>
  );
}
