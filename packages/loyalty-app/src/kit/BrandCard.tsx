import { Image } from 'expo-image';
import { View } from 'react-native';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, ValuePx } from './theme';

export interface BrandCardProps {
  imageUrl: string;
  /** What the picture shows, for whoever can't see it */
  name?: string;
  /** Points earned for each real. */
  zoltConversionValue?: number | string;
  onPress?: () => void;
}

/** What a partner's purchases earn. */
export const BrandCard = ({ imageUrl, name = '', zoltConversionValue, onPress }: BrandCardProps) => (
  <Card onPress={onPress}>
    <View style={{ width: '60%', alignSelf: 'stretch' }}>
      {Boolean(imageUrl) && (
        <Image
          source={imageUrl}
          contentFit="contain"
          accessibilityLabel={name}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
    <Earning>
      <Text type="h3" bold>
        {zoltConversionValue} zolt
      </Text>
      <Text type="body2" bold style={{ marginTop: -4 }}>
        a cada R$ 1
      </Text>
    </Earning>
  </Card>
);

const Card = styled(Touchable)(theme => ({
  width: '95%',
  minHeight: ValuePx(107),
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 1,
  borderRadius: ValuePx(5),
  borderColor: theme.colorsZolt.greys.grey2,
}));

const Earning = styled(View)(theme => ({
  width: '40%',
  alignSelf: 'stretch',
  justifyContent: 'center',
  paddingLeft: '4%',
  borderLeftWidth: ValuePx(1),
  borderColor: theme.colorsZolt.greys.grey2,
}));
