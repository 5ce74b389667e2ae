import type { ScreenComponent } from '@zq-bc/ports';
import type { WebViewRequest } from '@zq-bc-account/business-impl/contracts';
import type { ComponentType, ReactElement, Ref } from 'react';

export interface LoginContentProps {
  /** What the customer has said already. */
  username?: string;
}

export interface LoginContentFactory {
  /** The login screen's content; `isB2C` asks for the pages of Azure AD B2C. */
  create(props: LoginContentProps, isB2C: boolean): ReactElement;
}

/** A page of another service. */
export type WebPage = ComponentType<{
  uri: string;
  title: string;
  onRequest?: (request: WebViewRequest) => void;
  onMessage?: (message: string) => void;
}>;

export interface ReCaptchaHandle {
  open(): void;
}

/** The page on which a customer shows to be no robot; the keys are those of "RecaptchaController". */
export type ReCaptchaChallenge = ComponentType<{
  siteKey: string;
  domain: string;
  onReceiveToken: (token: string) => void;
  ref?: Ref<ReCaptchaHandle>;
}>;

/** Names the phone to the services that send codes. */
export interface AccountDevice {
  getId(): Promise<string>;
}

/** Leads to where the customer can remove the account. */
export interface AccountRemoval {
  navigate(): void;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    AccountDevice: AccountDevice;
    AccountRemoval: AccountRemoval;
    /** Saves a card and goes back. */
    PaymentCardForm: ScreenComponent;
    LoginContentFactory: LoginContentFactory;
    ReCaptchaChallenge: ReCaptchaChallenge;
    WebPage: WebPage;
  }
}
