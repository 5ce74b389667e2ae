/*
 * Tells customers with a controlled medicine what to have ready, worded for home delivery or for
 * pickup, and renders nothing once the order is cancelled or complete.
 */
import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Bold, styledText } from '~/app/components/typography';
import { DeliveryType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { isControlledMedicine } from '~/app/prescription';
import type { Order } from '../state/Order';

interface DetailsControlledInfoProps {
  products: readonly { codTarja?: number | null }[];
  order: Pick<Order, 'currentStatus' | 'delivery'>;
}

/** What the customer needs to get a controlled medicine handed over. */
export function DetailsControlledInfo({ products, order }: DetailsControlledInfoProps) {
  // Without a status both flags are undefined, which counts as still open, so the advice is shown.
  const { isCanceled, isComplete } = order.currentStatus ?? {};
  // One controlled product is enough; an empty list gives false and hides the band.
  const hasControlled = products.some(isControlledMedicine);
  if (!hasControlled || isCanceled || isComplete) return null;
  const { delivery, buy_and_pickup: pickUp } = Localized.strings.controlled.advice.checkout_success_page;
  // Delivery is the one case that is tested for: a missing `delivery` or another type gets the
  // pickup text, which asks for a personal document and the original prescription.
  const isDelivered = order.delivery?.type === DeliveryType.receba_em_casa;
  return (
    <Band>
      <Box>
        {isDelivered ? (
          <>
            <Info>{delivery.info}</Info>
            <Info>
              <Bold>{delivery.contact}</Bold>
            </Info>
          </>
        ) : (
          <Info>
            {pickUp.info}
            <Bold>{pickUp.personal_document}</Bold>
            {pickUp.and}
            <Bold>{pickUp.original_prescription}</Bold>
          </Info>
        )}
      </Box>
    </Band>
  );
}

const Band = styled(View)({ paddingHorizontal: 20, paddingVertical: 10 });
const Box = styled(View)(({ border }) => ({
  paddingHorizontal: 16,
  paddingVertical: 18,
  borderRadius: border.radiusLarge,
  backgroundColor: BRAND_TOKENS.colorFeedbackInformative100,
}));
const Info = styledText('medium', 'medium');
