import { View } from 'react-native';
import { BannerPicture, CarrouselBanner } from '../../kit/BannerPicture';
import { KitIcon } from '../../kit/KitIcon';
import { Swiper } from '../../kit/Swiper';
import { Text } from '../../kit/Text';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { bannerMock } from './bannerMock';
import { Mock } from './Mock';

export function CarouselMock() {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Mock>
      <CarrouselBanner>
        <Swiper showsButtons dotStyle={{ bottom: -12 }}>
          {[0, 1, 2].map(page => (
            <View key={page}>
              <BannerPicture uri={bannerMock} />
              <Foot>
                <Text type="body2" bold colorName="secondary">
                  Saiba mais
                </Text>
                <KitIcon source="chevron-right" size={ValuePx(12)} color={brands.secondary} />
              </Foot>
            </View>
          ))}
        </Swiper>
      </CarrouselBanner>
    </Mock>
  );
}

const Foot = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: ValuePx(16),
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
