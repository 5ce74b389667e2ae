import type { ExpoConfig } from 'expo/config';
import { readBuildEnvironment } from './environment.ts';
import { version } from './package.json' with { type: 'json' };
import { embeddedFonts } from './src/assets/fonts/embeddedFonts.ts';

const environment = readBuildEnvironment(process.env);
const isCalmiquor = environment.APP_NAME === 'CALMIQUOR';
const id = isCalmiquor ? 'br.example.calmiquor' : 'br.example.calmitov';

const config: ExpoConfig = {
  name: isCalmiquor ? 'Calmiquor' : 'Calmitov',
  slug: isCalmiquor ? 'calmiquor' : 'calmitov',
  version,
  scheme: [environment.DEEPLINK_SCHEMA, environment.DEEPLINK_APPSFLYER_SCHEMA],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  plugins: [['expo-font', embeddedFonts]],
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: id,
    supportsTablet: false,
    infoPlist: {
      NSCameraUsageDescription: 'Para fotografar receitas e ler códigos de barras.',
      NSPhotoLibraryUsageDescription: 'Para você anexar a foto de uma receita.',
      NSLocationWhenInUseUsageDescription: 'Para mostrar preços, entregas e lojas perto de você.',
      NSUserTrackingUsageDescription: 'Com a sua permissão, mostramos ofertas que combinam com você.',
    },
  },
  android: { package: id.replaceAll('-', '_') },
  web: { bundler: 'metro', output: 'single', lang: 'pt-BR', name: isCalmiquor ? 'Calmiquor' : 'Calmitov' },
  extra: { environment },
};

export default config;
