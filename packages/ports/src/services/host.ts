import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';

export interface Logger {
  success(message: string): void;
  error(message: string, error?: unknown): void;
  log(message: string): void;
}

export interface Analytics {
  logEvent(name: string, params?: Record<string, unknown>): Promise<void>;
}

/** Settings of outside services that packages speak to themselves. */
export type EnvironmentKey =
  | `AZURE_AD_${'CLIENT_ID' | 'HOST' | 'REDIRECT_URL' | 'USER_FLOW_POLICY'}`
  | `RECAPTCHA_${'DOMAIN' | 'LOGIN_SITEKEY' | 'RECOVER_PASSWORD_SITEKEY'}`
  | `GEOCODE_API_${'KEY' | 'URL'}`
  | 'ADHERENCE_REGULATION_URL'
  | 'DOCUMENT_VIEWER_URL'
  | 'PRIVACY_POLICY_URL';

/** The build and its environment. */
export interface EnvironmentConfig {
  /** The brand, "Calmiquor" or "Calmitov". */
  getFlagName(): string;
  getBaseUrl(): string;
  getApiKey(): string;
  getAppVersion(): string;
  getByKey(key: EnvironmentKey): string;
}

export interface FlagValue {
  asBoolean: boolean;
  asNumber: number;
  asString: string;
}

/** Remote config. */
export interface FeatureFlag {
  get(key: string): FlagValue;
}

/** Remote documents. */
export interface DocumentDatabase {
  getById<Data extends object>(collection: string, id: string): Promise<Data | undefined>;
}

/** Values that outlive the run, under keys that begin with the package's own name ("@benefit:…"). */
export interface CacheStore {
  /** `ttl` in milliseconds; without it the value never expires. */
  set(key: string, value: unknown, options?: { ttl?: number }): Promise<void>;
  get<Value>(key: string): Promise<Value | undefined>;
  isStale(key: string): Promise<boolean>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}

export interface LocalNotification {
  title: string;
  description: string;
  /** When to show it, in milliseconds since the epoch. */
  timestamp: number;
  data: {
    /** Groups a feature's notifications; a press opens the feature by it. */
    boundedContext: string;
    /** What the phone's settings call the group. */
    displayName: string;
  };
}

export interface Notifications {
  createNotification(notification: LocalNotification): Promise<void>;
  cancelAllNotificationsByBoundedContext(context: string): Promise<void>;
}

export type SvgComponent = ComponentType<SvgProps>;

export interface BottomBarFactory {
  get(): ReactElement;
}

/** Keeps its content clear of the on-screen keyboard. */
export interface KeyboardAvoidingViewFactory {
  create(content: ReactNode): ReactElement;
}

export interface BottomSheetProps {
  title?: string;
  children: ReactNode;
  onClose: () => void;
}
