import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface FactProps {
  iconName: string;
  title: string;
  lines: readonly (string | null | undefined)[];
  /** What can be done about it */
  children?: ReactNode;
}

/** One thing to know about a booking. */
export const Fact = ({ iconName, title, lines, children }: FactProps) => (
  <View style={styles.fact}>
    <Icon symbol={iconName} size="medium" color={useRefInject('Theme').get('colors.globalBrand500')} />
    <View style={styles.texts}>
      <BrandText isStrong size={14}>
        {title}
      </BrandText>
      {lines.filter(Boolean).map(line => (
        <BrandText key={line} isQuiet size={14}>
          {line}
        </BrandText>
      ))}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start' },
});
