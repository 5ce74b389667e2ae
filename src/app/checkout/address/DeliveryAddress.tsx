import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { LinkButton } from '~/app/components/link-button';
import { Body, H4 } from '~/app/components/typography';
import { formatAddress } from '~/app/core/format';
import { styled } from '~/app/core/theme';
import { useDeliveryAddress } from '../page/useCheckout';
import { addDeliveryAddress, changeDeliveryAddress } from './addDeliveryAddress';

/** Where the purchase goes. */
export function DeliveryAddress() {
  const address = useDeliveryAddress();
  return (
    <Row>
      <AssetImage value="icon.custom.buyAndPickup.address" size="xsmall" type="primary" />
      <View style={{ flex: 1 }}>
        <H4>{address ? address.name || 'Endereço de entrega' : 'Onde você quer receber?'}</H4>
        {address && <Body>{formatAddress(address)}</Body>}
      </View>
      <LinkButton
        text={address ? 'Alterar' : 'Cadastrar'}
        accessibilityLabel={address ? 'Alterar endereço de entrega' : 'Cadastrar endereço de entrega'}
        onTap={address ? changeDeliveryAddress : addDeliveryAddress}
      />
    </Row>
  );
}

const Row = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.medium,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
