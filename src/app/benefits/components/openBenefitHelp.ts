import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

/** Opens the programme's help page at one of its questions. */
export function openBenefitHelp(faqSection: 'benvira#01' | 'benvira#05'): void {
  const { benvira: html } = Localized.htmls.help;
  Navigation.push('WebViewPage', { html, title: Localized.strings.helpMenu.benviraTitle, faqSection });
}
