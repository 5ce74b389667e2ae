import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized, pageTitles } from '~/app/core/texts';
import { type PbmActivationResult, PbmProvider } from '../PbmProvider';

export interface DiscountedProduct {
  sku: number;
  skuString: string;
  pbmExternalSignUpUrl?: string | null;
}

const MESSAGE_TIME = 5000;

export const showRefusal = (message?: string | null, look = {}): void => {
  if (message) showError(message, look);
};

/** The address of a programme's own sign-up, when there is one. */
export const siteOf = ({ pbmExternalSignUpUrl: address }: DiscountedProduct): string | undefined =>
  address?.startsWith('http') ? address.trim() : undefined;

export function openSite(product: DiscountedProduct): void {
  const url = siteOf(product);
  if (url) Navigation.showModal('WebViewPage', { url, title: pageTitles.laboratorySignUp });
}

/** Signs the customer up in the app. */
export function openSignUp(
  { pbm }: PbmActivationResult,
  { sku, skuString }: DiscountedProduct,
  cpf: string,
  onSuccess?: () => void,
): void {
  Navigation.push('PbmSignUpPage', { pbm, sku, skuString, cpf, onSuccess });
}

/** Leads to the terms that a programme wants to be accepted, or says what it wants. */
export function askConsent({ urlTerms, message }: PbmActivationResult): void {
  if (urlTerms?.startsWith('http') && Container.get(PbmProvider).isPbmLGPDTermsEnable()) {
    Navigation.push('WebViewPage', { url: urlTerms, title: pageTitles.laboratoryTerms });
    return;
  }
  showRefusal(message, { accessibilityLabel: message, offsetHeight: 1, messageDuration: MESSAGE_TIME });
}

/** Says that the CPF isn't in the programme, and opens the page where it can join. */
export function joinProgramme(
  result: PbmActivationResult,
  product: DiscountedProduct,
  cpf: string,
  onSuccess: () => void,
): void {
  if (siteOf(product)) openSite(product);
  else openSignUp(result, product, cpf, onSuccess);
  const { Info: type } = FlashMessageType;
  const message = Localized.strings.pbm.notInProgramme;
  FlashMessageService.show({ type, message, due: 'join-programme' }, true);
}
