import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Illustration } from '../kit/Illustration';

interface FullMessageProps {
  symbol: string;
  sign: string;
  title: string;
  /** What the customer can do. */
  children: ReactNode;
}

/** Stands where the offers would be. */
export function FullMessage({ symbol, sign, title, children }: FullMessageProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={styles.content}>
      <Illustration symbol={symbol} sign={sign} />
      <BrandText isHeading size={20} style={styles.centred}>
        {title}
      </BrandText>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  centred: { textAlign: 'center' },
});
