import { type HelpPageKey, Localized } from '~/app/core/texts';

export interface HelpEntry {
  title: string;
  /** File name of the page. */
  html: string;
  faqSection?: string;
}

const order = [
  ['howToBuy', 'howToBuy'],
  ['freightAndDelivery', 'freightAndDelivery'],
  ['buyAndPickUp', 'buyAndPickUp'],
  ['installment', 'installment'],
  ['exchange', 'exchange'],
  ['refund', 'refund'],
  ['terms', 'terms'],
  ['privacyPolicy', 'privacyPolicyV2'],
] as const satisfies readonly [keyof typeof Localized.strings.helpMenu, HelpPageKey][];

/** The help pages that the running brand has. */
export function helpEntries(): HelpEntry[] {
  const { helpMenu } = Localized.strings;
  const { help } = Localized.htmls;
  return order.map(([text, page]) => ({ title: helpMenu[text], html: help[page] }));
}
