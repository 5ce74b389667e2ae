import { Button, ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Rows, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { Benefit } from '../components/Benefit';

const benefits = [
  {
    icon: 'zqicon-truck-delivery-checkmark',
    title: 'Frete grátis',
    description: 'Em compras a partir de R$ 50 vendidas e entregues por nossas lojas.',
  },
  {
    icon: 'zqicon-ticket-discount',
    title: 'Cupons só para membros',
    description: 'Novos a cada mês de assinatura.',
  },
  {
    icon: 'zqicon-stethoscope',
    title: 'Serviços de saúde',
    description: 'Medição de pressão, glicemia e vacinas com condições especiais.',
  },
];

/** What the club offers. */
export function OnboardingScreen() {
  const controller = useRefInject('OnboardingPrimeController');
  useEffect(() => {
    controller.analyticsLogEventScreenView();
    for (const [position, { title }] of benefits.entries())
      controller.analyticsLogEventViewPromotion(position, title);
  }, [controller]);

  const subscribe = () => {
    controller.analyticsLogEventClickSubscribePrime();
    controller.goToPaymentMethod();
  };
  return (
    <Frame title={`${controller.getProductName()}: frete grátis o mês todo`}>
      {benefits.map(benefit => (
        <Benefit key={benefit.title} {...benefit} />
      ))}
      <BrandText isStrong>{controller.getModality()}. Cancele quando quiser.</BrandText>
      <Button fullWidth label="Quero assinar" onPress={subscribe} />
      <Rows>
        <ListItem withActionIcon label="Perguntas frequentes" onPress={() => controller.goToFaqOptIn()} />
        <ListItem withActionIcon label="Regulamento" onPress={() => controller.goToRegulationIn()} />
        <ListItem withActionIcon label="Fale com a gente" onPress={() => controller.goToContactUsIn()} />
      </Rows>
    </Frame>
  );
}
