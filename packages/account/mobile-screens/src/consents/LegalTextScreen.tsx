import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useRefInject } from '@zq-bc/ports';

const missing = { title: 'Não encontramos esse texto', paragraphs: [] };

/** Why the customer is asked for a consent. */
export function LegalTextScreen({ route }: ScreenProps<'account/lgpd/legal-text-screen'>) {
  const controller = useRefInject('LegalTextController');
  const { title, paragraphs } = controller.getLegalText(route.params?.contentId ?? '') ?? missing;
  return (
    <Frame title={title}>
      {paragraphs.map(paragraph => (
        <BrandText key={paragraph}>{paragraph}</BrandText>
      ))}
      <Button fullWidth styleType="secondary" label="Voltar" onPress={() => controller.goBack()} />
    </Frame>
  );
}
