import { Announced, Button, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { useNotifyMe } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { ProductDetail } from '../ProductDetail';

/** Says that the product can't be bought now, and offers to tell when it can. */
export function ProductStatusInApp({ product, screenName }: { product: ProductDetail; screenName: string }) {
  const { loading, isDone, notifyMe } = useNotifyMe(product, screenName);
  const { isNotSellable, notifyDoneCalmiQuor, wantNotify, isControlled } = Localized.strings.productDetail;
  const { hasStock, isControlled: needsPrescription } = product.availability ?? {};
  return (
    <>
      <IsNotSellableText accessibilityRole="text">{isNotSellable}</IsNotSellableText>
      {isDone ? (
        <Announced>
          <Notifytext>{notifyDoneCalmiQuor}</Notifytext>
        </Announced>
      ) : (
        <>
          <Notifytext>
            {!hasStock && !needsPrescription && wantNotify}
            {needsPrescription && isControlled}
          </Notifytext>
          <VSeparator />
          <Button
            fullWidth
            styleType="secondary"
            label={Localized.strings.productItem.notifyMe}
            accessibilityLabel={Localized.strings.productDetail.notifyButton}
            loading={loading}
            onPress={notifyMe}
          />
        </>
      )}
      <VSeparator />
    </>
  );
}

const IsNotSellableText = styled(Text)({
  marginBottom: 15,
  color: tokens.colorContentBlack,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeMicro,
  fontWeight: tokens.fontWeightBold,
  lineHeight: 19.6,
});

const Notifytext = styled(Text)({
  color: tokens.colorContentMedium,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeNano,
  fontWeight: tokens.fontWeightMedium,
  lineHeight: 16.32,
});
