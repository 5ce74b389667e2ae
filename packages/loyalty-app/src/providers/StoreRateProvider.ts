import { storage } from '../core/storage';
import { platform } from '../platform';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';

const askedStorage = storage('@evaluationStore');

function useStoreRateValue() {
  const { Rate, AndroidMarket } = useParams();
  return {
    /** Asks the member to rate the programme's own app, once on each device. */
    async rateInApp(): Promise<void> {
      if (!Rate || (await askedStorage.getItem()) !== undefined) return;
      const { ZOLT_APPLE_ID, ZOLT_ANDROID_PACKAGE } = platform().settings;
      Rate.rate(
        {
          AppleAppID: ZOLT_APPLE_ID,
          GooglePackageName: ZOLT_ANDROID_PACKAGE,
          preferredAndroidMarket: AndroidMarket?.Google,
          preferInApp: true,
          openAppStoreIfInAppFails: false,
        },
        () => {},
      );
      await askedStorage.setItem('true');
    },
  };
}

export const [StoreRateProvider, useStoreRate] = createProvider(useStoreRateValue);
