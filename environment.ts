/**
 * The build's settings, by name. A value comes from the shell's environment variable of the same name;
 * the ones here serve the local back end and are no secrets.
 */
const localSettings = (backend: string) => ({
  APP_NAME: 'CALMITOV',
  ENVIRONMENT: 'staging',
  BASE_URL: `${backend}/`,
  API_KEY: 'local-api-key',
  BRAND_SITE_SUFFIX: 'example',
  SITE_GRAPHQL_URL: `${backend}/site/graphql`,

  SENSEDIA_API_GATEWAY_BASE_URL: `${backend}/gateway/`,
  SENSEDIA_API_GATEWAY_TOKEN_URL: `${backend}/gateway/token`,
  SENSEDIA_API_GATEWAY_USERNAME: 'local-gateway-user',
  SENSEDIA_API_GATEWAY_PASSWORD: 'local-gateway-password',

  CRYPTO_KEY: 'local-crypto-key',
  CRYPTO_SALT: 'local-crypto-salt',
  CARD_CODE_INITIALIZATION_VECTOR: 'localvec',

  DEEPLINK_SCHEMA: 'quorcalmitov',
  DEEPLINK_URL_NAME: 'app.calmitov.example',
  DEEPLINK_URL_NAME_SITE: 'www.calmitov.example',
  DEEPLINK_PATH_PREFIX: '/',
  DEEPLINK_APPSFLYER_URL: 'calmitov.onelink.example',
  DEEPLINK_APPSFLYER_SCHEMA: 'calmitov',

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
  CHAT_BOT_PATH: '/chat',
  CHAT_BOT_NAME: 'local-bot',
  MASTER_BOT_ID: 'local-master-bot',
  CHANNEL_ADAPTOR_PATH: 'channel/',
  THEME: 'calmitov',
  BRAND_NAME: 'Calmitov',

  LINK_URL: `${backend}/search-events/`,
  SOURCE_APP: 'mobile',
  API_KEY_LINX: 'local-search-events-key',
  SECRET_KEY_LINX: 'local-search-events-secret',

  MAP_SITE_URL: `${backend}/map-site`,
  CARRIER_SITE_URL: `${backend}/carrier`,

  GEOCODE_API_URL: `${backend}/geocode?latlng=`,
  GEOCODE_API_KEY: 'local-geocode-key',

  MAP_TILES_URL: `${backend}/map-tiles/{z}/{x}/{y}.svg`,
  GOOGLE_MAPS_API_KEY: 'local-maps-key',

  APPSFLYER_DEV_KEY: 'local-attribution-key',
  PAGARME_API_KEY: 'local-card-gateway-key',

  PRESCRIPTION_SITE_URL: `${backend}/prescriptions`,
  ADHERENCE_REGULATION_URL: `${backend}/wp-content/uploads/2021/08/Regulamento-Sorvexa.pdf`,
  PRIVACY_POLICY_URL: `${backend}/wp-content/uploads/2021/08/Politica-de-Privacidade.pdf`,

  TIME_VUCCODE: '24',
  ENABLE_DEVELOPER_TOOLS: '1',
  DIST: '',
  ENV: 'staging',
});

const calmiquor: Partial<BuildEnvironment> = {
  DEEPLINK_SCHEMA: 'quorcalmiquor',
  DEEPLINK_URL_NAME: 'app.calmiquor.example',
  DEEPLINK_URL_NAME_SITE: 'www.calmiquor.example',
  DEEPLINK_APPSFLYER_URL: 'calmiquor.onelink.example',
  DEEPLINK_APPSFLYER_SCHEMA: 'calmiquor',
  THEME: 'calmiquor',
  BRAND_NAME: 'Calmiquor',
};

export type BuildEnvironment = ReturnType<typeof localSettings>;

/**
 * BACKEND_URL moves everything that the local back end plays. A build that the back end itself serves is made
 * with "{origin}", which stands for the address that the page came from.
 */
export function readBuildEnvironment(variables: Record<string, string | undefined>): BuildEnvironment {
  const defaults = {
    ...localSettings(variables.BACKEND_URL ?? 'http://localhost:4000'),
    ...(variables.APP_NAME === 'CALMIQUOR' ? calmiquor : {}),
  };
  const entries = Object.entries(defaults).map(([key, value]) => [key, variables[key] ?? value]);
  return Object.fromEntries(entries);
}
