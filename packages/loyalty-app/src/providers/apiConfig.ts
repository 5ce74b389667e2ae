import { platform } from '../platform';

export interface Named {
  name: string;
  value: string;
}

export interface BusinessMessage {
  type: string;
  title: string;
  message: string;
}

/** The value of this name in a list of the programme's; an empty text when there is none. */
export function find(list: unknown, wanted: string, by = 'name'): string {
  const entry = Array.isArray(list) ? list.find(each => each[by] === wanted) : undefined;
  return entry?.value || '';
}

/** Rules come as yes and no, or as the text of it. */
const isOn = (rules: unknown, name: string) => String(find(rules, name)) === 'true';

const listOf = <Entry>(list: unknown): Entry[] => (Array.isArray(list) ? list : []);

/** The settings that the programme hands out, from its document of them. */
export function toConfig(document: object) {
  const {
    urls,
    partners_urls,
    businessRules,
    appConfiguration,
    credentials,
    ...lists
  }: Record<string, unknown> = { ...document };
  const { chatbot, sec4u } = Object(credentials);
  const help = find(urls, 'rightNow');
  return {
    bannersUrl: find(urls, 'banners'),
    imagesUrl: find(urls, 'images'),
    productsUrl: find(urls, 'products'),
    partnersUrl: find(urls, 'partners'),
    docsUrl: find(urls, 'docs'),
    rightNowUrl: help && `${help}?page=`,
    rightNowChat: help && `${help}?page=chat`,
    rightNowForm: help && `${help}?page=ask`,
    vunnUrl: find(partners_urls, 'vunn'),
    voucherRedeemIos: find(urls, 'voucherRedeemIos'),
    whatsappUrl: find(urls, 'whatsapp'),
    qrCode: find(urls, 'qRcode'),
    deeplink: find(urls, 'deeplink'),
    prefixDeeplink: find(urls, 'prefixDeeplink'),
    MGMEnabled: isOn(businessRules, 'MGMEnabled'),
    MGMEnabledEmb: isOn(businessRules, 'MGMEnabledEmb'),
    businessRules: listOf<Named>(businessRules),
    businessMessages: listOf<BusinessMessage>(lists.businessMessages),
    socialNetworks: listOf<Named>(lists.socialNetworks),
    appStores: listOf<Named>(lists.appStores ?? defaultStores()),
    appStoresLatestVersion: listOf<Named>(lists.appStoresLatestVersion),
    partnersAppStore: listOf<Named>(lists.partnersAppStore),
    partnersGooglePlay: listOf<Named>(lists.partnersGooglePlay),
    partnersUrls: listOf<Named>(partners_urls),
    chatbot: {
      key: chatbot?.chatBotKey as string | undefined,
      url: chatbot?.chatBotUrl as string | undefined,
    },
    clientId: sec4u as string | undefined,
    appConfiguration: {
      sec4uSdkSecretKey: find(appConfiguration, 'sec4uSdkSecretKey', 'key'),
      tempestApiKey: find(appConfiguration, 'tempestApiKey', 'key'),
    },
    autoRedeemProducts: (find(appConfiguration, 'autoRedeemProducts', 'key') || []) as string[],
  };
}

const defaultStores = (): Named[] => [
  { name: 'android', value: platform().settings.ZOLT_GOOGLE_PLAY_URL },
  { name: 'ios', value: platform().settings.ZOLT_APP_STORE_URL },
];

export type ApiConfig = ReturnType<typeof toConfig>;

/** Until the programme has answered */
export const initialConfig = (): ApiConfig => ({
  ...toConfig({}),
  clientId: '',
  chatbot: { key: '', url: '' },
});
