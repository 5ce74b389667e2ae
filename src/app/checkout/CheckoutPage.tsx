import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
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
        <Button.CallToAction expanded text="Voltar para a cesta" onTap={() => Navigation.pop()} />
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
