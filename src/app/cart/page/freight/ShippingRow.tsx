import { View } from 'react-native';
import { FreeShipping, PrimeFree } from '~/app/components/freight-tags';
import { Shimmer } from '~/app/components/shimmer';
import { Body, Bold, FreightLabel, FreightValue, styledText } from '~/app/components/typography';
import type { ShippingOption } from '~/app/core/cart';
import { fastDeliveryTestID, formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { isFastDelivery, isShippingValid, isTooHeavy } from '../../shipping';

export interface FreightConditions {
  /** The delivery club pays the freight that is marked free. */
  isPrime: boolean;
  /** The benefit card pays it. */
  showFreeShipping: boolean;
  /** Quotes for another place or other products are on their way. */
  isLoading: boolean;
}

interface ShippingRowProps extends FreightConditions {
  option: ShippingOption;
}

function Price({ option, isPrime, showFreeShipping, isLoading }: ShippingRowProps) {
  const { value } = option.price;
  if (isLoading) return <Shimmer.Text width={64} />;
  if (isPrime && !value) return <PrimeFree />;
  const isFreeShipping = showFreeShipping && !option.scheduleOptions && isShippingValid(option);
  if (isFreeShipping) return <FreeShipping isFreeShipping />;
  return (
    <FreightValue style={{ flexShrink: 0 }}>
      {value ? formatMoney(value) : Localized.strings.components.cardFreight.freePrice}
    </FreightValue>
  );
}

/** One way of delivery with its price. */
export function ShippingRow(props: ShippingRowProps) {
  const { option, isPrime } = props;
  const { cardFreight, delivery } = Localized.strings.components;
  const { title, warningWeightNormal, warningWeightBold } = delivery.fastDelivery;
  const isScheduled = Boolean(option.scheduleOptions);
  const isFast = isFastDelivery(option);
  return (
    <>
      <FreightRow>
        <Label>
          <FreightLabel>{isScheduled ? cardFreight.shipping.scheduled : option.title}</FreightLabel>
          {isFast && !isScheduled && !isPrime && <FastTag testID={fastDeliveryTestID}>{title}</FastTag>}
        </Label>
        <Price {...props} />
      </FreightRow>
      {isTooHeavy(option) && (
        <Warning>
          {warningWeightNormal} <Bold>{warningWeightBold}</Bold>
        </Warning>
      )}
    </>
  );
}

/** The label at the left, the value at the right. */
export const FreightRow = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: 8,
  minHeight: 32,
});

const Label = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  flexShrink: 1,
  columnGap: 8,
  maxWidth: '70%',
});

const FastTag = styledText('xSmall', 'medium', ({ border, color }) => ({
  paddingHorizontal: 8,
  paddingVertical: 2,
  borderRadius: border.radiusSmall,
  overflow: 'hidden',
  backgroundColor: color.greenLight,
  color: color.greenDark,
}));

const Warning = styled(Body)(({ color, fontSize }) => ({
  marginBottom: 8,
  color: color.alert,
  fontSize: fontSize.xSmall,
}));
