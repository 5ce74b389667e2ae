/** The build's settings, by name. A value comes from the shell's environment variable of the same name, else from here. */
const ownSettings = {
  APP_NAME: 'CALMITOV',
  ENVIRONMENT: 'staging',
  DEEPLINK_SCHEMA: 'quorcalmitov',
  DEEPLINK_PATH_PREFIX: '/',
  DEEPLINK_APPSFLYER_SCHEMA: 'calmitov',
  CHAT_BOT_PATH: '/chat',
  CHANNEL_ADAPTOR_PATH: 'channel/',
  THEME: 'calmitov',
  BRAND_NAME: 'Calmitov',
  SOURCE_APP: 'mobile',
  TIME_VUCCODE: '24',
  /** "1" shows the page that sends the app's requests, and with them the session, to another address. */
  ENABLE_DEVELOPER_TOOLS: '',
  DIST: '',
  ZOLT_SCHEME: 'zolt',
  /** The three digits that are dialled before `ZOLT_SERVICE_PHONE`. */
  ZOLT_SERVICE_DIAL_PREFIX: '011',
};

/** These serve the local back end and are no secrets. Builds for customers bring their own. */
const localSettings = (backend: string) => ({
  BASE_URL: `${backend}/`,
  API_KEY: 'local-api-key',
  BRAND_SITE_SUFFIX: 'example',
  /** For how many milliseconds a start relies on the remote configuration that the phone has. */
  REMOTE_CONFIG_INTERVAL: '0',
  SITE_GRAPHQL_URL: `${backend}/site/graphql`,

  SENSEDIA_API_GATEWAY_BASE_URL: `${backend}/gateway/`,
  SENSEDIA_API_GATEWAY_TOKEN_URL: `${backend}/gateway/token`,
  SENSEDIA_API_GATEWAY_USERNAME: 'local-gateway-user',
  SENSEDIA_API_GATEWAY_PASSWORD: 'local-gateway-password',

  CRYPTO_KEY: 'local-crypto-key',
  CRYPTO_SALT: 'local-crypto-salt',
  CARD_CODE_INITIALIZATION_VECTOR: 'localvec',

  DEEPLINK_URL_NAME: 'app.calmitov.example',
  DEEPLINK_URL_NAME_SITE: 'www.calmitov.example',
  DEEPLINK_APPSFLYER_URL: 'calmitov.onelink.example',

  AZURE_AD_HOST: `${backend}/b2c/`,
  AZURE_AD_CLIENT_ID: 'local-b2c-client',
  AZURE_AD_REDIRECT_URL: `${backend}/b2c/redirect`,
  AZURE_AD_USER_FLOW_POLICY: 'B2C_1_signin',

  RECAPTCHA_SITEKEY: 'local-recaptcha',
  RECAPTCHA_DOMAIN: `${backend}/`,
  RECAPTCHA_SCRIPT_URL: `${backend}/recaptcha/enterprise.js`,
  RECAPTCHA_LOGIN_SITEKEY: 'local-recaptcha-login',
  RECAPTCHA_RECOVER_PASSWORD_SITEKEY: 'local-recaptcha-recover',

  CHAT_BOT_BASE_URL: `${backend}/`,
  CHAT_BOT_NAME: 'local-bot',
  MASTER_BOT_ID: 'local-master-bot',

  LINK_URL: `${backend}/search-events/`,
  API_KEY_LINX: 'local-search-events-key',
  SECRET_KEY_LINX: 'local-search-events-secret',

  MAP_SITE_URL: `${backend}/map-site`,
  CARRIER_SITE_URL: `${backend}/carrier`,

  GEOCODE_API_URL: `${backend}/geocode?latlng=`,
  GEOCODE_API_KEY: 'local-geocode-key',

  MAP_TILES_URL: `${backend}/map-tiles/{z}/{x}/{y}.svg`,
  GOOGLE_MAPS_API_KEY: 'local-maps-key',
  /** The file by which messages reach Android phones. */
  GOOGLE_SERVICES_FILE: '',

  APPSFLYER_DEV_KEY: 'local-attribution-key',
  PAGARME_API_KEY: 'local-card-gateway-key',
  PAGARME_URL: `${backend}/partner-cards`,

  PRESCRIPTION_SITE_URL: `${backend}/prescriptions`,
  ADHERENCE_REGULATION_URL: `${backend}/wp-content/uploads/2021/08/Regulamento-Sorvexa.pdf`,
  /** Shows a document to web views, which can't do that by themselves on every phone. */
  DOCUMENT_VIEWER_URL: `${backend}/viewer`,
  PRIVACY_POLICY_URL: `${backend}/wp-content/uploads/2021/08/Politica-de-Privacidade.pdf`,

  /** How customers reach each brand, and its app in the App Store. The texts of both are in every build. */
  CALMIQUOR_PHONE: '0800 001-2020',
  CALMIQUOR_EMAIL: 'atendimento@calmiquor.example',
  CALMIQUOR_SUBSCRIPTION_EMAIL: 'assinatura@calmiquor.example',
  CALMIQUOR_SITE: 'www.calmiquor.example',
  CALMIQUOR_APP_ID: '1000000001',
  CALMITOV_PHONE: '0800 002-3030',
  CALMITOV_EMAIL: 'atendimento@calmitov.example',
  CALMITOV_SUBSCRIPTION_EMAIL: 'assinatura@calmitov.example',
  CALMITOV_SITE: 'www.calmitov.example',
  CALMITOV_APP_ID: '1000000002',
  /** The phones' own name for the app. */
  APP_PACKAGE: 'br.example.calmitov',
  /** A whole number, higher with each build: the stores take each one once. */
  BUILD_NUMBER: '',

  /** A pharmacist answers there. */
  ADHERENCE_PHONE: '0800 003-4040',
  BENVIRA_GOOGLE_PLAY_URL: 'https://benvira.example/android',
  BENVIRA_APP_STORE_URL: 'https://benvira.example/ios',
  SUBSCRIPTION_CARRIER_URL: 'https://entregas.example/rastreio',

  // The loyalty programme's services, and its own app.
  /** The environment that it registers members and measures in. */
  ENV: 'staging',
  ZOLT_API_URL: `${backend}/`,
  ZOLT_API_KEY: '0123456789abcdef0123456789abcdef',
  ZOLT_CRYPTO_URL: `${backend}/`,
  ZOLT_CRYPTO_API_KEY: '123456789abcdef0123456789abcdef0',
  ZOLT_PIN_API_KEY: '23456789abcdef0123456789abcdef01',
  ZOLT_AFFILIATES_API_KEY: '3456789abcdef0123456789abcdef012',
  ZOLT_CARD_GATEWAY_URL: `${backend}/`,
  ZOLT_CARD_GATEWAY_PUBLIC_KEY: 'local-loyalty-card-gateway-key',
  ZOLT_IDENTITY_URL: `${backend}/identity`,
  ZOLT_CONTENT_URL: `${backend}/`,
  ZOLT_TAX_RECEIPT_URL: `${backend}/tax-receipts/`,
  /** As customers read it. */
  ZOLT_SERVICE_PHONE: '4004-0000',
  ZOLT_SERVICE_FREE_PHONE: '0800 400 0000',
  ZOLT_SERVICE_EMAIL: 'atendimento@zolt.example',
  ZOLT_ATTRIBUTION_KEY: 'localloyalty',
  ZOLT_CAMPAIGN_URL: 'https://app.zolt.example',
  APP_ID: 'app.zolt.example',
  RECAPTCHA_KEY: 'local-loyalty-recaptcha',
  ZOLT_GOOGLE_PLAY_URL: `${backend}/stores/android`,
  ZOLT_APP_STORE_URL: `${backend}/stores/ios`,
  ZOLT_ANDROID_PACKAGE: 'br.exemplo.zolt',
  ZOLT_APPLE_ID: '1000000001',
  /** Its partners' apps: Android's name for each, and its number in the App Store. */
  ZOLT_PARTNER_APPS: JSON.stringify({
    pomardoce: ['br.exemplo.pomardoce', '1000000004'],
    ultri: ['br.exemplo.ultri', '1000000005'],
    calmitov: ['br.exemplo.calmitov', '1000000002'],
    calmiquor: ['br.exemplo.calmiquor', '1000000003'],
    bexo: ['br.exemplo.bexo', '1000000006'],
  }),
});

