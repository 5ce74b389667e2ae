import * as remoteConfig from '~/platform/remoteConfig';
import { remoteConfigDefaults } from './remoteConfigDefaults';

type Defaults = typeof remoteConfigDefaults;
type KeyOf<T> = { [Key in keyof Defaults]: Defaults[Key] extends T ? Key : never }[keyof Defaults];

export type RemoteConfigKey = keyof Defaults;
export type BooleanKey = KeyOf<boolean>;

function currentValue(key: RemoteConfigKey): remoteConfig.ConfigValue | undefined {
  return remoteConfig.getRemoteValue(key) ?? remoteConfigDefaults[key];
}

/** Feature switches, texts and settings that can change without a new version of the app. */
export class RemoteConfigService {
  /** Takes the newest values into force; until then those of the last start hold. */
  async fetchAndActivate(minimumFetchIntervalMillis?: number): Promise<void> {
    if (minimumFetchIntervalMillis) remoteConfig.setMinimumFetchInterval(minimumFetchIntervalMillis);
    await remoteConfig.fetchAndActivate();
  }

  getBoolean(key: BooleanKey): boolean {
    const value = currentValue(key);
    return typeof value === 'string' ? value === 'true' : Boolean(value);
  }

  getNumber(key: KeyOf<number>): number {
    return Number(currentValue(key)) || 0;
  }

  getString(key: KeyOf<string>): string {
    return String(currentValue(key) ?? '');
  }

  /** Fails when the key's text is no JSON. */
  getJSON<T>(key: KeyOf<string>): T {
    return JSON.parse(this.getString(key));
  }
}
