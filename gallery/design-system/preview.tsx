/*
 * Web entry that mounts one family of examples, picked with its theme from the page's query
 * string, as in ?family=cards&theme=calmiquor.
 */
import { registerFonts } from '~/assets/fonts';
import { ThemeProvider } from '@zq-bc/design-system';
import { AppRegistry, ScrollView, Text, View } from 'react-native';
import * as families from './index';

const params = new URLSearchParams(location.search);
/**
 * The name must be one that the index exports; without a parameter the buttons are shown.
 */
const family = (families as any)[params.get('family') ?? 'buttons'];
function Preview() {
  return (
    <ThemeProvider theme={(params.get('theme') ?? 'calmiquor') as any}>
      <ScrollView
        style={{ height: '100%' as any }}
        contentContainerStyle={{ padding: 16, gap: 16, backgroundColor: 'white' }}
      >
        {Object.entries(family).map(([name, Example]: any) => (
          <View key={name} style={{ gap: 8 }}>
            <Text style={{ fontSize: 10, color: '#666' }}>{name}</Text>
            <Example />
          </View>
        ))}
      </ScrollView>
    </ThemeProvider>
  );
}
// Runs before the app starts, so the fonts are registered ahead of the first render.
registerFonts();
AppRegistry.registerComponent('main', () => Preview);
// Needs the name registered just above and a root element already in the page.
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') as any, initialProps: {} });
