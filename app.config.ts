import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withInfoPlist } from 'expo/config-plugins';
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

/** Both systems tell an app only of those other apps that it names here: maps, and the benefit programme's own. */
const askedSchemes = {
  ios: ['maps', 'comgooglemaps', 'waze', 'benvira'],
  android: ['google.navigation', 'waze', 'benvira'],
};

/** Libraries ask for these, for what the app doesn't do. */
const unusedPermissions = [
  'android.permission.ACCESS_WIFI_STATE',
  'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'com.google.android.gms.permission.AD_ID',
];

const notices = {
  icon: `${brandAssets}/icon-notice.png`,
  color: brandColor,
  enableBackgroundRemoteNotifications: true,
};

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
    ['expo-notifications', notices],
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
      // The language of what the system itself shows in the app.
      CFBundleDevelopmentRegion: 'pt-BR',
      CFBundleLocalizations: ['pt-BR'],
      NSCameraUsageDescription: 'Para fotografar receitas e ler códigos de barras.',
      NSMicrophoneUsageDescription: 'Para você buscar produtos por voz.',
      NSSpeechRecognitionUsageDescription: 'Para entender o produto que você diz na busca por voz.',
      NSPhotoLibraryUsageDescription: 'Para você anexar a foto de uma receita.',
      NSLocationWhenInUseUsageDescription: 'Para mostrar preços, entregas e lojas perto de você.',
      NSUserTrackingUsageDescription: 'Com a sua permissão, mostramos ofertas que combinam com você.',
      LSApplicationQueriesSchemes: askedSchemes.ios,
    },
  },
  android: {
    package: id,
    // Backups would carry the customer's data out of the phone.
    allowBackup: false,
    permissions: ['android.permission.SCHEDULE_EXACT_ALARM'],
    blockedPermissions: unusedPermissions,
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

const withQueries = withAndroidManifest(config, project => {
  const { manifest } = project.modResults;
  const intent = askedSchemes.android.map(scheme => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));
  manifest.queries = [...(manifest.queries ?? []), { intent }];
  return project;
});

export default withInfoPlist(withQueries, project => {
  // The toolkit adds "fetch", for regular work in the background, of which there is none.
  project.modResults.UIBackgroundModes = ['remote-notification'];
  return project;
});
