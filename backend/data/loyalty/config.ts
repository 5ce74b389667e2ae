const DOCUMENT_HOST = 'loyalty';

/** The programme's settings, as its app reads them; addresses lead to this server. */
export const createConfig = (origin: string) => ({
  urls: [
    { name: 'images', value: `${origin}/${DOCUMENT_HOST}/pictures` },
    { name: 'banners', value: `${origin}/${DOCUMENT_HOST}/files` },
    { name: 'products', value: origin },
    { name: 'partners', value: `${origin}/${DOCUMENT_HOST}/pictures` },
    { name: 'docs', value: `${origin}/${DOCUMENT_HOST}/papers` },
    { name: 'rightNow', value: `${origin}/${DOCUMENT_HOST}/help` },
    { name: 'voucherRedeemIos', value: `${origin}/${DOCUMENT_HOST}/help?page=voucher` },
    { name: 'whatsapp', value: 'https://wa.me/551130030000' },
    { name: 'qRcode', value: `${origin}/${DOCUMENT_HOST}/help?page=qrcode` },
    { name: 'deeplink', value: 'zolt://home' },
    { name: 'prefixDeeplink', value: 'zolt://' },
  ],
  partners_urls: [{ name: 'vunn', value: `${origin}/${DOCUMENT_HOST}/partners/vunn` }],
  businessRules: [
    { name: 'MGMEnabled', value: true },
    { name: 'MGMEnabledEmb', value: true },
    { name: 'MenuMyVouchersEnabled', value: true },
    { name: 'MenuKepCoinWelcomeEnabled', value: true },
    { name: 'MenuP2PEnabled', value: true },
    { name: 'MenuTransfVunnEnabled', value: true },
    { name: 'MenuRequestVoucherEnabled', value: true },
    { name: 'MenuZoltPDVEnabled', value: true },
    { name: 'MenuRedempZoltEnabled', value: true },
    { name: 'MenuAccrualZoltEnabled', value: true },
  ],
  appConfiguration: [
    { key: 'sec4uSdkSecretKey', value: 'local-fingerprint-key' },
    { key: 'tempestApiKey', value: 'local-tempest-key' },
    { key: 'autoRedeemProducts', value: [] },
  ],
  credentials: {
    chatbot: { chatBotKey: 'local-chat-key', chatBotUrl: `${origin}/${DOCUMENT_HOST}/chat` },
    sec4u: 'mobile-zolt',
  },
  businessMessages: [
    {
      type: 'Availability',
      title: 'Estamos em manutenção',
      message: 'Voltamos em alguns minutos.',
    },
    {
      type: 'MGMmessages',
      title: 'Indique e ganhe',
      message: 'Convide amigos para a Zolt e ganhe pontos na primeira troca de cada um.',
    },
  ],
  socialNetworks: [
    { name: 'instagram', value: 'https://www.instagram.com/zolt.exemplo' },
    { name: 'facebook', value: 'https://www.facebook.com/zolt.exemplo' },
    { name: 'youtube', value: 'https://www.youtube.com/@zolt.exemplo' },
    { name: 'linkedin', value: 'https://www.linkedin.com/company/zolt.exemplo' },
  ],
  appStores: [
    { name: 'android', value: 'https://play.google.com/store/apps/details?id=br.exemplo.zolt' },
    { name: 'ios', value: 'https://apps.apple.com/br/app/id1000000001' },
  ],
  appStoresLatestVersion: [
    { name: 'android', value: '1.0.0' },
    { name: 'ios', value: '1.0.0' },
  ],
  partnersAppStore: [
    { name: 'CT', value: 'https://apps.apple.com/br/app/id1000000002' },
    { name: 'QU', value: 'https://apps.apple.com/br/app/id1000000003' },
  ],
  partnersGooglePlay: [
    { name: 'CT', value: 'https://play.google.com/store/apps/details?id=br.exemplo.calmitov' },
    { name: 'QU', value: 'https://play.google.com/store/apps/details?id=br.exemplo.calmiquor' },
  ],
});

/** What the programme's app may do; a key with "-embedded" speaks for the app inside a shop. */
export const features = [
  { key: 'multItens', value: true },
  { key: 'mgm', value: true },
  { key: 'affiliates', value: true },
  { key: 'cripto', value: true },
  { key: 'tax-receipt', value: false },
  { key: 'chatbot', value: true },
  { key: 'chatbot-embedded', value: false },
  { key: 'pin4digits', value: true },
  { key: 'enabledVoiceOnMFA', value: true },
  { key: 'partnerVLO', value: true },
  { key: 'enabledQrbOnline', value: true },
  { key: 'enabledLumiroZQ', value: true },
  { key: 'enabledLumiroOnline', value: true },
  { key: 'enabledLumiroCasteli', value: true },
];
