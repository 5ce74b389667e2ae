import { BrandText, useNow } from '@zq-bc/ports';
import { daysLeft, expiryText, type Offer } from '@zq-bc-offer/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { DiscountTag } from '../components/DiscountTag';
import { accessibilityLabels, testIds } from '../components/identifiers';
import { OfferPicture } from '../components/OfferPicture';
import { SeeProductsButton } from './SeeProductsButton';

export interface OfferItemProps {
  data: Offer;
  onSeeProductPress: () => Promise<void>;
}

/** An activated offer with one picture or none. */
export function SingleOfferItem({ data, onSeeProductPress }: OfferItemProps) {
  const { savingPercentage, title, subtitle, lmpm, productAmount, endDate, images } = data;
  const expiry = useNow(() => expiryText(daysLeft(endDate)));
  return (
    <View style={styles.row}>
      <OfferPicture uri={images[0]} size={80} />
      <View style={styles.column}>
        <DiscountTag
          text="Suas Ofertas"
          percentageText={`-${savingPercentage.label}`}
          testID={testIds.home.offer.card.percentageTag}
          accessibilityLabel={accessibilityLabels.home.offer.card.percentageTag(savingPercentage.label)}
        />
        <BrandText size={14} isStrong>
          {title}
        </BrandText>
        {subtitle ? <BrandText size={12}>{subtitle}</BrandText> : null}
        {lmpm && (
          <BrandText size={12} color="colors.globalBrandPure">
            {lmpm.label}
          </BrandText>
        )}
        <SeeProductsButton
          offer={data}
          label={productAmount > 1 ? 'Ver produtos' : 'Ver produto'}
          onPress={onSeeProductPress}
        />
        <BrandText isStrong size={12} color="colors.globalPositivePure">
          {expiry}
        </BrandText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, alignItems: 'flex-start', gap: 6 },
});