const calmiquor = {
  DEEPLINK_SCHEMA: 'quorcalmiquor',
  DEEPLINK_APPSFLYER_SCHEMA: 'calmiquor',
  THEME: 'calmiquor',
  BRAND_NAME: 'Calmiquor',
};

const calmiquorHosts = {
  DEEPLINK_URL_NAME: 'app.calmiquor.example',
  DEEPLINK_URL_NAME_SITE: 'www.calmiquor.example',
  DEEPLINK_APPSFLYER_URL: 'calmiquor.onelink.example',
  APP_PACKAGE: 'br.example.calmiquor',
};

export type BuildEnvironment = typeof ownSettings & ReturnType<typeof localSettings>;

/**
 * BACKEND_URL moves everything that the local back end plays. A build that the back end itself serves is made
 * with "{origin}", which stands for the address that the page came from.
 */
export function readBuildEnvironment(variables: Record<string, string | undefined>): BuildEnvironment {
  const isCalmiquor = variables.APP_NAME === 'CALMIQUOR';
  const local = {
    ...localSettings(variables.BACKEND_URL ?? 'http://localhost:4000'),
    ...(isCalmiquor && calmiquorHosts),
  };
  const defaults = { ...ownSettings, ...(isCalmiquor && calmiquor), ...local };
  const entries = Object.entries(defaults).map(([key, value]) => [key, variables[key] ?? value]);
  const settings: BuildEnvironment = Object.fromEntries(entries);

  // Without a name the app takes the remote settings of production.
  const isForCustomers = !settings.ENVIRONMENT || settings.ENVIRONMENT === 'production';
  const missing = Object.entries(local).filter(([key, value]) => !variables[key] || variables[key] === value);
  if (isForCustomers && missing.length > 0)
    throw new Error(
      `A production build takes no local settings. Set ${missing.map(([key]) => key).join(', ')}.`,
    );
  if (isForCustomers && settings.ENABLE_DEVELOPER_TOOLS)
    throw new Error('A production build has no developer tools. Leave ENABLE_DEVELOPER_TOOLS out.');
  return settings;
}
