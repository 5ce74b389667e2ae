import { BRAND_TOKENS, Button } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Image } from '~/app/components/image';
import { Inert } from '~/app/components/inert';
import { Spared } from '~/app/components/lazy-section';
import { Triggerable } from '~/app/components/native-ad';
import { Body, BodyBold } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { code, filledText, record } from '~/platform/readers';
import { catalogueEvents } from '../catalogueEvents';

/** The fields of an ad that leads to a collection. */
export interface ComboAd {
  collectionId: string;
  banner: { uri: string };
  discount: string;
  quantity: string;
}
export const comboAd = record<ComboAd>({
  collectionId: code,
  banner: record({ uri: filledText }),
  discount: filledText,
  quantity: filledText,
});

interface BannerSQALayoutProps {
  ad: ComboAd;
  index?: number;
}

/** How many products to buy, and what they earn. The whole card is the ad's click area. */
export function BannerSQALayout({ ad, index }: BannerSQALayoutProps) {
  const { quantityDescription, discountDescription, seeProducts } = Localized.strings.sqa;
  const quantity = quantityDescription(ad.quantity);
  const discount = discountDescription(ad.discount);
  const collectionId = Number(ad.collectionId);

  const told = { collectionId, picture: ad.banner.uri, quantity, discount, position: index };
  const reportView = useEffectEvent(() => catalogueEvents.collectionAdSeen(told));
  useEffect(() => reportView(), []);

  const openCollection = () => {
    catalogueEvents.collectionAdOpened(told);
    Navigation.navigate('CollectionPage', { collectionId, sqa: true });
  };
  return (
    <Card>
      <Spared>
        <Content>
          <Picture source={ad.banner.uri} contentFit="contain" />
          <View>
            <Body>{quantity}</Body>
            <BodyBold type="success">{discount}</BodyBold>
          </View>
          <Button fullWidth styleType="conversion" label={seeProducts} />
        </Content>
      </Spared>
      <Triggerable accessibilityLabel={`${quantity} ${discount}. ${seeProducts}`} onPress={openCollection} />
    </Card>
  );
}

const Card = styled(View)(theme => ({
  minWidth: 288,
  minHeight: 320,
  padding: theme.spacing.medium,
  borderWidth: 1,
  borderColor: BRAND_TOKENS.colorBackground300,
  borderRadius: 8,
  backgroundColor: theme.color.white,
}));
const Content = styled(Inert)(theme => ({ gap: theme.spacing.regular }));
const Picture = styled(Image)({ width: '100%', height: 176 });
