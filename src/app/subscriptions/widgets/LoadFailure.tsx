/*
 * Shows an apology with a picture, and FaqErroCard below it, in a scroll view so that both can be
 * reached on a short screen. It keeps no state; the ids of its parts are formed from the one
 * testID.
 */
import { ScrollView } from 'react-native';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { FaqErroCard } from './FaqErroCard';
import { PlaceholderContext } from './PlaceholderContext';

/** A subscription page that could not load. It tries again whenever it comes into view. */
export function LoadFailure({ testID }: { testID: string }) {
  // The failure texts share a group with those for having no subscription.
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
      <FaqErroCard testID={`${testID}-faq-error-card`} />
    </ScrollView>
  );
}
