import { Button, ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, Rows, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { FaqItem } from '@zq-bc-prime/business-impl/contracts';
import { type ReactNode, useEffect } from 'react';

/** The questions that customers ask about the club. */
export function FaqScreen() {
  const controller = useRefInject('FAQPrimeController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  return (
    <Frame title="Perguntas frequentes">
      <Loaded load={() => controller.getFAQs()}>
        {questions => (
          <Rows>
            {questions.map(item => (
              <ListItem
                key={item.slug}
                withActionIcon
                label={item.question}
                onPress={() => controller.goToAnswer(item)}
              />
            ))}
          </Rows>
        )}
      </Loaded>
    </Frame>
  );
}

function Answer({ item, children }: { item: FaqItem; children?: ReactNode }) {
  const controller = useRefInject('FAQPrimeController');
  const { slug, question, answer } = item;
  useEffect(() => controller.analyticsLogEventAnswerScreenView(slug), [controller, slug]);
  return (
    <Frame title={question}>
      <BrandText>{answer}</BrandText>
      {children}
      <Button fullWidth styleType="secondary" label="Voltar" onPress={() => controller.goBack()} />
    </Frame>
  );
}

type AnswerProps = ScreenProps<'prime/faq-answer'>;

export const FaqAnswerScreen = ({ route }: AnswerProps) => <Answer item={route.params.faqItem} />;

/** An answer that the privacy policy says more about. */
export function FaqNavigationAnswerScreen({ route }: AnswerProps) {
  const help = useRefInject('HelpController');
  return (
    <Answer item={route.params.faqItem}>
      <Button
        fullWidth
        label="Ver a política de privacidade"
        onPress={() => help.navigateToHelpPrivacyPolicy()}
      />
    </Answer>
  );
}
