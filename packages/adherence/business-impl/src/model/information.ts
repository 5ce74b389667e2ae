/** A page of the programme's introduction. */
export interface OnboardingInformation {
  /** The key of its picture. */
  image: string;
  title: string;
  description: string;
  automationProps: {
    titleTestId: string;
    descriptionTestId: string;
    titleAccessibilityLabel: string;
    descriptionAccessibilityLabel: string;
  };
}

export interface AdherenceTermsResponse {
  content: string;
}

/** A way to reach somebody: what is dialled or written to, and how it is shown. */
export interface Contact {
  content: string;
  label: string;
}

export type PharmaceuticalSupport = Contact;
