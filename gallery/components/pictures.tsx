import { StyleSheet, Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { type AssetTree, commonAsset } from '~/assets';

const pathsOf = (tree: AssetTree, prefix: string): string[] =>
  Object.entries(tree).flatMap(([name, entry]) =>
    typeof entry === 'string' || 'layers' in entry
      ? [`${prefix}.${name}`]
      : pathsOf(entry, `${prefix}.${name}`),
  );

const sheet = (group: string, size?: 'large') => () => (
  <View style={styles.sheet}>
    {pathsOf(commonAsset[group] as AssetTree, group).map(path => (
      <View key={path} style={size ? styles.wide : styles.cell}>
        <AssetImage
          value={path}
          style={size ? styles.picture : styles.icon}
          size={size ? undefined : 'xsmall'}
        />
        <Text style={styles.name}>{path.split('.').slice(-2).join('.')}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  // Neither black nor white pictures get lost on it.
  cell: { width: 86, alignItems: 'center', padding: 4, gap: 4, backgroundColor: '#B9BDCC' },
  wide: { width: 112, alignItems: 'center', padding: 4, gap: 4, backgroundColor: '#fff' },
  icon: { maxWidth: 78 },
  picture: { width: 104, height: 78 },
  name: { width: '100%', fontSize: 9, textAlign: 'center' },
});

export const pictures = {
  Icons: sheet('icon'),
  Illustrations: sheet('image', 'large'),
  Backgrounds: sheet('background', 'large'),
};
