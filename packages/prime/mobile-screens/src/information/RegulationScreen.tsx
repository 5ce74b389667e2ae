import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { ClubFrame } from '../components/ClubFrame';
import { ClubText } from '../components/ClubText';

export function RegulationScreen() {
  const controller = useRefInject('PrimeRegulationController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  const { title, paragraphs } = controller.getRegulation();
  return (
    <ClubFrame title={title}>
      {paragraphs.map(paragraph => (
        <ClubText key={paragraph}>{paragraph}</ClubText>
      ))}
      <Button fullWidth styleType="secondary" label="Voltar" onPress={() => controller.goBack()} />
    </ClubFrame>
  );
}
