/*
 * Draws the head of an order card: a status box with step, title and picture above rows of order
 * number, seller and date. Title and picture come from the order provider, which is given both the
 * order and its state, while the tint of the box depends on the state alone.
 */
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatDate } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { SellerOrder } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import type { OrderState } from '../state/standingOf';

interface CardOrderHeaderProps {
  order: SellerOrder;
  state: OrderState;
  /** Counted from 1. */
  currentStepIndex: number;
  totalSteps: number;
}

/** One seller's share of an order: when it arrives, and what it is called. */
export function CardOrderHeader({ order, state, currentStepIndex, totalSteps }: CardOrderHeaderProps) {
  const { components, orderDetail } = Localized.strings;
  // Read from the container at each render; the component itself subscribes to nothing here.
  const { image, title } = Container.get(OrderProvider).getBannerImageStatus(order, state);
  // An empty or zero `id` falls back to `idString`, and a missing seller leaves its value blank
  // while the label stays. The labels also serve as React keys below, so they have to differ from
  // each other.
  const rows = [
    [orderDetail.orderNumber, order.id || order.idString],
    [orderDetail.soldAndDeliveredBy, order.seller?.name],
    [orderDetail.orderDate, formatDate(order.createdAt)],
  ];
  return (
    <Card>
      <StatusBox isCanceled={state === 'cancelled'}>
        <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 4 }}>
          <Step>{components.deliverySteps.stepInfo(currentStepIndex, totalSteps)}</Step>
          <StatusTitle role="heading">{title}</StatusTitle>
        </View>
        <AssetImage value={image} height={72} />
      </StatusBox>
      <View style={{ gap: 8, padding: 16 }}>
        {rows.map(([label, value]) => (
          <Row key={label}>
            <Label>{label}</Label>
            <Value>{value}</Value>
          </Row>
        ))}
      </View>
    </Card>
  );
}

/**
 * Clipping is what keeps the coloured status box inside the rounded corners.
 */
const Card = styled(View)(({ border, color }) => ({
  overflow: 'hidden',
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: color.grayLight,
  backgroundColor: color.white,
}));
/**
 * Wrapping lets the picture move below the text when the text's basis of 120, the gap and the
 * picture don't fit side by side.
 */
const StatusBox = styled(View)<{ isCanceled?: boolean }>(({ redesignTheme: { color } }, { isCanceled }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  padding: 16,
  backgroundColor: isCanceled ? color.feedback.negative.light : color.neutral.lightest,
}));
const Step = styledText('xSmall', 'regular', ({ redesignTheme }) => ({
  color: redesignTheme.color.content.shade700,
}));
const StatusTitle = styledText('medium', 'bold');
/**
 * A value too wide to stand beside its label wraps onto a line of its own.
 */
const Row = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  columnGap: 16,
});
const Label = styledText('small', 'regular', ({ redesignTheme }) => ({
  color: redesignTheme.color.content.shade700,
}));
const Value = styledText('small', 'medium', { flexShrink: 1, textAlign: 'right' });
