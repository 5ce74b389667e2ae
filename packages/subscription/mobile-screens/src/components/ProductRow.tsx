import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

interface ProductRowProps {
  product: { name: string; brand?: string | null; image?: string | null };
  children?: ReactNode;
}

/** A product with what there is to say or to do about it. */
export function ProductRow({ product: { name, brand, image }, children }: ProductRowProps) {
  const borderColor = useRefInject('Theme').get('colors.globalBackground300');
  const [missing, setMissing] = useState<string>();
  return (
    <View style={[styles.row, { borderColor }]}>
      <View style={styles.picture}>
        {image && image !== missing ? (
          <Image
            source={{ uri: image }}
            resizeMode="contain"
            style={styles.picture}
            aria-hidden
            onError={() => setMissing(image)}
          />
        ) : (
          <Icon symbol="zqicon-pill" size="large" colorName="colorBackground400" />
        )}
      </View>
      <View style={styles.texts}>
        <BrandText isStrong>{name}</BrandText>
        {brand && (
          <BrandText isQuiet size={14}>
            {brand}
          </BrandText>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingVertical: 16, borderBottomWidth: 1 },
  picture: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4 },
});
