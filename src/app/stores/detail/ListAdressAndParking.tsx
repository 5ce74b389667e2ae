import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Card } from '~/app/components/card';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { InfoText } from '~/app/components/typography';
import { formatAddress } from '~/app/core/format';
import { capitalizeAddress } from '../info/capitalizeAddress';
import type { Store } from '../Store';

interface LineProps {
  icon: string;
  text: string;
}

const Line = ({ icon, text }: LineProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
    <AssetImage value={icon} size="xsmall" />
    <InfoText style={{ flex: 1 }}>{text}</InfoText>
  </View>
);

/** Where the store is, and whether a car finds a place there. */
export const ListAdressAndParking = (props: { address: Store['address']; parking: string | false }) => (
  <>
    <VSeparator />
    <Card.Default>
      <Line icon="icon.custom.storeDetail.logo" text={capitalizeAddress(formatAddress(props.address))} />
      {props.parking && (
        <>
          <VSeparator />
          <DividerGray />
          <VSeparator />
          <Line icon="icon.custom.storeDetail.parking" text={props.parking} />
        </>
      )}
    </Card.Default>
    <VSeparator />
  </>
);
