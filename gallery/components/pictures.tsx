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
          style={size ? styles.picture : undefined}
          size={size ? undefined : 'xsmall'}
        />
        <Text style={styles.name}>{path.split('.').slice(-2).join('.')}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, backgroundColor: '#F4F4F6' },
  cell: { width: 64, alignItems: 'center', padding: 4, gap: 4 },
  wide: { width: 112, alignItems: 'center', padding: 4, gap: 4, backgroundColor: '#fff' },
  picture: { width: 104, height: 78 },
  name: { fontSize: 7, textAlign: 'center' },
});

export const pictures = {
  Icons: sheet('icon'),
  Illustrations: sheet('image', 'large'),
  Backgrounds: sheet('background', 'large'),
};
