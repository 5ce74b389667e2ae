import { AccordionItem } from './AccordionItem';
import { type FrequentQuestion, removeMarkup } from './findQuestions';

interface AccordionProps {
  list?: readonly FrequentQuestion[];
  /** Closed questions show how their answer begins. */
  hasPreview?: boolean;
  testID?: string;
}

export const Accordion = ({
  list = [],
  hasPreview = false,
  testID = 'subscription-faq-accordion',
}: AccordionProps) =>
  list.map(({ id, title, content, preview }, index) => (
    <AccordionItem
      key={id}
      title={title}
      content={content}
      preview={hasPreview ? removeMarkup(preview || content) : undefined}
      hasSeparator={index < list.length - 1}
      testID={testID}
    />
  ));
