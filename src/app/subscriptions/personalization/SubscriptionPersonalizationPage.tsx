import { KeyboardArea, selectOnFocus, TextField, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { knownAfter, useSubmission } from '@zq-bc/ports';
import { isUnderWay } from '@zq-bc-subscription/business-impl/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { hasSpecialCharacters } from '~/app/core/format';
import { FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { Label as StatusLabel } from '../components/statusTrackingStyled';
import { MySubscriptionProvider } from '../data/MySubscriptionProvider';
import { showNotice } from '../messages/showNotice';
import { tellNotChanged } from '../messages/tellNotChanged';
import { SubscriptionPersonalizationProvider } from './SubscriptionPersonalizationProvider';

const testID = 'subscription-personalization-page';
const MIN_LENGTH = 2;
const MAX_LENGTH = 100;

/** Why a subscription can't be called so, in the customer's words. */
function findFault(name: string, current: string): string | undefined {
  if (name === current) return undefined;
  const texts = Localized.strings.subscriptions.subscriptionPersonalization;
  const taken = Container.get(MySubscriptionProvider).getSubscriptionsNames();
  if (taken.includes(name)) return texts.inputSubscriptionNameExistErrorMessage;
  return hasSpecialCharacters(name) ? texts.inputSubscriptionNameIsInvalidErrorMessage : undefined;
}

function Blocked() {
  const texts = Localized.strings.subscriptions.subscriptionPersonalization;
  return (
    <InformativeMessage
      centralized
      icon={texts.statusTrackingMessageIcon}
      iconColor={tokens.colorFeedbackNegative500}
      backgroundColor={tokens.colorFeedbackNegative100}
      marginTop={28}
      testID={`${testID}-tracking-alert`}
    >
      <StatusLabel accessibilityLabel={texts.informativeMessageAccessibilityLabel}>
        {texts.statusTrackingMessageTitle}
        {'\n'}
        <StatusLabel regularWeight fontSmall testID={`${testID}-description`}>
          {texts.statusTrackingMessageBody}
        </StatusLabel>
      </StatusLabel>
    </InformativeMessage>
  );
}

interface PersonalizationProps {
  params: PageParams<'SubscriptionPersonalizationPage'>;
  routeKey: string;
}

function Personalization({ params, routeKey }: PersonalizationProps) {
  const { subscriptionId, subscriptionName, tracking } = params;
  const [name, setName] = useState(subscriptionName);
  /** What may hold: the name as it was opened, and what was sent since without an answer. */
  const [known, setKnown] = useState<readonly string[]>([subscriptionName]);
  const [loading, submit] = useSubmission();
  const texts = Localized.strings.subscriptions.subscriptionPersonalization;
  const isBlocked = isUnderWay(tracking);
  const fault = findFault(name, subscriptionName);
  const canBeSaved = (wanted: string) =>
    wanted.length >= MIN_LENGTH &&
    known.some(other => other !== wanted) &&
    !isBlocked &&
    !loading &&
    !findFault(wanted, subscriptionName);

  async function rename(wanted: string) {
    let isUpdated = false;
    await Container.get(SubscriptionPersonalizationProvider).updateSubscription(
      { id: subscriptionId, data: { subscriptionName: wanted } },
      (failure, { hasBeenUpdated }) => {
        isUpdated = hasBeenUpdated === true;
        setKnown(knownAfter(known, wanted, failure));
      },
    );
    const { success, error } = texts.flashMessage;
    if (isUpdated) {
      const provider = Container.get(MySubscriptionProvider);
      const others = provider.getSubscriptionsNames().filter(other => other !== subscriptionName);
      provider.updateSubscriptionsNames([...others, wanted]);
      showNotice(FlashMessageType.Success, success);
    } else if (!(await tellNotChanged(subscriptionId, error, routeKey))) return;
    Navigation.close(routeKey);
  }
  function save() {
    const wanted = name.trim();
    setName(wanted);
    if (canBeSaved(wanted)) void submit(() => rename(wanted));
  }
  return (
    <Root>
      <KeyboardArea>
        <Scroll contentContainerStyle={{ padding: 16 }}>
          <Title role="heading" testID={`${testID}-title`}>
            {texts.headerTitle}
          </Title>
          <TextField
            fullWidth
            {...selectOnFocus()}
            label={texts.inputSubscriptionNameLabel}
            accessibilityLabel={texts.inputNameAccessibilityLabel.replace('%', () => name)}
            value={name}
            maxLength={MAX_LENGTH}
            disabled={isBlocked}
            error={fault !== undefined}
            errorMessage={fault}
            onChangeText={text => !loading && setName(text)}
            onBlur={() => !loading && setName(name.trim())}
            testID={`${testID}-text-field`}
          />
          {isBlocked && <Blocked />}
        </Scroll>
        <Footer>
          <Button.Subscription
            expanded
            text={texts.buttonSaveChangesLabel}
            accessibilityLabel={texts.buttonSaveChangesLabelAccessibility}
            accessibilityRole="button"
            loading={loading}
            disabled={!canBeSaved(name)}
            onTap={save}
            testID={`${testID}-save-button`}
          />
        </Footer>
      </KeyboardArea>
    </Root>
  );
}

/** Lets the customer give a subscription another name. */
export const SubscriptionPersonalizationPage = ({ route }: PageProps<'SubscriptionPersonalizationPage'>) =>
  route.params ? <Personalization params={route.params} routeKey={route.key} /> : null;

const Title = styled(Label)({
  marginBottom: 16,
  fontSize: tokens.fontSizeSmall,
  lineHeight: 28,
  fontWeight: tokens.fontWeightBold,
});
const Footer = styled(View)({ padding: 16 });
