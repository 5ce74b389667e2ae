import { BrandText, Frame, type ScreenProps, useLoaded, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { HeaderBack } from './components/HeaderBack';
import { useBenefits, useCardSwitch, useVisit } from './components/useBenefits';
import { HelpButton, PayrollDeduction } from './content/detail';

/** The kind of card that can have the customer's salary pay. */
const PAYROLL_DEBIT = 2;

/** One benefit card: its switch, and what it saves. */
export function BenefitDetailScreen({ route }: ScreenProps<'benefit/detail'>) {
  const { benefit } = route.params;
  useVisit();
  const [opened] = useState(benefit);
  const content = useRefInject('BenefitDetailContentFactory');
  const controller = useRefInject('BenefitDetailController');
  const { cards } = useBenefits();
  const card = cards?.find(({ clientId }) => clientId === opened.clientId) ?? opened;
  const { messages, toggle } = useCardSwitch('detail');
  const { data } = useLoaded(
    async () => (await controller.getBenefitDetail(card.clientId, card.cardNumber)) ?? null,
  );
  return (
    <>
      <Frame header={<HeaderBack title="Detalhes do benefício" testID="title_DetalhesBeneficio" />}>
        {content.createBenefitDetailHeader(card, toggle)}
        {content.createViewCreditCard(card)}
        {!card.onlineCheckout && (
          <BrandText>Este benefício vale só em nossas lojas físicas. Informe seu CPF no balcão.</BrandText>
        )}
        {content.createBuyWithBenefit({}, card.cardDefault)}
        {content.createExclusiveDiscounts(data?.PD?.[0])}
        {card.onlineCheckout && card.paymentType === PAYROLL_DEBIT && <PayrollDeduction />}
        <HelpButton />
      </Frame>
      {messages}
    </>
  );
}
