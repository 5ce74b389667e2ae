import { useNavigation } from '@react-navigation/native';
import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { Button } from '~/app/components/button';
import { Form } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { TextField } from '~/app/components/text-field';
import { Container } from '~/app/core/container';
import { FeedbackCategory } from '~/app/core/enums';
import { FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { getDeviceId } from '~/platform/device';
import { Label } from '../components/Label';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
import { showNotice } from '../messages/showNotice';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { FeedbackRating } from './FeedbackRating';

type Params = PageParams<'SubscriptionCancelPage'>;

const texts = PAGES_CONSTANTS.SUBSCRIPTION_CANCEL;
const testID = 'subscription-cancel-page';

async function toFeedback(rating: number, feedbackReason?: string) {
  const { defaultAddress } = Container.get(UserProvider).state;
  return {
    rating,
    category: FeedbackCategory.ASSINATURA,
    feedbackReason,
    os: Platform.OS,
    device: await getDeviceId(),
    version: Localized.strings.moreMenu.version,
    originScreen: 'SubscriptionCancel',
    city: defaultAddress?.city,
    state: defaultAddress?.state,
  };
}

const openList = () => Navigation.push('MySubcriptionPage');

function Cancellation({ subscriptionId }: Params) {
  const { fieldHeight } = useTheme();
  const page = useNavigation();
  const [rating, setRating] = useState(0);
  const [loading, submit] = useSubmission();

  async function cancel(reason?: string) {
    const details = Container.get(SubscriptionDetailsProvider);
    const feedback = details.state.isNssEnable ? await toFeedback(rating, reason) : undefined;
    await details.cancelSubscription(
      { subscriptionId, ...(feedback && { feedback }) },
      isCancelled => {
        if (page.isFocused()) {
          Navigation.popToRoot();
          openList();
        }
        if (isCancelled) showNotice(FlashMessageType.Success, texts.TOAST.CANCELLED, true);
        else showNotice(FlashMessageType.Error, texts.TOAST.NOT_CANCELLED, true);
      },
      ({ isInDoubt, isForNobody }) => {
        if (isForNobody) return;
        if (page.isFocused()) openList();
        showNotice(FlashMessageType.Error, isInDoubt ? texts.TOAST.IN_DOUBT : texts.TOAST.ERROR, true);
      },
    );
  }
  return (
    <Form onSubmit={({ data }) => void submit(() => cancel(data.feedback))}>
      <Form.Scroll
        keyboardAware
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', padding: 16 }}
      >
        <View>
          <Label
            role="heading"
            numberOfLines={1}
            fontWeight={tokens.fontWeightBold}
            fontSize={tokens.fontSizeSmall}
            testID={`${testID}-title-page`}
          >
            {texts.TITLE}
          </Label>
          <Question>
            {texts.RATING_QUESTION_LABEL}
            <Label fontColor={tokens.colorFeedbackNegative500}> *</Label>
          </Question>
          <FeedbackRating selected={rating} onRatingSelected={setRating} />
          <Divider />
          <Question>{texts.RATING_REASON_LABEL}</Question>
          <Form.Field name="feedback" editable={!loading}>
            <TextField
              multiline
              alignTop
              numberOfLines={3}
              height={fieldHeight * 3}
              borderWidth={tokens.borderWidthHairline}
              initialBorderColor={tokens.colorBackground500}
              placeholder={texts.RATING_REASON_PLACEHOLDER}
              accessibilityLabel={texts.RATING_REASON_LABEL}
            />
          </Form.Field>
        </View>
        <View style={{ marginTop: 24, rowGap: 10 }}>
          <Form.Submit>
            <Button.Subscription
              expanded
              text={texts.CANCEL_SUBSCRIPTION_BUTTON}
              loading={loading}
              disabled={!rating}
              testID={`${testID}-cancel-button`}
            />
          </Form.Submit>
          <Button.SubscriptionText
            expanded
            text={texts.BACK_SUBCRIPTION_BUTTON}
            onTap={openList}
            style={{
              borderWidth: tokens.borderWidthHairline,
              borderColor: tokens.colorSubscription500,
              borderRadius: tokens.borderRadiusRounded,
            }}
          />
        </View>
      </Form.Scroll>
    </Form>
  );
}

/** Ends a subscription, and asks why. */
export const SubscriptionCancelPage = ({ route: { params } }: PageProps<'SubscriptionCancelPage'>) => (
  <Root>{params && <Cancellation subscriptionId={params.subscriptionId} />}</Root>
);

const Question = styled(Label)({ marginTop: 16, marginBottom: 16 });
const Divider = styled(View)({
  height: 1,
  marginVertical: 24,
  backgroundColor: tokens.colorBackground300,
});
