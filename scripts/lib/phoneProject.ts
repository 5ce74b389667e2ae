import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const SETTINGS_FILE = 'build-settings.json';

/**
 * What the phone's project was made with. Gradle and Xcode read the app's configuration once more, from shells that may
 * know nothing of it; for all others it is the shell that counts.
 */
export function readProjectSettings(): Record<string, string> | undefined {
  const isProjectsBuild = process.argv.some(word => /^export:embed$|\bgetAppConfig\.js$/.test(word));
  if (!isProjectsBuild) return undefined;
  const platform = process.argv.includes('ios') ? 'ios' : 'android';
  return JSON.parse(readFileSync(`${platform}/${SETTINGS_FILE}`, 'utf8'));
}

export function withProjectSettings(config: ExpoConfig, settings: Record<string, string>): ExpoConfig {
  const platforms = ['android', 'ios'] as const;
  return platforms.reduce(
    (before, platform) =>
      withDangerousMod(before, [
        platform,
        project => {
          const file = `${project.modRequest.platformProjectRoot}/${SETTINGS_FILE}`;
          writeFileSync(file, JSON.stringify(settings, null, 2));
          return project;
        },
      ]),
    config,
  );
}

const purposes = {
  app: 'NSPrivacyCollectedDataTypePurposeAppFunctionality',
  analytics: 'NSPrivacyCollectedDataTypePurposeAnalytics',
};

/** What the app learns of its customers; the vendors' kits tell of their own part. */
const collected = {
  Name: [purposes.app],
  EmailAddress: [purposes.app],
  PhoneNumber: [purposes.app],
  PhysicalAddress: [purposes.app],
  PaymentInfo: [purposes.app],
  Health: [purposes.app],
  PhotosorVideos: [purposes.app],
  PreciseLocation: [purposes.app],
  CustomerSupport: [purposes.app],
  PurchaseHistory: [purposes.app, purposes.analytics],
  SearchHistory: [purposes.app, purposes.analytics],
  UserID: [purposes.app, purposes.analytics],
  DeviceID: [purposes.app, purposes.analytics],
  ProductInteraction: [purposes.analytics],
  CrashData: [purposes.analytics],
};

/** The loyalty programme knows nothing of its members' health. */
export const privacyManifest = (isZolt: boolean) => ({
  NSPrivacyCollectedDataTypes: Object.entries(collected)
    .filter(([type]) => !isZolt || type !== 'Health')
    .map(([type, reasons]) => ({
      NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
      NSPrivacyCollectedDataTypeLinked: type !== 'CrashData',
      NSPrivacyCollectedDataTypeTracking: false,
      NSPrivacyCollectedDataTypePurposes: reasons,
    })),
});

const stores = ['root', 'file', 'database', 'sharedpref', 'external'];
const excluded = stores.map(domain => `    <exclude domain="${domain}" path="."/>`).join('\n');
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${excluded}
  </cloud-backup>
  <device-transfer>
${excluded}
  </device-transfer>
</data-extraction-rules>
`;

/** From Android 12 on `allowBackup` no longer keeps the app's stores out of the copy that a new phone gets. */
export function withoutTransfer(config: ExpoConfig): ExpoConfig {
  const withRules = withDangerousMod(config, [
    'android',
    project => {
      const folder = `${project.modRequest.platformProjectRoot}/app/src/main/res/xml`;
      mkdirSync(folder, { recursive: true });
      writeFileSync(`${folder}/data_extraction_rules.xml`, rules);
      return project;
    },
  ]);
  return withAndroidManifest(withRules, project => {
    const [application] = project.modResults.manifest.application ?? [];
    if (application) application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return project;
  });
}
