import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import { View } from 'react-native';
import { isFastDelivery, isTooHeavy, type ShippingProvider } from '~/app/cart/shared';
import { FlagFastDelivery, FlagTextFastDelivery } from '~/app/components/flag';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { DividerGray, HBox, HSeparator } from '~/app/components/layout';
import { Body, BodyBold, BodySecondary, Bold } from '~/app/components/typography';
import { addTestId, fastDeliveryTestID } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { ProductDetail } from '../ProductDetail';

type Quote = ShippingProvider['state']['listShipping'][number];

function ShippingItem({ quote }: { quote: Quote }) {
  const { title, warningWeightNormal, warningWeightBold } =
    Localized.strings.components.delivery.fastDelivery;
  const isFast = isFastDelivery(quote);
  return (
    <Row>
      <HBox vAlign="center">
        <HBox.Item>
          <Name>
            <Body>{quote.title}</Body>
            {isFast && (
              <FlagFastDelivery {...addTestId(fastDeliveryTestID)}>
                <FlagTextFastDelivery>{title}</FlagTextFastDelivery>
              </FlagFastDelivery>
            )}
          </Name>
        </HBox.Item>
        <HSeparator small />
        {quote.price.value === 0 ? (
          <BodyBold type="success">{Localized.strings.zipcodeCheck.free}</BodyBold>
        ) : (
          <BodyBold>{quote.price.label}</BodyBold>
        )}
      </HBox>
      {quote.deadlineText && <BodySecondary>{quote.deadlineText}</BodySecondary>}
      {isTooHeavy(quote) && (
        <BodySecondary type="alert">
          {warningWeightNormal} <Bold>{warningWeightBold}</Bold>
        </BodySecondary>
      )}
    </Row>
  );
}

/** What it costs to have the product delivered. */
export function DeliverySection({ product, quotes }: { product: ProductDetail; quotes: readonly Quote[] }) {
  const { refrigeratorMedicine, emptyDeliveries } = Localized.strings.zipcodeCheck;
  if (isThermolabile(product)) return <InfoMessageCard text={refrigeratorMedicine} />;
  if (quotes.length === 0) return <InfoMessageCard text={emptyDeliveries} />;
  return quotes.map((quote, index) => (
    <View key={quote.id}>
      {index > 0 && <DividerGray />}
      <ShippingItem quote={quote} />
    </View>
  ));
}

const Row = styled(View)(theme => ({ gap: theme.spacing.xSmall, paddingVertical: theme.spacing.regular }));
const Name = styled(View)(theme => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.spacing.small,
}));
