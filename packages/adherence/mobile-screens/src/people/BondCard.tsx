import { BrandText, Illustration, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface BondCardProps {
  /** A small sign that says how things stand. */
  sign: string;
  title: string;
  children?: ReactNode;
}

/** Says how the customer and somebody else stand to each other. */
export function BondCard({ sign, title, children }: BondCardProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBrand100');
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Illustration symbol="zqicon-people" sign={sign} size={112} />
      <BrandText isStrong style={styles.text}>
        {title}
      </BrandText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 8 },
  text: { textAlign: 'center' },
});
