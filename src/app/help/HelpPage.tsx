/*
 * Turns the help topics into a list of cells that each open a page when tapped. listHelp joins the
 * menu labels with the HTML texts, and HelpPage draws one cell for each result. A topic needs an
 * entry under the same key in both helpMenu and the HTML texts.
 */
import { ScrollView } from 'react-native';
import { ListCell } from '~/app/components/cell';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface HelpItem {
  /**
   * Also the React key and part of the test id, so two items must not share a label.
   */
  label: string;
  open: () => void;
}

/** The topics with a page of their own, in their order. */
const topics = [
  'terms',
  'howToBuy',
  'freightAndDelivery',
  'exchange',
  'refund',
  'installment',
  'buyAndPickUp',
  'pbm',
  'benvira',
  'zivo',
  'reminder',
] as const;

function listHelp(): HelpItem[] {
  const { helpMenu } = Localized.strings;
  const { help } = Localized.htmls;
  const pages = topics.map(topic => {
    const isBenvira = topic === 'benvira';
    const title = isBenvira ? helpMenu.benviraTitle : helpMenu[topic];
    // For the other topics the spread value is false, which adds no faqSection key at all.
    const params = { html: help[topic], title, ...(isBenvira && { faqSection: 'benvira#01' }) };
    return { label: helpMenu[topic], open: () => Navigation.push('WebViewPage', params) };
  });
  // The privacy policy isn't in topics because it opens PrivacyPage instead of an HTML text.
  return [{ label: helpMenu.privacyPolicy, open: () => Navigation.push('PrivacyPage') }, ...pages];
}

/** What customers ask most, each with its answers. */
export const HelpPage = () => (
  <Page>
    {listHelp().map(({ label, open }) => (
      <ListCell
        key={label}
        onTap={open}
        {...addTestId(Localized.strings.automationTestId.help.helpItems(label))}
      >
        {label}
      </ListCell>
    ))}
  </Page>
);

const Page = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
