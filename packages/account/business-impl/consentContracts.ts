import type { LgpdConsents, Observed } from '@zq-bc/ports';

export type ConsentAnswer = 'S' | 'N';
export type ConsentRecord = LgpdConsents<ConsentAnswer>;

export interface DataPrivacyRepository {
  registryLgpd(consents: Partial<ConsentRecord>): Promise<unknown>;
  /** Lacks what the customer hasn't answered. */
  getUserLgpd(): Promise<Partial<ConsentRecord>>;
}

export interface LgpdPdfRepository {
  /** The address of the privacy policy. */
  getPdf(): Promise<string>;
}

interface ConsentNavigation {
  navigateToLegalTextScreen(contentId: string): void;
  navigateToDataPrivacySuccessScreen(): void;
  goBack(): void;
}

/** Tells the consents when they were asked for, and nothing when they were recorded. */
export interface LgpdEditPrivacyController
  extends Observed<Partial<ConsentRecord> | undefined>,
    ConsentNavigation {
  getUserLgpd(): Promise<void>;
  /**
   * What is left out stays as it is by now, perhaps since another phone has changed it. Gives the failure, if there was
   * one.
   */
  acceptPrivacy(changed: Partial<ConsentRecord>): Promise<unknown>;
}

/** Has the customer accept everything at once, or choose. */
export interface OnBoardingDataPrivacyController extends Observed<void>, ConsentNavigation {
  acceptPrivacy(): Promise<void>;
  navigateToLgpdEditPrivacyScreen(): void;
}

export interface LegalText {
  title: string;
  paragraphs: string[];
}

export interface LegalTextController {
  /** Why the customer is asked for a consent, by the consent's name. */
  getLegalText(contentId: string): LegalText | undefined;
  goBack(): void;
}

export interface DataPrivacySuccessController {
  /** Leaves the consents for good. */
  finish(): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'account/lgpd/data-privacy-onboarding-screen': undefined;
    'account/lgpd/edit-privacy-screen': undefined;
    'account/lgpd/data-privacy-success': undefined;
    /** Why the customer is asked for the consent of this name. */
    'account/lgpd/legal-text-screen': { contentId: string };
    'account/lgpd/pdf-screen': undefined;
  }

  interface Registrations {
    DataPrivacyRepository: DataPrivacyRepository;
    DataPrivacySuccessController: DataPrivacySuccessController;
    LegalTextController: LegalTextController;
    LgpdEditPrivacyController: LgpdEditPrivacyController;
    LgpdEditPrivacyNavigation: { navigate(): void };
    LgpdPdfRepository: LgpdPdfRepository;
    OnBoardingDataPrivacyController: OnBoardingDataPrivacyController;
    OnBoardingDataPrivacyNavigation: { navigate(): void };
  }
}
