import { Icon } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface IllustrationProps {
  symbol: string;
  /** A small sign that says what is the matter. */
  sign?: string;
}

/** A large symbol on the brand's soft ground. */
export function Illustration({ symbol, sign }: IllustrationProps) {
  const theme = useRefInject('Theme');
  return (
    <View aria-hidden style={[styles.ground, { backgroundColor: theme.get('colors.globalBrand100') }]}>
      <View style={styles.symbol}>
        <Icon symbol={symbol} size="large" color={theme.get('colors.globalBrand500')} />
      </View>
      {sign && (
        <View style={[styles.sign, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
          <Icon symbol={sign} size="large" color={theme.get('colors.globalHighlight500')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    width: 144,
    height: 144,
    borderRadius: 72,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
  symbol: { transform: [{ scale: 2.2 }] },
  sign: { position: 'absolute', right: 0, bottom: 4, padding: 6, borderRadius: 24 },
});
