import { getAttributionId, initialise } from '~/platform/attribution';
import { AnalyticsService } from '../analytics';
import { Container } from '../container';
import { AppInfoService, EnvironmentService } from '../environment';
import { LocalDataSource } from '../storage';

/** Tells analytics the attribution service's id of this device, and keeps the first one for the screens. */
async function AppsFlyerSetting(): Promise<void> {
  try {
    const id = await getAttributionId();
    const storage = Container.get(LocalDataSource);
    const known = await storage.get('appsFlyerUID');
    Container.get(AnalyticsService).setUserProperty('af_id', id);
    if (!known) await storage.set('appsFlyerUID', id);
  } catch (error) {
    console.warn('AppsFlyerSetting error', error);
  }
}

export async function setAppsFlyerOptions(): Promise<void> {
  try {
    const options = {
      devKey: Container.get(EnvironmentService).getString('APPSFLYER_DEV_KEY'),
      isDebug: false,
      onDeepLinkListener: true,
      onInstallConversionDataListener: true,
      appId: AppInfoService.getId(),
      timeToWaitForATTUserAuthorization: 10,
    };
    void AppsFlyerSetting();
    await initialise(options);
  } catch (error) {
    console.log('AppsFlyer Error: ', error);
  }
}
