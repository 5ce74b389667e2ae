import { CALMIQUOR_BRAND_TOKENS, CALMITOV_TOKENS, ThemeLayer, ThemeProvider } from '@zq-bc/design-system';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Container } from '~/app/core/container';
import { APP_THEME, calmiquorTheme, calmitovTheme } from '~/app/core/theme';
import { type Family, families } from './families';

const brands = { calmitov: calmitovTheme, calmiquor: calmiquorTheme };
type Brand = keyof typeof brands;
const tokens = { calmitov: CALMITOV_TOKENS, calmiquor: { name: 'calmiquor', ...CALMIQUOR_BRAND_TOKENS } };

/** "?family=components/buttons" picks a family; "&brand=calmitov" shows one brand alone, "&example=" one example. */
const parameters = new URLSearchParams(window.location.search);
const chosen = parameters.get('family') ?? Object.keys(families)[0] ?? '';
const onlyBrand = parameters.get('brand') as Brand | null;
const onlyExample = parameters.get('example');

Container.set(APP_THEME, brands[onlyBrand ?? 'calmitov']);

function BrandColumn({ brand, family }: { brand: Brand; family: Family }) {
  return (
    <ThemeProvider theme={tokens[brand]}>
      <ThemeLayer theme={brands[brand]}>
        <ScrollView style={styles.column} contentContainerStyle={styles.examples}>
          {Object.entries(family)
            .filter(([title]) => !onlyExample || title.startsWith(onlyExample))
            .map(([title, Example]) => (
              <View key={title} style={styles.example}>
                <Text style={styles.caption}>{title}</Text>
                <Example />
              </View>
            ))}
        </ScrollView>
      </ThemeLayer>
    </ThemeProvider>
  );
}

function FamilyList() {
  return (
    <ScrollView style={styles.list}>
      {Object.keys(families).map(name => (
        <Text
          key={name}
          role="link"
          style={[styles.link, name === chosen && styles.chosen]}
          onPress={() => window.location.assign(`?family=${name}`)}
        >
          {name}
        </Text>
      ))}
    </ScrollView>
  );
}

export function Gallery() {
  const family = families[chosen] ?? {};
  const shown = onlyBrand ? [onlyBrand] : (Object.keys(brands) as Brand[]);
  return (
    <SafeAreaProvider>
      <View style={styles.page}>
        {!onlyBrand && <FamilyList />}
        {shown.map(brand => (
          <BrandColumn key={brand} brand={brand} family={family} />
        ))}
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: '#fff' },
  list: { flexGrow: 0, width: 220, borderRightWidth: 1, borderColor: '#D5D7E0' },
  link: { padding: 8, fontSize: 13 },
  chosen: { fontWeight: '700' },
  column: { flex: 1, maxWidth: 390, borderRightWidth: 1, borderColor: '#ECEDF2' },
  examples: { padding: 16, gap: 24 },
  example: { gap: 8 },
  caption: { fontSize: 11, color: '#6D7188' },
});
