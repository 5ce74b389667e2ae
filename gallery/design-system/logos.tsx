/*
 * Shows the brand logos from the design system, first in their default and medium sizes, then in
 * single-colour versions.
 */
import { Black, CalmiQuorRebrand, Calmiquor, Calmitov, Colored, Merfo, White } from '@zq-bc/design-system';
import { View } from 'react-native';

/**
 * Columns stretch their children by default; flex-start leaves each logo at its own width.
 */
const column = { gap: 12, alignItems: 'flex-start' } as const;

/**
 * The white logos sit on a dark box because they would vanish on a white page.
 */
export const logos = {
  'The brands, small and medium': () => (
    <View style={column}>
      {[Calmitov, Calmiquor, Colored, Merfo].map((Logo, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <View key={place} style={column}>
          <Logo />
          <Logo size="medium" />
        </View>
      ))}
    </View>
  ),
  'In one colour': () => (
    <View style={column}>
      <CalmiQuorRebrand size="large" />
      <CalmiQuorRebrand type="black" />
      <Black />
      <View style={{ backgroundColor: '#1B1B1C', padding: 12 }}>
        <CalmiQuorRebrand type="white" />
        <White />
      </View>
    </View>
  ),
};
