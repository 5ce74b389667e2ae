import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Illustration } from './Illustration';

interface FullScreenProps {
  /** A bar in place of the app's own. */
  header?: ReactNode;
  symbol: string;
  sign?: string;
  title?: string;
  /** What the customer can do, at the bottom. */
  buttons?: ReactNode;
  children?: ReactNode;
}

/** A picture, what it is about, and the way on. */
export function FullScreen({ header, symbol, sign, title, buttons, children }: FullScreenProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {header}
      <ScrollView contentContainerStyle={styles.content}>
        <Illustration symbol={symbol} sign={sign} />
        {title && (
          <BrandText isHeading size={20} style={styles.centred}>
            {title}
          </BrandText>
        )}
        {children}
      </ScrollView>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  centred: { textAlign: 'center' },
  buttons: { gap: 12, padding: 16 },
});
