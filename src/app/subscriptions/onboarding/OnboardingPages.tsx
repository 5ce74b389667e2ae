import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '~/app/components/button';
import { SafeRoom } from '~/app/components/foot-room';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { useStripColor } from '~/app/core/StatusStrip';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import { SubscribeBenefitsBanner } from '../components/SubscribeBenefitsBanner';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { subscribingEvents } from '../subscribingEvents';
import { FooterWrapper, OnboardingFooter } from './OnboardingFooter';
import { OnboardingHeader } from './OnboardingHeader';
import { type TimelineOption, TimelineVertical } from './TimelineVertical';

type Page = PageProps<'SubscriptionOnboarding'>;

function openCustomization({ route }: Page): void {
  if (!route.params) return;
  const { handleActivatePbmDiscount: _, ...params } = route.params;
  Navigation.navigate('CustomizeSubscriptionPage', params);
}

/** One step, whose middle part is bold. */
function step(icon: string, spoken: string, start: string, bold: string, end = ''): TimelineOption {
  const children = (
    <Label accessibilityLabel={spoken} fontColor={tokens.colorBackground700}>
      {start}
      <Label fontColor={tokens.colorBackground700} fontWeight={tokens.fontWeightBold}>
        {bold}
      </Label>
      {end}
    </Label>
  );
  return { icon, children };
}

interface OnboardingProps {
  testID: string;
  /** Of the discount that the subscription keeps. */
  kind: 'plain' | 'laboratory' | 'benvira';
  benefitsTitle: string;
  options: readonly TimelineOption[];
  /** The page's buttons */
  children: ReactNode;
}

/** Tells how a subscription works before one is made. */
function Onboarding({ testID, kind, benefitsTitle, options, children }: OnboardingProps) {
  const isBuyAndPickupEnabled = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const close = useClosePage();
  const discount = { isPBM: kind === 'laboratory', isBenvira: kind === 'benvira' };
  useEffect(() => subscribingEvents.onboardingOpened(kind), [kind]);
  useStripColor(tokens.colorContentWhite);
  return (
    <Root>
      <ScrollView
        testID={`${testID}-container-scroll-view`}
        style={{ flex: 1 }}
        contentContainerStyle={{ paddingBottom: 24 }}
      >
        <View style={{ marginHorizontal: 16, marginBottom: 24 }}>
          <OnboardingHeader testID={testID} onDismissModal={close} {...discount} />
          <TimelineVertical testID={testID} options={options} />
        </View>
        <SubscribeBenefitsBanner
          testID={`${testID}-banner`}
          benefitsTitle={benefitsTitle}
          isBuyAndPickupEnabled={isBuyAndPickupEnabled}
          {...discount}
        />
      </ScrollView>
      <FooterWrapper testID={`${testID}-footer-wrapper`}>{children}</FooterWrapper>
    </Root>
  );
}

export function SubscriptionOnboardingPage(page: Page) {
  const { onboarding } = Localized.strings.subscriptions;
  const { accessibility, steps } = onboarding;
  return (
    <Onboarding
      testID="subscription-onboarding-page"
      kind="plain"
      benefitsTitle={onboarding.bannerTitle}
      options={[
        step('zqicon-calendar-edit', accessibility.choosePeriodAndFrequency, ...steps.period),
        step('zqicon-credit-card', accessibility.automaticPayment, ...steps.payment),
      ]}
    >
      <Button.Subscription
        expanded
        testID="subscription-onboarding-page-button-pbm"
        text={onboarding.btnSetDelivery}
        accessibilityLabel={accessibility.btnSetDelivery}
        onTap={() => openCustomization(page)}
      />
    </Onboarding>
  );
}

/** For a product that a laboratory's programme makes cheaper. */
export function SubscriptionOnboardingPbmPage(page: Page) {
  const { onboarding } = Localized.strings.subscriptions;
  const { accessibility, timeline } = onboarding;
  const { healthPlan, calendar, creditCard } = timeline;
  function applyDiscount() {
    subscribingEvents.discountTaken();
    if (page.route.params) Navigation.navigate('CustomizeSubscriptionPbmPage', page.route.params);
  }
  function goOnWithoutDiscount() {
    subscribingEvents.discountLeft();
    openCustomization(page);
  }
  return (
    <Onboarding
      kind="laboratory"
      testID="subscription-onboarding-pbm-page"
      benefitsTitle={onboarding.bannerTitleWithPBM}
      options={[
        step('zqicon-health-plan', accessibility.activeYourDiscounts, healthPlan.regular, healthPlan.bold),
        step('zqicon-calendar-edit', accessibility.informYourCPFandChoose, calendar.regular, calendar.bold),
        step('zqicon-credit-card', accessibility.automaticPayment, creditCard.regular, creditCard.bold),
      ]}
    >
      <OnboardingFooter
        testID="subscription-onboarding-pbm-page-onboarding-footer"
        onPressPbm={applyDiscount}
        onPressPbmActive={goOnWithoutDiscount}
      />
    </Onboarding>
  );
}

/** For a product that the customer's benefit makes cheaper. */
export function SubscriptionOnboardingBenviraPage(page: Page) {
  const { onboarding } = Localized.strings.subscriptions;
  const { accessibility, steps } = onboarding;
  function setDelivery() {
    subscribingEvents.benviraTaken();
    openCustomization(page);
  }
  return (
    <Onboarding
      kind="benvira"
      testID="subscription-onboarding-benvira-page"
      benefitsTitle={onboarding.bannerTitleWithBenvira}
      options={[
        step('zqicon-calendar-edit', accessibility.choosePeriodAndFrequency, ...steps.frequency),
        step('zqicon-health-plan', accessibility.keepActiveBenefit, ...steps.benefit),
        step('zqicon-credit-card', accessibility.automaticPayment, ...steps.card),
      ]}
    >
      <Button.Subscription
        expanded
        testID="subscription-onboarding-benvira-page-button-benvira"
        text={onboarding.btnSetDeliveryBenvira}
        accessibilityLabel={accessibility.btnSetDeliveryBenvira}
        onTap={setDelivery}
      />
    </Onboarding>
  );
}

const Root = styled(SafeRoom)({ flex: 1, backgroundColor: tokens.colorContentWhite });
