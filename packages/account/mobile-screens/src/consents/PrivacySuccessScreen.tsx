import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, useRefInject } from '@zq-bc/ports';

/** Says that the consents were recorded. */
export function PrivacySuccessScreen() {
  const controller = useRefInject('DataPrivacySuccessController');
  return (
    <Frame title="Tudo certo!">
      <BrandText>
        Suas escolhas foram salvas. Você pode mudar de ideia quando quiser, em Mais, Privacidade dos meus
        dados.
      </BrandText>
      <Button fullWidth label="Ir para o início" onPress={() => controller.finish()} />
    </Frame>
  );
}
