export { ChatBotPage } from './ChatBotPage';
export { HelpZolt } from './HelpZolt';
export { HelpZoltCategory } from './HelpZoltCategory';
export { HelpZoltWebview } from './HelpZoltWebview';
export { SupportPhone } from './SupportPhone';
export { WebViewPage } from './WebViewPage';
