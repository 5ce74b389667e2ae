import type { ReactElement, ReactNode } from 'react';

export interface LoginContentFactory {
  /** The login screen's content; `isB2C` asks for the pages of Azure AD B2C. */
  create(props: unknown, isB2C: boolean): ReactElement;
}

/** Keeps its content clear of the on-screen keyboard. */
export interface KeyboardAvoidingViewFactory {
  create(content: ReactNode): ReactElement;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    KeyboardAvoidingViewFactory: KeyboardAvoidingViewFactory;
    LoginContentFactory: LoginContentFactory;
  }
}
