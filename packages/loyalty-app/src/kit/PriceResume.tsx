/*
 * Lists the cost of a bag in rows of label and value. Nothing is added up here: subtotal and total
 * print the same formatted string, so cart has to arrive as the final number of points.
 */
import { View } from 'react-native';
import { formatToThousand } from '../core/formats';
import { formatNumber } from './formatNumber';
import { Text } from './Text';
import { styled } from './theme';

/**
 * Points and money are separate amounts and aren't summed. The money line appears below the total
 * only for a cash above zero, so the default of 0 leaves it out.
 */
export interface PriceResumeProps {
  /** The bag's total in points. */
  cart?: number | string;
  /** The part that is paid in money. */
  cash?: number;
}

/** What a bag costs. */
export function PriceResume({ cart, cash = 0 }: PriceResumeProps) {
  const points = formatToThousand(cart);
  return (
    <Box>
      <Row>
        <Text>Subtotal</Text>
        <Text>{points}</Text>
      </Row>
      <Row>
        <Text colorName="grey5">Taxas</Text>
        <Text colorName="grey5">-</Text>
      </Row>
      <Row>
        <Text colorName="grey5">Desconto</Text>
        <Text colorName="greenDark" />
      </Row>
      <Row>
        <Text type="h4" bold>
          Total
        </Text>
        <Text type="h3">{points} zolt</Text>
      </Row>
      {cash > 0 && (
        <Text align="right" style={{ marginHorizontal: 16 }}>
          +{formatNumber(cash)}
        </Text>
      )}
    </Box>
  );
}

/**
 * The gap spaces the rows, so the optional money line gets the same distance without a margin of
 * its own.
 */
const Box = styled(View)(theme => ({
  paddingVertical: 25,
  rowGap: 16,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
const Row = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginHorizontal: 16,
});
