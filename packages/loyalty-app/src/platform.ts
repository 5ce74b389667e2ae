import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A store of texts. What is the member's goes with the member. */
export interface TextStore {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** The phone's web view, or a frame in a browser, with a channel for texts. */
export interface WebViewProps {
  /** Only phones can load a page anew. */
  ref?: Ref<{ postMessage(message: string): void; reload?(): void }>;
  source: { uri: string } | { html: string };
  title: string;
  style?: StyleProp<ViewStyle>;
  allowsInlineMediaPlayback?: boolean;
  androidLayerType?: 'none' | 'software' | 'hardware';
  showsVerticalScrollIndicator?: boolean;
  /** Tells how far a page has come; browsers say nothing of it. */
  onNavigationStateChange?: (page: { title: string; loading: boolean }) => void;
  onLoadEnd?: () => void;
  /** The page can't be loaded; browsers say nothing of it. */
  onError?: () => void;
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
}

/** The build's settings. A build is made for one environment and knows no other's addresses and keys. */
interface LoyaltySettings {
  /** "app" makes an app of its own; anything else the one that opens inside a shop. */
  DIST: string;
  ENV: string;
  ZOLT_API_URL: string;
  ZOLT_API_KEY: string;
  ZOLT_CRYPTO_URL: string;
  ZOLT_CRYPTO_API_KEY: string;
  ZOLT_PIN_API_KEY: string;
  ZOLT_AFFILIATES_API_KEY: string;
  ZOLT_CARD_GATEWAY_URL: string;
  ZOLT_CARD_GATEWAY_PUBLIC_KEY: string;
  ZOLT_IDENTITY_URL: string;
  ZOLT_ATTRIBUTION_KEY: string;
  ZOLT_CONTENT_URL: string;
  /** The programme's own app in the stores. */
  ZOLT_GOOGLE_PLAY_URL: string;
  ZOLT_APP_STORE_URL: string;
  ZOLT_ANDROID_PACKAGE: string;
  ZOLT_APPLE_ID: string;
  ZOLT_PARTNER_APPS: string;
  ZOLT_TAX_RECEIPT_URL: string;
  /** Under this scheme, and on this site, links open the programme's own app. */
  ZOLT_SCHEME: string;
  ZOLT_CAMPAIGN_URL: string;
  /** The site whose name the check for robots runs under, and that check's key. */
  APP_ID: string;
  RECAPTCHA_KEY: string;
  /** The programme's telephone numbers as members read them: in the state capitals, and free from everywhere else. */
  ZOLT_SERVICE_PHONE: string;
  ZOLT_SERVICE_FREE_PHONE: string;
}

/** How a member signs in at the identity service, which a renewal of the tokens repeats. */
export interface AuthConfig {
  clientId: string;
  redirectUrl: string;
  scopes: string[];
  serviceConfiguration: {
    authorizationEndpoint: string;
    tokenEndpoint: string;
    revocationEndpoint: string;
    endSessionEndpoint: string;
  };
  additionalParameters: Record<string, string>;
}

/** What the sign-in pages give, and the tokens are had for */
export interface SignInProof {
  code: string;
  code_verifier: string;
}

/** The identity service's own pages, in the phone's browser. */
export interface SignInPages {
  /** Where they lead back to */
  redirectUrl: string;
  /** Fails when the member isn't let in, or gives up. Where the pages lead back by a link, it gives nothing. */
  open(config: AuthConfig): Promise<SignInProof | undefined>;
  /** Told when such a link ends the sign-in that was begun last, be it before this start of the app. */
  onReturn?(listener: (config: AuthConfig, proof: SignInProof) => void): () => void;
}

/** What the programme's app needs of whoever shows it. */
export interface Platform {
  settings: LoyaltySettings;
  store: TextStore;
  /** Ciphered on phones. */
  secrets: TextStore;
  WebView: ComponentType<WebViewProps>;
  /** Told of the phone's back button and the browser's Escape key, the latest listener first, until one answers true. */
  onBackButton(listener: () => boolean): () => void;
  /** Told how many screens lie one over the other, and how many did before. */
  onScreens(count: number, before: number): void;
  /** What tells this device from others for the checks against fraud. */
  getFingerprint(secretKey: string): Promise<string>;
  createId(): string;
  /** The device's own in its network */
  getIpAddress(): Promise<string>;
  /** Whether the device has a network, as far as it knows */
  isConnected(): Promise<boolean>;
  /** Told at once and on each change whether it has. */
  onConnectivityChange(listener: (isConnected: boolean) => void): () => void;
  /** Gives the strip under the status bar the colour of the screen in front. Its own app does so by itself. */
  paintStatusBar?(color: string): void;
  /** Told when the programme no longer takes the token that the host has handed in. */
  onTokenRefused(): void;
  reportAnalytics(record: object): void;
  reportCrash(message: string, fields: Record<string, string>): void;
  /** Only the programme's own app signs members in. */
  signInPages?: SignInPages;
  /** Travels with all later crash reports of the programme's own app. */
  tagCrashReports?(tag: string, value: string): void;
  /** Whose crashes they are; an empty text for nobody's */
  identifyCrashReports?(memberId: string): void;
}

let lent: Platform | undefined;

export function lendPlatform(platform: Platform): void {
  lent = platform;
}

export function platform(): Platform {
  if (!lent) throw new Error('Call lendPlatform before anything else of the loyalty programme');
  return lent;
}
