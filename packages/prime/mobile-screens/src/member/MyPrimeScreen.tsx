/*
 * Shows the member area, or an invitation to join when the loaded plan has no data. The screen
 * loads the plan and hands it to the member view, which also passes it on to the management
 * screen. The coupon row loads separately, so the rest of the page does not wait for it. A plan
 * that can still be cancelled counts as active; one that can't is shown as already cancelled.
 */
import { Button, ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, formatDay, Loaded, Message, Rows, useLoaded, useRefInject } from '@zq-bc/ports';
import type { PlanWithCard } from '@zq-bc-prime/business-impl/contracts';
import { useEffect } from 'react';
import { Benefit } from '../components/Benefit';
import { tellReturn } from '../components/tellReturn';

/**
 * An extra row that may be absent: the page works without it.
 */
function Coupons() {
  const controller = useRefInject('MyPrimeController');
  const { data: coupons } = useLoaded(() => controller.getCouponInfo());
  // Nothing is drawn as long as there is no data, so neither a wait nor a failure shows in the
  // list.
  if (!coupons) return null;
  // The date is optional; without it the row keeps its count, such as 2 of 5 used, and drops the
  // description.
  const { expirationDate } = coupons;
  return (
    <ListItem
      withActionIcon
      iconName="zqicon-ticket-discount"
      label={`Cupons do clube: ${coupons.used} de ${coupons.total} usados`}
      description={expirationDate ? `Válidos até ${formatDay(expirationDate)}` : undefined}
      onPress={() => controller.goToCoupons()}
    />
  );
}

/**
 * The same dtEnd has two meanings here: with showCancellation it is the day of the next charge,
 * without it the last day of the benefits.
 */
function Plan({ plan }: { plan: PlanWithCard }) {
  const controller = useRefInject('MyPrimeController');
  // The screen draws this only when data is there; the fallback keeps the destructuring valid for
  // the type, which allows it to be missing.
  const { dtEnd, lastCardNumber } = plan.data ?? {};
  // Formats only a date that is there; otherwise the empty value itself is passed on to the text.
  const day = dtEnd && formatDay(dtEnd);
  // Returns a handler for a later tap, which logs the given name before it navigates. The row for
  // points appears only if the controller has a goToZoltEmbedded to hand over.
  const open = (name: string, go: () => void) => () => {
    controller.analyticsLogEventClick(name);
    go();
  };
  return (
    <>
      <Benefit
        icon="zqicon-truck-delivery-checkmark"
        title="Frete grátis"
        description="Em compras a partir de R$ 50 vendidas e entregues por nossas lojas."
      />
      {plan.showCancellation ? (
        <BrandText>
          Próxima cobrança: {day}
          {lastCardNumber && `\nCartão final ${lastCardNumber}`}
        </BrandText>
      ) : (
        <BrandText>
          Sua assinatura foi cancelada. Você aproveita os benefícios até {day}. {tellReturn(dtEnd)}
        </BrandText>
      )}
      <Button fullWidth label="Ir às compras" onPress={open('ir as compras', controller.goToHome)} />
      <Rows>
        <Coupons />
        <ListItem
          withActionIcon
          label="Gerenciar assinatura"
          onPress={open('gerenciar assinatura', () => controller.goToManagePrime(plan))}
        />
        <ListItem
          withActionIcon
          label="Serviços de saúde"
          onPress={open('servicos de saude', controller.goToHealthService)}
        />
        {controller.goToZoltEmbedded && (
          <ListItem
            withActionIcon
            label="Meus pontos Zolt"
            onPress={open('zolt', controller.goToZoltEmbedded)}
          />
        )}
        <ListItem
          withActionIcon
          label="Perguntas frequentes"
          onPress={open('perguntas frequentes', controller.goToFAQ)}
        />
        <ListItem
          withActionIcon
          label="Regulamento"
          onPress={open('regulamento', controller.goToRegulationIn)}
        />
        <ListItem
          withActionIcon
          label="Fale com a gente"
          onPress={open('nossos contatos', controller.goToContactUsIn)}
        />
      </Rows>
    </>
  );
}

/** Whom a link may lead here. */
function NoPlan() {
  // Joining belongs to the onboarding controller, so this view starts that flow instead of using
  // the member controller.
  const joining = useRefInject('OnboardingPrimeController');
  return (
    <Message symbol="zqicon-diamond" text="Você ainda não faz parte do clube.">
      <Button fullWidth label="Conhecer o clube" onPress={() => void joining.onStart()} />
    </Message>
  );
}

/** The member area. */
export function MyPrimeScreen() {
  // The title comes from the controller at once, so the frame stands while the plan is still
  // loading.
  const controller = useRefInject('MyPrimeController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  return (
    <Frame title={controller.getProductName()}>
      <Loaded load={() => controller.getPrimePlanInfo()}>
        {plan => (plan.data ? <Plan plan={plan} /> : <NoPlan />)}
      </Loaded>
    </Frame>
  );
}
