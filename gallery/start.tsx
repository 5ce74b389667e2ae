// The team's gallery: every component in its states, both brands side by side. No part of the app.
import { AppRegistry, type RootTag } from 'react-native';
import { loadStrings } from '~/app/core/texts';
import { registerFonts } from '~/assets/fonts';
import { registerPressKeys } from '~/platform/pressKeys';
import { Gallery } from './Gallery';

registerFonts();
registerPressKeys();
AppRegistry.registerComponent('gallery', () => Gallery);
void loadStrings().then(() =>
  AppRegistry.runApplication('gallery', {
    initialProps: {},
    rootTag: document.getElementById('root') as unknown as RootTag,
  }),
);
