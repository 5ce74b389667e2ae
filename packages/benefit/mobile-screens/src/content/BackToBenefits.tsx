import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';

export function BackToBenefits() {
  const navigation = useRefInject('BenefitNavigation');
  return (
    <Button
      fullWidth
      label="Voltar para meus benefícios"
      testID="btn_VoltarMeusBeneficios"
      accessibilityLabel="Voltar para meus benefícios."
      onPress={() => navigation.goToBenefitHome()}
    />
  );
}
