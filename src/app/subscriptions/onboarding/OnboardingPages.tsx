import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '~/app/components/button';
import { SafeRoom } from '~/app/components/foot-room';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionFlags } from '../SubscriptionFlags';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import { Label } from '../widgets/Label';
import { SubscribeBenefitsBanner } from '../widgets/SubscribeBenefitsBanner';
import { FooterWrapper, OnboardingFooter } from './OnboardingFooter';
import { OnboardingHeader } from './OnboardingHeader';
import { type TimelineOption, TimelineVertical } from './TimelineVertical';

type Page = PageProps<SubscriptionFlowParams>;

const { ONBOARDING } = ANALYTICS_STRINGS.SUBSCRIPTION;
type Click = (typeof ONBOARDING)[keyof typeof ONBOARDING];

function report({ SCREEN_NAME, EVENT_CATEGORY, EVENT_LABEL }: Click): void {
  Container.get(AnalyticsService).sendEvent('interaction', {
    screenName: SCREEN_NAME,
    eventCategory: EVENT_CATEGORY,
    eventAction: 'clicou',
    eventLabel: EVENT_LABEL,
  });
}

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
  screenName: string;
  benefitsTitle: string;
  isPBM?: boolean;
  isBenvira?: boolean;
  options: readonly TimelineOption[];
  /** The page's buttons */
  children: ReactNode;
}

/** Tells how a subscription works before one is made. */
function Onboarding({ testID, screenName, benefitsTitle, options, children, ...kind }: OnboardingProps) {
  const isBuyAndPickupEnabled = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const close = useClosePage();
  useEffect(() => Container.get(AnalyticsService).sendEvent('screen_view', { screenName }), [screenName]);
  return (
    <Root>
      <ScrollView
        testID={`${testID}-container-scroll-view`}
        style={{ flex: 1 }}
        contentContainerStyle={{ paddingBottom: 24 }}
      >
        <View style={{ marginHorizontal: 16, marginBottom: 24 }}>
          <OnboardingHeader testID={testID} onDismissModal={close} {...kind} />
          <TimelineVertical testID={testID} options={options} />
        </View>
        <SubscribeBenefitsBanner
          testID={`${testID}-banner`}
          benefitsTitle={benefitsTitle}
          isBuyAndPickupEnabled={isBuyAndPickupEnabled}
          {...kind}
        />
      </ScrollView>
      <FooterWrapper testID={`${testID}-footer-wrapper`}>{children}</FooterWrapper>
    </Root>
  );
}

export function SubscriptionOnboardingPage(page: Page) {
  const { onboarding } = Localized.strings.subscriptions;
  const { accessibility } = onboarding;
  return (
    <Onboarding
      testID="subscription-onboarding-page"
      screenName="/assinatura/inicio"
      benefitsTitle={onboarding.bannerTitle}
      options={[
        step(
          'zqicon-calendar-edit',
          accessibility.choosePeriodAndFrequency,
          'Escolha ',
          'o período e a frequência de entrega',
          ' para receber seus pedidos.',
        ),
        step(
          'zqicon-credit-card',
          accessibility.automaticPayment,
          'Pague de forma automática no cartão de crédito antes de cada entrega, ',
          'sem taxas e com cancelamento gratuito.',
        ),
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
  const { SUBSCRIPTION_WITH_PBM, SUBSCRIPTION_WITHOUT_PBM } = ONBOARDING;
  function applyDiscount() {
    report(SUBSCRIPTION_WITH_PBM);
    if (page.route.params) Navigation.navigate('CustomizeSubscriptionPbmPage', page.route.params);
  }
  function goOnWithoutDiscount() {
    report(SUBSCRIPTION_WITHOUT_PBM);
    openCustomization(page);
  }
  return (
    <Onboarding
      isPBM
      testID="subscription-onboarding-pbm-page"
      screenName={SUBSCRIPTION_WITH_PBM.SCREEN_NAME}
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
  const { accessibility } = onboarding;
  function setDelivery() {
    report(ONBOARDING.SUBSCRIPTION_WITH_BENVIRA);
    openCustomization(page);
  }
  return (
    <Onboarding
      isBenvira
      testID="subscription-onboarding-benvira-page"
      screenName={ONBOARDING.SUBSCRIPTION_WITH_BENVIRA.SCREEN_NAME}
      benefitsTitle={onboarding.bannerTitleWithBenvira}
      options={[
        step(
          'zqicon-calendar-edit',
          accessibility.choosePeriodAndFrequency,
          'Escolha o período e a frequência de ',
          'entrega',
          ' para receber seus pedidos.',
        ),
        step(
          'zqicon-health-plan',
          accessibility.keepActiveBenefit,
          'Mantenha sempre o ',
          'benefício ativo',
          ' para garantir o desconto em todos os pedidos da sua assinatura.',
        ),
        step(
          'zqicon-credit-card',
          accessibility.automaticPayment,
          'Pague de forma automática no cartão de crédito, ',
          'sem taxas e com cancelamento gratuito.',
        ),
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
