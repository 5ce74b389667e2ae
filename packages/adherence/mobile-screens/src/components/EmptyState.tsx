import { BrandText } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface EmptyStateProps extends Omit<ViewProps, 'style'> {
  text: string;
  image?: ReactNode;
}

/** Stands in place of a list that has nothing in it. */
export const EmptyState = ({ text, image, ...view }: EmptyStateProps) => (
  <View style={styles.block} {...view}>
    {image}
    <BrandText isStrong isQuiet style={styles.text}>
      {text}
    </BrandText>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  text: { textAlign: 'center' },
});
