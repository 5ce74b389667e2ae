/** The routes of the help screens. They are the screens' deep-link paths as well. */
export const routes = {
  home: 'help/help-home',
  webView: 'help/help-webview',
  privacyPolicy: 'help/help-privacy-policy',
  contact: 'help/contact-page',
  exchangeReturnConditions: 'help/exchange-return-conditions',
};
