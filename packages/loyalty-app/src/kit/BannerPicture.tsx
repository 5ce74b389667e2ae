import { View } from 'react-native';
import { ImageCustom } from './ImageCustom';
import { styled, ValuePx } from './theme';

export const BannerPicture = ({ uri }: { uri?: string }) => (
  <ImageCustom
    banner
    source={{ uri }}
    contentFit="cover"
    style={{ width: '100%', height: ValuePx(225), alignItems: 'center', justifyContent: 'center' }}
  />
);

export const CarrouselBanner = styled(View)({
  width: '100%',
  height: ValuePx(282),
  marginBottom: ValuePx(32),
});
