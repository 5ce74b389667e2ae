import { mkdirSync, writeFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const purposes = {
  app: 'NSPrivacyCollectedDataTypePurposeAppFunctionality',
  analytics: 'NSPrivacyCollectedDataTypePurposeAnalytics',
};

/** What the shop learns of its customers; the vendors' kits tell of their own part. */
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

export const privacyManifest = {
  NSPrivacyCollectedDataTypes: Object.entries(collected).map(([type, reasons]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: type !== 'CrashData',
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: reasons,
  })),
};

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
