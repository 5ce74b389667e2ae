import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';

export function RegulationScreen() {
  const controller = useRefInject('PrimeRegulationController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  const { title, paragraphs } = controller.getRegulation();
  return (
    <Frame title={title}>
      {paragraphs.map(paragraph => (
        <BrandText key={paragraph}>{paragraph}</BrandText>
      ))}
      <Button fullWidth styleType="secondary" label="Voltar" onPress={() => controller.goBack()} />
    </Frame>
  );
}
