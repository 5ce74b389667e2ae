import { Button } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Image } from '~/app/components/image';
import { Inert } from '~/app/components/inert';
import { Triggerable } from '~/app/components/native-ad';
import { Body, BodyBold } from '~/app/components/typography';
import { tagifyMiddleware } from '~/app/core/analytics';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { validateObj, validNumber, validString } from '~/app/core/validation';
import { code, filledText, record } from '~/platform/readers';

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

  const report = (eventName: 'view_promotion' | 'select_promotion') => {
    const params = {
      slot_size: validString({ value: index === undefined ? undefined : String(index) }),
      creative_name: validString({ value: ad.banner.uri }),
      location_id: validNumber({ value: collectionId }),
      promotion_id: validString({ value: discount }),
      promotion_name: validString({ value: quantity }),
      event_source: 'sdk-firebase-migracao',
    };
    if (validateObj(params, ['promotion_id', 'promotion_name'])) tagifyMiddleware(eventName, params);
  };
  const reportView = useEffectEvent(() => report('view_promotion'));
  useEffect(() => reportView(), []);

  const openCollection = () => {
    report('select_promotion');
    Navigation.navigate('CollectionPage', { collectionId, sqa: true });
  };
  return (
    <Card>
      <Picture source={ad.banner.uri} contentFit="contain" />
      <View>
        <Body>{quantity}</Body>
        <BodyBold type="success">{discount}</BodyBold>
      </View>
      <Inert>
        <Button fullWidth styleType="conversion" label={seeProducts} />
      </Inert>
      <Triggerable accessibilityLabel={`${quantity} ${discount}. ${seeProducts}`} onPress={openCollection} />
    </Card>
  );
}

const Card = styled(View)(theme => ({
  minWidth: 288,
  minHeight: 320,
  gap: theme.spacing.regular,
  padding: theme.spacing.medium,
  borderWidth: 1,
  borderColor: '#d5d7e0',
  borderRadius: 8,
  backgroundColor: theme.color.white,
}));
const Picture = styled(Image)({ width: '100%', height: 176 });
