import { DOUBLE_TAP } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { Text, View } from 'react-native';
import { Button } from '~/app/components/button';
import { Tag } from '~/app/components/tag';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId, formatDate } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { buyOrderAgain } from '../buy-again/buyOrderAgain';
import type { Order } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { useStanding } from '../state/useStanding';

/** How many products a card names; the others are counted. */
const SHOWN = 2;

/** An order in the list: how it stands, what it holds and what it cost. */
export function OrderListItem({ order }: { order: Order }) {
  const { orderDetail, orderList, automationTestId } = Localized.strings;
  const { id, idString, createdAt, products, total, childrenOrder } = order;
  const [isAdding, start] = useTask();
  const tag = Container.get(OrderProvider).getTagStatus(order, useStanding(order).state);
  const more = products.length - SHOWN;

  return (
    <Card>
      <Touchable
        accessibilityRole="link"
        onPress={() => Navigation.push('OrderDetailPage', { id, idString })}
        style={{ gap: 8 }}
      >
        <TitleRow>
          <Title role="heading">{`${orderDetail.orderNumber} ${idString}`}</Title>
          {tag && (
            <Tag
              color={tag.color}
              text={tag.text}
              {...addTestId(automationTestId.orderListPage.orderStatus)}
            />
          )}
        </TitleRow>
        <Line isFaded>{formatDate(createdAt)}</Line>
        {products.slice(0, SHOWN).map(({ sku, skuString, qty, name }) => (
          <Line key={skuString ?? sku} numberOfLines={2}>{`${qty} x ${name}`}</Line>
        ))}
        {more > 0 && <Line isFaded>{orderList.moreProducts(more)}</Line>}
        {childrenOrder && childrenOrder.length > 1 && (
          <Line isFaded>{orderList.deliveries(childrenOrder.length)}</Line>
        )}
        <Price>{total.label}</Price>
      </Touchable>
      <Button.Secondary
        small
        expanded
        text={orderDetail.buyAgain}
        accessibilityLabel={`${orderDetail.buyAgain}: ${orderDetail.orderNumber} ${idString}`}
        loading={isAdding}
        debounce={DOUBLE_TAP}
        onTap={() => void start(() => buyOrderAgain(order))}
      />
    </Card>
  );
}

const Card = styled(View)(({ border, color, redesignTheme, spacing }) => ({
  gap: spacing.medium,
  padding: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusSmall,
  borderColor: redesignTheme.color.content.shade300,
  backgroundColor: color.white,
}));
const TitleRow = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  gap: 8,
});
const Title = styledText('xxMedium', 'bold');
const Line = styled(Text)<{ isFaded?: boolean }>(({ fontFamily, fontSize, redesignTheme }, { isFaded }) => ({
  color: isFaded ? redesignTheme.color.content.shade700 : redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: fontSize.small,
  lineHeight: 20,
}));
const Price = styledText('medium', 'bold');
