import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withInfoPlist } from 'expo/config-plugins';
import { readBuildEnvironment } from './environment.ts';
import { version } from './package.json' with { type: 'json' };
import { withAndroidCode } from './scripts/lib/androidCode.ts';
import {
  privacyManifest,
  readProjectSettings,
  withoutTransfer,
  withProjectSettings,
} from './scripts/lib/phoneProject.ts';
import { embeddedFonts } from './src/assets/fonts/embeddedFonts.ts';

const environment = readBuildEnvironment(readProjectSettings() ?? process.env);

/** The shop under each brand, and the loyalty programme's own app, which must not install over them. */
const apps = {
  calmitov: { name: 'Calmitov', id: environment.APP_PACKAGE, brandColor: '#EB0017' },
  calmiquor: { name: 'Calmiquor', id: environment.APP_PACKAGE, brandColor: '#007F8C' },
  zolt: { name: 'Zolt', id: environment.ZOLT_ANDROID_PACKAGE, brandColor: '#6A2BD9' },
};
const isZolt = environment.DIST === 'app';
const brand = environment.APP_NAME === 'CALMIQUOR' ? 'calmiquor' : 'calmitov';
const slug = isZolt ? 'zolt' : brand;
const { name, id, brandColor } = apps[slug];
const brandAssets = `./src/assets/${slug}`;
const splash = { image: `${brandAssets}/icon-foreground.png`, backgroundColor: brandColor, imageWidth: 240 };

/** Whose addresses the phone may open in the app: the app's own, the brand's site and the attribution service's. */
const linkedHosts = isZolt
  ? [new URL(environment.ZOLT_CAMPAIGN_URL).host]
  : [environment.DEEPLINK_URL_NAME, environment.DEEPLINK_URL_NAME_SITE, environment.DEEPLINK_APPSFLYER_URL];
const schemes = isZolt
  ? [environment.ZOLT_SCHEME]
  : [environment.DEEPLINK_SCHEMA, environment.DEEPLINK_APPSFLYER_SCHEMA];

/** What members read when the phone asks them for a permission; the shop's texts follow below. */
const zoltReasons = {
  NSCameraUsageDescription: 'Para ler os cupons das suas compras.',
  NSMicrophoneUsageDescription: 'Para você falar com a Central de Ajuda.',
  NSLocationWhenInUseUsageDescription: 'Para mostrar lojas perto de você.',
  NSUserTrackingUsageDescription: 'Com a sua permissão, mostramos prêmios que combinam com você.',
};

/** The app asks for less than the module could. */
const unusedLocation = {
  locationAlwaysPermission: false,
  locationAlwaysAndWhenInUsePermission: false,
  locationFullAccuracyPermission: false,
  motionUsagePermission: false,
};

/** Both systems tell an app only of those other apps that it names here: maps, mail, calls, the benefit programme's own. */
const askedSchemes = {
  ios: [
    'maps',
    'comgooglemaps',
    'waze',
    'message',
    'googlegmail',
    'ms-outlook',
    'ymail',
    'whatsapp',
    'benvira',
  ],
  android: ['google.navigation', 'waze', 'tel', 'mailto', 'whatsapp', 'benvira'],
};

/** `src/platform/mailInbox.ts` opens it by its name. */
const mailApp = 'com.google.android.gm';

/** Libraries ask for these, for what the app doesn't do. */
const unusedPermissions = [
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
  name,
  slug,
  version,
  scheme: schemes,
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
    buildNumber: environment.BUILD_NUMBER || '1',
    supportsTablet: false,
    privacyManifests: privacyManifest(isZolt),
    // A dose's notice rings in spite of a Focus, and isn't kept for the daily summary.
    entitlements: isZolt ? {} : { 'com.apple.developer.usernotifications.time-sensitive': true },
    associatedDomains: linkedHosts.map(host => `applinks:${host}`),
    infoPlist: {
      // The language of what the system itself shows in the app.
      CFBundleDevelopmentRegion: 'pt-BR',
      CFBundleLocalizations: ['pt-BR'],
      NSCameraUsageDescription: 'Para fotografar receitas e ler cartões e códigos de barras.',
      NSMicrophoneUsageDescription: 'Para você buscar produtos por voz.',
      NSSpeechRecognitionUsageDescription: 'Para entender o produto que você diz na busca por voz.',
      NSPhotoLibraryUsageDescription: 'Para você anexar a foto de uma receita.',
      // Web pages offer it for each of their pictures, and without this text iPhones end the app then.
      NSPhotoLibraryAddUsageDescription: 'Para salvar imagens nas suas fotos.',
      NSLocationWhenInUseUsageDescription: 'Para mostrar preços, entregas e lojas perto de você.',
      NSUserTrackingUsageDescription: 'Com a sua permissão, mostramos ofertas que combinam com você.',
      LSApplicationQueriesSchemes: askedSchemes.ios,
      ...(isZolt && zoltReasons),
    },
  },
  android: {
    package: id,
    versionCode: Number(environment.BUILD_NUMBER || 1),
    // Backups would carry the customer's data out of the phone.
    allowBackup: false,
    permissions: [
      // Tells the phone's own address, which the acceptance of terms records.
      'android.permission.ACCESS_WIFI_STATE',
      // Without it Android's web views have no microphone, whatever the customer allows.
      'android.permission.MODIFY_AUDIO_SETTINGS',
      // Doses ring on time; the loyalty programme has none.
      ...(isZolt ? [] : ['android.permission.SCHEDULE_EXACT_ALARM']),
    ],
    // What the phone is reached by; the local back end sends no messages through it.
    googleServicesFile: environment.GOOGLE_SERVICES_FILE || undefined,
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

const withOwnCode = withAndroidCode(withoutTransfer(withProjectSettings(config, environment)));

const withQueries = withAndroidManifest(withOwnCode, project => {
  const { manifest } = project.modResults;
  const intent = askedSchemes.android.map(scheme => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));
  manifest.queries = [...(manifest.queries ?? []), { package: [{ $: { 'android:name': mailApp } }], intent }];
  return project;
});

export default withInfoPlist(withQueries, project => {
  // The toolkit adds "fetch", for regular work in the background, of which there is none.
  project.modResults.UIBackgroundModes = ['remote-notification'];
  return project;
});
