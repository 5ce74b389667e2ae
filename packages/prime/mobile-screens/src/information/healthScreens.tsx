import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, useRefInject } from '@zq-bc/ports';
import type { HealthServiceInformation } from '@zq-bc-prime/business-impl/contracts';
import { useEffect } from 'react';
import { Benefit } from '../components/Benefit';

const icons: Record<HealthServiceInformation['type'], string> = {
  pressure: 'zqicon-heart-pulse',
  glucose: 'zqicon-drop',
  vaccines: 'zqicon-syringe',
  advice: 'zqicon-chat',
};

/** The health services that members get. */
export function HealthServicesScreen() {
  const controller = useRefInject('HealthServiceInformationController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  const explain = () => {
    controller.analyticsLogEventClickHowUse();
    controller.goToHowUse();
  };
  const leave = () => {
    controller.analyticsLogEventClickRetrunToHome();
    controller.goToHomePrime();
  };
  return (
    <Frame title="Para cuidar da sua saúde">
      {controller.getItems().map(({ type, title, description }) => (
        <Benefit key={type} icon={icons[type]} title={title} description={description} />
      ))}
      <Button fullWidth label="Como usar" onPress={explain} />
      <Button fullWidth styleType="secondary" label="Voltar ao clube" onPress={leave} />
    </Frame>
  );
}

export function HowUseHealthServiceScreen() {
  const controller = useRefInject('HealthServiceInformationController');
  useEffect(() => controller.analyticsLogEventHowUseScreenView(), [controller]);
  return (
    <Frame title="Como usar os serviços">
      <BrandText>1. Vá a uma de nossas lojas com sala de saúde.</BrandText>
      <BrandText>2. Diga seu CPF ao farmacêutico. A assinatura aparece para ele na hora.</BrandText>
      <BrandText>3. Pronto: o atendimento já sai com as condições do clube.</BrandText>
      <Button fullWidth label="Voltar ao clube" onPress={() => controller.goToHomePrime()} />
    </Frame>
  );
}
