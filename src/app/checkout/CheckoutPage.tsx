import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, H1 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { styled } from '~/app/core/theme';

/** Says that orders can't be placed yet, until the checkout is built. */
export class CheckoutPage extends AppPageComponent {
  override render() {
    return (
      <Column>
        <AssetImage value="image.placeholder.emptyOrder" size="xlarge" />
        <H1 center>O pagamento pelo aplicativo ainda não está disponível</H1>
        <Body center>Seus produtos continuam guardados na cesta.</Body>
        <Button fullWidth label="Voltar para a cesta" onPress={() => Navigation.pop()} />
      </Column>
    );
  }
}

const Column = styled(View)(({ color, spacing }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.large,
  padding: spacing.large,
  backgroundColor: color.white,
}));
