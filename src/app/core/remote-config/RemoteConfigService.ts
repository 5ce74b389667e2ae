import { flag, number, type Reader, text } from '~/platform/readers';
import * as remoteConfig from '~/platform/remoteConfig';
import { remoteConfigDefaults } from './remoteConfigDefaults';

type Defaults = typeof remoteConfigDefaults;
type KeyOf<T> = { [Key in keyof Defaults]: Defaults[Key] extends T ? Key : never }[keyof Defaults];

export type RemoteConfigKey = keyof Defaults;
export type BooleanKey = KeyOf<boolean>;

/** The key's value, or its default where somebody typed what can't be read as that. */
const currentValue = <T>(key: RemoteConfigKey, read: Reader<T>): T | undefined =>
  read(remoteConfig.getRemoteValue(key)) ?? read(remoteConfigDefaults[key]);

/** Feature switches, texts and settings that can change without a new version of the app. */
export class RemoteConfigService {
  /** Takes the newest values into force; until then those of the last start hold. */
  async fetchAndActivate(minimumFetchIntervalMillis?: number): Promise<void> {
    if (minimumFetchIntervalMillis) remoteConfig.setMinimumFetchInterval(minimumFetchIntervalMillis);
    await remoteConfig.fetchAndActivate();
  }

  getBoolean(key: BooleanKey): boolean {
    return currentValue(key, flag) ?? false;
  }

  getNumber(key: KeyOf<number>): number {
    return currentValue(key, number) ?? 0;
  }

  getString(key: KeyOf<string>): string {
    return currentValue(key, text) ?? '';
  }

  /** Fails when the key's text is no JSON, or none that can be read so. */
  getJSON<T>(key: KeyOf<string>, read: Reader<T>): T {
    const value = read(JSON.parse(this.getString(key)));
    if (value === undefined) throw new TypeError(`${key} holds something else`);
    return value;
  }
}
