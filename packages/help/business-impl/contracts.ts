import type { FlagValue } from '@zq-bc/ports';

export interface HelpItem {
  title: string;
  /** The item's name in analytics events. */
  analyticsEvent: string;
  /** Which text the item opens. */
  page: string;
}

export interface HelpPage {
  title: string;
  /** The text below the title. */
  html: string;
}

export interface HelpController {
  getItems(): Promise<HelpItem[]>;
  /** Nothing for an unknown page. */
  getPage(page: string): HelpPage | undefined;
  navigateToHelpWebView(item: HelpItem): void;
  navigateToHelpPrivacyPolicy(): void;
  sendEvent(name: string, params?: Record<string, unknown>): Promise<void>;
}

export interface ContactItem {
  label: string;
  icon: 'PhoneIcon' | 'MailIcon';
  type: 'phone' | 'email';
}

export interface ContactController {
  /** In the order in which they are shown. */
  getContactItems(): Map<string, ContactItem>;
  /** When somebody answers. */
  getContactInfo(): Promise<string>;
  /** The address that dials the number or writes to the mailbox. */
  action(item: Pick<ContactItem, 'label' | 'type'>): string;
}

export interface ExchangeAndReturnConditions {
  chit: string;
  description: string;
  difference: string;
  package: string;
  warning: string;
}

export interface ExchangeAndReturnConditionsController {
  getContent(): Promise<ExchangeAndReturnConditions>;
  navigateToHelpExchangeAndReturn(): void;
  navigateToHelpRefund(): void;
  sendEvent(name: string, params?: Record<string, unknown>): Promise<void>;
}

export interface PrivacyPolicyController {
  /** The address of the policy's PDF. */
  getLink(): Promise<string>;
}

/** Screens pass the test ids and accessibility props of their elements through it. */
export interface AccessibilityTestIDController {
  setProps<Props extends object>(props: Props): Props;
}

export interface HelpRepository {
  getItems(): Promise<HelpItem[]>;
  getPage(page: string): HelpPage | undefined;
}

export interface ContactRepository {
  getContactItems(): Map<string, ContactItem>;
  getContactInfo(key: string): Promise<string>;
}

export interface ExchangeAndReturnConditionsRepository {
  getContent(): Promise<FlagValue>;
}

interface ScreenNavigation {
  navigate(): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'help/help-home': undefined;
    'help/help-webview': HelpItem;
    'help/help-privacy-policy': undefined;
    'help/contact-page': undefined;
    'help/exchange-return-conditions': undefined;
  }

  interface Registrations {
    HelpController: HelpController;
    ExchangeAndReturnConditionsController: ExchangeAndReturnConditionsController;
    ContactHelpController: ContactController;
    AccessibilityTestIDController: AccessibilityTestIDController;
    HelpScreenNavigation: ScreenNavigation;
    ContactScreenNavigation: ScreenNavigation;
    ExchangeReturnConditionsScreenNavigation: ScreenNavigation;
    HelpRepository: HelpRepository;
    ContactRepository: ContactRepository;
    PrivacyPolicyController: PrivacyPolicyController;
    ExchangeAndReturnConditionsRepository: ExchangeAndReturnConditionsRepository;
  }
}
