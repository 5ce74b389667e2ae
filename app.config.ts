import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
import { readBuildEnvironment } from './environment.ts';
import { version } from './package.json' with { type: 'json' };
import { embeddedFonts } from './src/assets/fonts/embeddedFonts.ts';

const environment = readBuildEnvironment(process.env);
const isCalmiquor = environment.APP_NAME === 'CALMIQUOR';
const id = isCalmiquor ? 'br.example.calmiquor' : 'br.example.calmitov';
const brandColor = isCalmiquor ? '#007F8C' : '#EB0017';
const brandAssets = `./src/assets/${isCalmiquor ? 'calmiquor' : 'calmitov'}`;
const splash = { image: `${brandAssets}/icon-foreground.png`, backgroundColor: brandColor, imageWidth: 240 };

/** Whose addresses the phone may open in the app: the app's own, the brand's site and the attribution service's. */
const linkedHosts = [
  environment.DEEPLINK_URL_NAME,
  environment.DEEPLINK_URL_NAME_SITE,
  environment.DEEPLINK_APPSFLYER_URL,
];

/** The app asks for less than the module could. */
const unusedLocation = {
  locationAlwaysPermission: false,
  locationAlwaysAndWhenInUsePermission: false,
  locationFullAccuracyPermission: false,
  motionUsagePermission: false,
};

/** Android tells an app of other apps only when its manifest names what they open. */
const mapSchemes = ['google.navigation', 'waze'];

const config: ExpoConfig = {
  name: isCalmiquor ? 'Calmiquor' : 'Calmitov',
  slug: isCalmiquor ? 'calmiquor' : 'calmitov',
  version,
  scheme: [environment.DEEPLINK_SCHEMA, environment.DEEPLINK_APPSFLYER_SCHEMA],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: `${brandAssets}/icon.png`,
  plugins: [
    ['expo-font', embeddedFonts],
    ['expo-splash-screen', splash],
    'expo-camera',
    'expo-image-picker',
    ['expo-location', unusedLocation],
    'expo-speech-recognition',
  ],
  // Without "granular", what any two pages share would load at start.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  ios: {
    bundleIdentifier: id,
    supportsTablet: false,
    associatedDomains: linkedHosts.map(host => `applinks:${host}`),
    infoPlist: {
      NSCameraUsageDescription: 'Para fotografar receitas e ler códigos de barras.',
      NSMicrophoneUsageDescription: 'Para você buscar produtos por voz.',
      NSSpeechRecognitionUsageDescription: 'Para entender o produto que você diz na busca por voz.',
      NSPhotoLibraryUsageDescription: 'Para você anexar a foto de uma receita.',
      NSLocationWhenInUseUsageDescription: 'Para mostrar preços, entregas e lojas perto de você.',
      NSUserTrackingUsageDescription: 'Com a sua permissão, mostramos ofertas que combinam com você.',
      LSApplicationQueriesSchemes: ['comgooglemaps', 'waze'],
    },
  },
  android: {
    package: id,
    config: { googleMaps: { apiKey: environment.GOOGLE_MAPS_API_KEY } },
    adaptiveIcon: { foregroundImage: splash.image, backgroundColor: brandColor },
    intentFilters: [
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkedHosts.map(host => ({ scheme: 'https', host })),
        autoVerify: true,
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', lang: 'pt-BR', favicon: `${brandAssets}/icon.png` },
  extra: { environment },
};

export default withAndroidManifest(config, project => {
  const { manifest } = project.modResults;
  const intent = mapSchemes.map(scheme => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));
  manifest.queries = [...(manifest.queries ?? []), { intent }];
  return project;
});
