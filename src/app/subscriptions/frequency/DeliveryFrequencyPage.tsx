import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { changesOf, knownAfter, useSubmission } from '@zq-bc/ports';
import { isUnderWay } from '@zq-bc-subscription/business-impl/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { RadioButtonGroup } from '~/app/components/radio-button-group';
import { Container } from '~/app/core/container';
import { FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { SubscriptionOpacityLayer } from '../components/SubscriptionOpacityLayer';
import { ContainerWrapper } from '../components/statusTrackingStyled';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
import { SubscriptionProvider } from '../data/SubscriptionProvider';
import type { SubscriptionDeliveryFrequency } from '../data/SubscriptionRecord';
import { type Notice, showNotice } from '../messages/showNotice';
import { tellNotChanged } from '../messages/tellNotChanged';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';

type Params = PageParams<'DeliveryFrequencyPage'>;

const testID = 'subscription-delivery-frequency';
const renderDivisor = () => <RadioButtonGroup.Divisor />;
const inset = { paddingLeft: 16, paddingRight: 16 };
const { DELIVERY_FREQUENCY, STATUS_TRACKING } = COMPONENTS_CONSTANTS.COMPONENTS;

function Schedule({ params, routeKey }: { params: Params; routeKey: string }) {
  const { subscriptionId, deliveryFrequency, tracking } = params;
  const { pageOptions, trackingAlert, deliveryDaysSubscription, radioItem, toast } =
    Localized.strings.subscriptions.editDeliveryFrequency;
  const [period, setPeriod] = useState(deliveryFrequency.period);
  const [frequency, setFrequency] = useState(deliveryFrequency.frequency);
  const [known, setKnown] = useState<readonly SubscriptionDeliveryFrequency[]>([deliveryFrequency]);
  const [loading, submit] = useSubmission();
  const isLocked = isUnderWay(tracking);
  const chosen = { period, frequency };
  const changes = changesOf(chosen, ...known);

  async function save() {
    let refusal: Notice | undefined;
    const fail = (failure?: unknown) => {
      refusal = toast.error;
      setKnown(knownAfter(known, chosen, failure));
    };
    const now = await Container.get(SubscriptionDetailsProvider).getSubscriptionDetails(subscriptionId);
    if (!now) fail();
    else
      await Container.get(SubscriptionProvider).updateSupscriptionFrenquencyAndPeriod(
        subscriptionId,
        { ...now.deliveryFrequency, ...changes },
        () => showNotice(FlashMessageType.Success, toast.updated),
        fail,
        () => {
          refusal = toast.notUpdated;
        },
      );
    if (refusal && !(await tellNotChanged(subscriptionId, refusal, routeKey))) return;
    Navigation.close(routeKey);
  }
  return (
    <Root testID={testID}>
      <Scroll contentContainerStyle={{ paddingVertical: 16 }}>
        <Label
          role="heading"
          fontWeight={tokens.fontWeightBold}
          fontSize={tokens.fontSizeSmall}
          style={{ marginHorizontal: 16 }}
          testID={`${testID}-title`}
        >
          {pageOptions.title}
        </Label>
        {isLocked && (
          <View style={{ marginHorizontal: 16, marginTop: 16 }}>
            <InformativeMessage
              centralized
              icon="zqicon-warning"
              iconColor={tokens.colorFeedbackNegative500}
              backgroundColor={tokens.colorFeedbackNegative100}
              testID={`${testID}-informative-message`}
            >
              <Label fontWeight={tokens.fontWeightBold}>{trackingAlert.title}</Label>
              <Label>{trackingAlert.message}</Label>
            </InformativeMessage>
          </View>
        )}
        <RadioButtonGroup.Provider
          items={radioItem.period}
          value={period}
          onSelect={setPeriod}
          disabled={isLocked}
          renderDivisor={renderDivisor}
          containerProps={inset}
          testID={`${testID}-period`}
        />
        <ContainerWrapper testID={`${testID}-wrapper`}>
          <InformativeMessage
            centralized
            icon="zqicon-calendar-month"
            iconColor={tokens.colorSubscription500}
            backgroundColor={tokens.colorSubscription100}
            testID="status-tracking-next-deliver"
          >
            <Label testID={`${testID}-description`}>
              {deliveryDaysSubscription}{' '}
              <Label fontWeight={tokens.fontWeightBold} testID={`${testID}-append`}>
                {STATUS_TRACKING.PERIOD[period as keyof typeof STATUS_TRACKING.PERIOD]}
              </Label>
            </Label>
          </InformativeMessage>
        </ContainerWrapper>
        <RadioButtonGroup.Provider
          items={radioItem.frequency}
          value={frequency}
          onSelect={setFrequency}
          disabled={isLocked}
          renderDivisor={renderDivisor}
          containerProps={inset}
          testID={`${testID}-frequency`}
        />
      </Scroll>
      <Foot testID={`${testID}-separator`}>
        <Button.Subscription
          expanded
          text={DELIVERY_FREQUENCY.SaveButton}
          loading={loading}
          disabled={isLocked || Object.keys(changes).length === 0}
          onTap={() => void submit(save)}
          testID={`${testID}-save-button`}
        />
      </Foot>
      <SubscriptionOpacityLayer loading={loading} testID={`${testID}-loading-layer`} />
    </Root>
  );
}

/** Changes in which week and how often a subscription comes. */
export function DeliveryFrequencyPage({ route: { params, key } }: PageProps<'DeliveryFrequencyPage'>) {
  return params ? <Schedule params={params} routeKey={key} /> : null;
}

const Foot = styled(View)({
  padding: 16,
  borderTopWidth: 1,
  borderTopColor: tokens.colorBackground300,
});
