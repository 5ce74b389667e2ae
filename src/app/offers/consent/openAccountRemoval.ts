import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

/** Opens the privacy policy where it tells how an account is removed, with the button that does so. */
export function openAccountRemoval(): void {
  const title = Localized.strings.helpMenu.privacyPolicy;
  const html = Localized.htmls.help.privacyPolicyV2;
  Navigation.push('WebViewPage', { html, title, faqSection: 'account-removal' });
}
