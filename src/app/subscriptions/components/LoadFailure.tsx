import { useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '~/app/components/button';
import { onReturnOrOnline } from '~/app/core/graphql';
import { useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { FaqErroCard } from './FaqErroCard';
import { PlaceholderContext } from './PlaceholderContext';

interface LoadFailureProps {
  testID: string;
  onRetry: () => void;
}

/** A subscription page that could not load. It tries again when the customer is back in the app or online. */
export function LoadFailure({ testID, onRetry }: LoadFailureProps) {
  const retry = useEffectEvent(onRetry);
  useVisitEffect(() => onReturnOrOnline(() => retry()));
  const texts = PAGES_CONSTANTS.MY_SUBSCRIPTION.COMPONENTS.WITHOUT_SUBSCRIPTION_PLACEHOLDER;
  return (
    <ScrollView
      tabIndex={0}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 40, rowGap: 40 }}
      testID={`${testID}-error-placeholder`}
    >
      <PlaceholderContext
        image="image.subscription.failurePlaceholder"
        title={texts.FAILURE_PLACEHOLDER_TITLE}
        subTitle={texts.FAILURE_PLACEHOLDER_SUBTITLE}
        testID={`${testID}-placeholder-context`}
      />
      <Button.Subscription expanded text={Localized.strings.placeholder.error.button} onTap={onRetry} />
      <FaqErroCard testID={`${testID}-faq-error-card`} />
    </ScrollView>
  );
}
