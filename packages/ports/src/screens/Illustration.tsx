import { Icon } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';
import { useRefInject } from '../container/DIProvider';

export interface IllustrationProps {
  symbol: string;
  /** A small sign that says what is the matter. */
  sign?: string;
  size?: number;
}

/** A large symbol on the brand's soft ground. */
export function Illustration({ symbol, sign, size = 144 }: IllustrationProps) {
  const theme = useRefInject('Theme');
  const ground = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: theme.get('colors.globalBrand100'),
  };
  return (
    <View aria-hidden style={[styles.ground, ground]}>
      <View style={{ transform: [{ scale: size / 64 }] }}>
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
  ground: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  sign: { position: 'absolute', right: 0, bottom: 4, padding: 6, borderRadius: 24 },
});
